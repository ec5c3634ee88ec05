/*
 * Checks the permission flags, the ICC rule and the error texts of `./activation` against the
 * app's own localized strings. Most rows refer to a text by its key, so rewording it doesn't break
 * them, while a few spell out the words to check text built from data.
 */
import { localizedStrings } from '@/localization';
import { findFailures } from '@/ui/forms/rules';
import { getActivationErrorText, getIccRule, getPermissionFlags } from './activation';

// Jest lifts this above the imports, so modules that import the web view get the stub and not
// native code.
jest.mock('react-native-webview', () => ({ WebView: () => null }));

const texts = localizedStrings.ReplacementSIM;
const { permissionError, simcardActivationResponses: answers } = texts;

// Each row holds the permission, whether the user has identified, the expected error and whether
// BankID is needed. The last row covers a SIM without any permission value.
it.each([
  ['allowed', false, undefined, false],
  ['missingRole', false, undefined, false],
  ['needsBankIdVerification', false, undefined, true],
  ['needsBankIdVerification', true, undefined, false],
  ['cannotChangePrioritySubscription', true, permissionError.prioritySubscription, false],
  ['invalidSubscriptionStatus', true, expect.stringContaining('the status "terminating"'), false],
  ['notAllowed', true, permissionError.default, false],
  [undefined, true, permissionError.default, false],
] as const)('%s, identified: %s', (canReplaceOrActivate, isIdentified, error, needsBankIdLogin) => {
  const flags = getPermissionFlags({
    subscription: { status: 'terminating' },
    simCard: { canReplaceOrActivate },
    hasValidBankIdToken: isIdentified,
    strings: localizedStrings,
  });
  // `toEqual` treats a missing `permissionError` and an undefined one as equal, so rows without an
  // error fit.
  expect(flags).toEqual({ permissionError: error, needsBankIdLogin });
});

// The empty number passes the digit rule and fails on length. The one with a letter breaks both
// rules, and the digit message must come first.
it.each([
  ['8947080000000001234', undefined],
  ['894708000000000123', texts.invalidLength],
  ['', texts.invalidLength],
  ['89470800000000012x4', texts.invalidICCField],
])('the number "%s"', (icc, message) => {
  expect(findFailures({ icc: getIccRule(texts) }, { icc })[0]?.message).toBe(message);
});

it.each([
  [404, { activateReplacementSimResponse: 'notAvailable' }, 'The SIM is already in use.'],
  [404, undefined, 'An error occurred during the activation process.'],
  [409, undefined, answers.conflictingOrder],
  [500, undefined, answers.default],
  [undefined, undefined, answers.default],
])('a refusal with %s and %j', (status, data, text) => {
  // A row without a status uses a plain error, as when no response arrives.
  expect(getActivationErrorText(status ? { response: { status, data } } : new Error('timeout'), texts)).toBe(text);
});
