// With the version that react-native-pdf takes, leaving an invoice while a page of it is drawn can end the app. The newer
// one is not for compiling, as it was made with a later Kotlin than ours.
const { withAppBuildGradle } = require('expo/config-plugins');
const { addCode } = require('./nativeCode');

const newer = {
  tag: 'pdf-drawing',
  after: /^dependencies \{/,
  code: '    runtimeOnly("io.legere:pdfiumandroid:1.0.33")',
};

module.exports = (project) => withAppBuildGradle(project, (file) => addCode(file, newer));
