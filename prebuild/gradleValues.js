// Gradle builds with what the terminal or window knows that started it. Without the release's values it would sign an app
// for developers, and it would go on linking the kits that the values of an earlier build had asked for.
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
