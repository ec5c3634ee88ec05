// In the version of the PDF library that react-native-pdf asks for, leaving an invoice while a page of it is drawn can
// end the app. The newer one is added for running only: it was made with a later Kotlin than ours, which can't compile
// against it.
const { withAppBuildGradle } = require('expo/config-plugins');
const { addCode } = require('./nativeCode');

const newer = {
  tag: 'pdf-drawing',
  after: /^dependencies \{/,
  code: '    runtimeOnly("io.legere:pdfiumandroid:1.0.33")',
};

module.exports = (project) => withAppBuildGradle(project, (file) => addCode(file, newer));
