// Changes nothing, but ends a build whose values would make another app than was meant.
const defaults = require('../build.defaults.json');
const { stop } = require('./stop');

/** A build reads its configuration several times. This keeps it from printing a warning each time. */
const told = new Set();

function warn(sentence) {
  if (!told.has(sentence)) console.warn(sentence);
  told.add(sentence);
}

/**
 * Xcode's window doesn't see the terminal's environment: without ENV it would make a release from the values for
 * developers.
 */
function checkXcode() {
  const { CONFIGURATION, ENV } = process.env;
  if (CONFIGURATION !== 'Release' || ENV === 'prod') return;
  if (!ENV) stop('A release needs ENV, which Xcode reads in ios/.xcode.env.local: see "A release" in README.md.');
  warn(`This release is for testers: ENV is "${ENV}", not "prod".`);
}

/** Defaults that lead nowhere on a customer's phone. */
const placeholder = /\/\/localhost|\.example\b|^192\.0\.2\.|^\+4700000000$/;
/** The defaults of these lead to content that the editors are only trying out. */
const testContent = ['SANITY_PROJECT_ID', 'SANITY_DATASET'];

function checkRelease({ ENV, DEV_MODE, ...values }) {
  if (ENV !== 'prod') return;
  const isLeft = (key) => placeholder.test(values[key]) || (testContent.includes(key) && values[key] === defaults[key]);
  const left = Object.keys(values).filter(isLeft);
  if (left.length) stop(`A release needs values of its own: set ${left.join(', ')}.`);
  if (DEV_MODE !== '0') warn('Anybody can open the developer menu of this release: DEV_MODE is not "0".');
}

function checkCrashReports({ BUGSNAG_API_KEY, BUGSNAG_SEND_ERRORS }) {
  if (BUGSNAG_SEND_ERRORS !== '1' || /^[0-9a-f]{32}$/i.test(BUGSNAG_API_KEY)) return;
  stop('Crash reports need a BUGSNAG_API_KEY of 32 hexadecimal digits.');
}

module.exports = (project) => {
  checkXcode();
  checkRelease(project.extra);
  checkCrashReports(project.extra);
  return project;
};
