/*
 * Pins down how an identification's outcome is read and believed: which messages count as an
 * outcome, when a token runs out, which addresses may start an identification and which origins
 * may report on it. Each table row is one case, put straight to the function it concerns.
 */
import { isSafeStart } from '@/session/http/safeAddress';
import { getExpiry, readBankIDMessage } from './message';
import { isTrustedOrigin } from './page';

const result = { bankIDAccessToken: 'token', expiresIn: '3600', regid: 7, verified: true };

// Each message is turned into JSON first, so null and the bare text check valid JSON that is no
// object. An empty `error` counts as none, while a filled one wins over a token that came with it.
it.each([
  [
    { accessToken: 'token', expiresIn: '3600', regid: 7, verified: true, error: '' },
    { kind: 'succeeded', result },
  ],
  [{ accessToken: '' }, undefined],
  [{ accessToken: 7 }, undefined],
  [{ accessToken: 'token', error: 'UserCancelled' }, { kind: 'cancelled' }],
  [{ error: 'Cancelled' }, { kind: 'cancelled' }],
  [
    { error: 'UserWithSameSsnAlreadyExists', errorinfo: 'k***' },
    { kind: 'alreadyUser', information: 'k***' },
  ],
  [{ error: 'BankIdPersonNotSameAsSelfServicePerson' }, { kind: 'otherPerson', message: '' }],
  [{ error: 'TechnicalError' }, { kind: 'failed' }],
  [null, undefined],
  ['accessToken', undefined],
])('reads %j as %j', (message, outcome) => {
  expect(readBankIDMessage(JSON.stringify(message))).toEqual(outcome);
});

it('ignores what is no JSON', () => {
  expect(readBankIDMessage('{accessToken')).toBeUndefined();
});

// With the clock at 1000 ms, 3600 seconds end at 1000 + 3600 × 1000 = 3,601,000. An empty text
// converts to 0 and 'soon' to NaN, and neither is a lifetime.
it.each([
  [3600, 3_601_000],
  ['3600', 3_601_000],
  ['', null],
  [0, null],
  [undefined, null],
  ['soon', null],
])('a lifetime of %j ends at %j', (seconds, expiry) => {
  expect(getExpiry(seconds, 1000)).toBe(expiry);
});

it.each([
  ['https://id.example/bankid', true, true],
  ['http://id.example/bankid', false, false],
  ['http://localhost:4102/bankid', true, false],
  ['http://localhost.example/bankid', false, false],
  ['javascript:alert(1)', false, false],
  ['bankid', false, false],
  [null, false, false],
])('an identification may begin at %s: %s in development, %s in production', (address, inDevelopment, inProduction) => {
  expect([isSafeStart(address, false), isSafeStart(address, true)]).toEqual([inDevelopment, inProduction]);
});

it.each([
  ['https://id.example', true],
  ['http://id.example', false],
  ['https://id.example.evil.example', false],
  ['https://www.tavik.example', true],
  ['', false],
  ['null', false],
])('the page of %s may tell the outcome: %s', (origin, isTrusted) => {
  expect(isTrustedOrigin(origin, 'https://id.example/bankid')).toBe(isTrusted);
});
