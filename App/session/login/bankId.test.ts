/*
 * Pins the strict comparison at the margin: a token with exactly 240,000 ms left is already
 * refused.
 */
import { isTokenValid } from './bankId';

const now = 1_000_000;

it.each([
  ['token', now + 240_001, true],
  ['token', now + 240_000, false],
  ['token', null, false],
  ['', now + 600_000, false],
])('the BankID token "%s" that ends at %s may still be used: %s', (bankIDAccessToken, expiresIn, isValid) => {
  expect(isTokenValid({ bankIDAccessToken, expiresIn }, now)).toBe(isValid);
});
