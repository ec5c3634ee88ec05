// Gradle knows only the environment of the terminal or window that started it. Without the release's values it would
// sign an app for developers, so it stops. The list of linked kits is made anew each time, as that of an earlier build
// may rest on other values.
const { withSettingsGradle } = require('expo/config-plugins');
const { addCode } = require('./nativeCode');

const values = {
  tag: 'gradle-values',
  before: /^extensions\.configure\(com\.facebook\.react\.ReactSettingsExtension\)/,
  code: `new File(rootDir, 'build/generated/autolinking/autolinking.json').delete()
gradle.taskGraph.whenReady { tasks ->
  if (!System.getenv('ENV') && tasks.hasTask(':app:createBundleReleaseJsAndAssets')) {
    throw new GradleException('A release needs ENV in the terminal that starts Gradle: see "A release" in README.md.')
  }
}`,
};

module.exports = (project) => withSettingsGradle(project, (file) => addCode(file, values));
