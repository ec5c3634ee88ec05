import { shouldAskForCustomerHappiness } from './customerHappiness';

const now = Date.parse('2027-03-01T12:00:00Z');

it.each([
  ['never answered', null, true],
  ['answered a day less than a year ago', Date.parse('2026-03-02T12:00:00Z'), false],
  ['answered a year ago', Date.parse('2026-03-01T12:00:00Z'), true],
])('asks whoever has %s', (_name, lastAnswer, expected) => {
  expect(shouldAskForCustomerHappiness(lastAnswer, now)).toBe(expected);
});
