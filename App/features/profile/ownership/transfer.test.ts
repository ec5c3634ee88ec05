import { setDateLocale } from '@/foundation/dateLocale';
import { localizedStrings } from '@/localization';
import { isShownWrong } from './newOwnerNumber';
import {
  describeStage,
  formatExpirationDate,
  getCommitmentPrices,
  getMonthlyChangeOwnershipCostItems,
  getTotalCostPrice,
  stageOf,
} from './transfer';

beforeAll(() => setDateLocale('nb-NO'));

const item = (includingVAT: number, paymentFrequency = 'monthly') => ({
  name: `${includingVAT} ${paymentFrequency}`,
  price: { includingVAT, excludingVAT: 0.8 * includingVAT, vatPercentage: 25 },
  paymentFrequency,
});
const costs = [item(399), item(-100), item(0), item(50, 'oneTime')];

it.each([
  [false, ['399 monthly', '-100 monthly', '0 monthly'], 299],
  [true, ['399 monthly', '0 monthly'], 399],
])('counts what a month costs, with the commitment ended: %s', (isEnded, names, total) => {
  const rows = getMonthlyChangeOwnershipCostItems(costs, isEnded);
  expect(rows.map(({ name }) => name)).toEqual(names);
  expect(getTotalCostPrice(rows, isEnded)).toBe(total);
});

it.each([
  [{}, [item(399), item(-50, 'oneTime'), item(-100), item(99, 'oneTime')], { price: 299, discount: 100 }],
  [{ price: item(349).price }, [item(499), item(-50)], { price: 349, discount: 50 }],
  [{}, [item(599), item(-50), item(-60)], { price: 489, discount: 110 }],
  [{ price: null }, [item(499)], { price: 499, discount: 0 }],
])('tells what the commitment %j takes off', (binding, allCosts, prices) => {
  expect(getCommitmentPrices({ commitmentType: 'zurezerada', ...binding }, allCosts)).toEqual(prices);
});

it.each([
  ['2027-07-30', '30. juli 2027'],
  [{ year: 2027, month: 7, day: 30 }, '30. juli 2027'],
  [undefined, ''],
  [null as unknown as undefined, ''],
])('reads the end %j', (expirationDate, text) => {
  expect(formatExpirationDate({ commitmentType: 'terminal', expirationDate })).toBe(text);
});

it.each([
  ['split', 'initialized', /current owner must approve/],
  ['split', 'partiallyApproved', /current owner must approve/],
  ['split', 'approved', /already been approved/],
  ['merge', 'initialized', /new owner must approve/],
  ['merge', 'partiallyApproved', /current owner must approve/],
  ['merge', 'approved', /already been approved/],
] as const)('tells whom a %s that is %s waits for', (type, status, text) => {
  expect(describeStage(stageOf({ type, status }), localizedStrings)).toMatch(text);
});

it.each([
  ['split', /^This request is no longer valid. Whoever wants to take over/],
  ['merge', /^This link has expired. The owner/],
] as const)('tells who has to ask again after a %s', (type, text) => {
  expect(describeStage('none', localizedStrings, type)).toMatch(text);
});

it.each([
  ['4111', false, false],
  ['4111', true, true],
  ['31112233', false, true],
  ['41112233', true, false],
  ['0046701234567', false, true],
])('tells that %s is wrong once the field is left (%s): %s', (msisdn, isLeft, isWrong) => {
  expect(isShownWrong({ msisdn, isLeft })).toBe(isWrong);
});
