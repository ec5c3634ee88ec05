/*
 * Tries the length rule and the search for guessable words against tables of passwords.
 */
import { isPasswordValid, passwordContainsBlacklistedWords } from './passwordRules';

it.each([
  [undefined, false],
  ['', false],
  ['123456789', false],
  ['1234567890', true],
])('a password %j is long enough: %s', (password, isValid) => {
  expect(isPasswordValid(password)).toBe(isValid);
});

/**
 * The name holds a word of one letter, which the rule drops: 'å' would otherwise be found in 'på
 * fjellet i dag'.
 */
const person = ['Å Nordmann', 'a.nor@example.no', '40001001'] as const;

// With the number undefined any eight digits count, with null they don't, which the two nameless
// rows for 'xx40001002xx' tell apart.
it.each([
  ['', person, false],
  [undefined, person, false],
  ['correct horse battery', person, false],
  ['xxNORDMANNxx', person, true],
  ['på fjellet i dag', person, false],
  ['xxA.Norxx', person, true],
  ['xx40001001xx', person, true],
  ['xx40001002xx', person, false],
  ['xx40001002xx', ['', '', undefined], true],
  ['xx40001002xx', ['', '', null], false],
  ['MyTavikLogin', [], true],
  ['Sidensvans12', [], true],
  ['en bedrift til', [], true],
  ['basket baller', ['', 'b@example.no', ''], false],
  ['basket baller', [null, null, null], false],
] as const)('%j is easy to guess for %j: %s', (password, [fullName, email, phoneNumber], isGuessable) => {
  expect(passwordContainsBlacklistedWords(password, fullName, email, phoneNumber)).toBe(isGuessable);
});
