import { getMBAsBytes } from '@/foundation/dataAmounts';
import type { SubscriptionListItem } from '@/foundation/records';
import { localizedStrings } from '@/localization';
import { getDefaultConfig } from '@/session/configuration/configurationDefaults';
import type { OvrinOffering, OvrinProduct } from '@/session/queries/generated/subscriptions';
import { formatUsedData, getOfferingVariables, getProductVariables } from './ovrinVariables';
import { getOrderRefusal } from './refusals';

jest.mock('react-native-webview', () => ({}));

it.each([
  ['nothing without a quota', undefined, undefined, '0 MB'],
  ['all of it, when nothing is left', 20_480, 0, '20 GB'],
  ['nothing, when what is left is not known', 20_480, undefined, '0 MB'],
  ['whole gigabytes', 20_480, 18_944, '2 GB'],
  ['whole megabytes', 20_480, 19_979.6, '500 MB'],
])('counts as used %s', (_, initial, remaining, expected) => {
  const toBytes = (megabytes?: number) => (megabytes === undefined ? undefined : getMBAsBytes(megabytes));
  expect(formatUsedData({ initialOvrinData: toBytes(initial), remainingOvrinData: toBytes(remaining) })).toBe(expected);
});

it.each([
  [true, '79,20'],
  [false, '99'],
])('writes prices as money is written, for a company %s', (isBusiness, expected) => {
  const price = { includingVAT: 99, excludingVAT: 79.2, vatPercentage: 25 };
  const service = { name: 'Ovrin', priceInformation: { price, originalPrice: price } } as OvrinOffering;
  expect(getOfferingVariables(service, isBusiness)).toMatchObject({ productPrice: expected, originalPrice: expected });
});

it('names a subscription without a registered user by its number', () => {
  const product = { name: 'Ovrin', priceInformation: {} } as OvrinProduct;
  const unnamed = { username: '', msisdn: '40001205' } as SubscriptionListItem;
  expect(getProductVariables(product, unnamed, null, localizedStrings, 0)).toMatchObject({
    userName: '400\u00a001\u00a0205',
  });
});

const offering = { name: 'Ovrin Pluss', canOrder: 'notAllowed', compatibility: 'available' } as OvrinOffering;
const subscription = { isBusinessSubscription: false, status: 'active' } as SubscriptionListItem;

it.each<[string, Partial<OvrinOffering>, Partial<SubscriptionListItem>, string]>([
  [
    'the role before the plan',
    { canOrder: 'missingRole', compatibility: 'notAvailableDueToNesto' },
    {},
    'Only the owner',
  ],
  ['the size of a private plan', { compatibility: 'notAvailableDueToSubscriptionSize' }, {}, 'from 12 to 35 GB'],
  [
    'the size of a company plan',
    { compatibility: 'notAvailableDueToSubscriptionSize' },
    { isBusinessSubscription: true },
    'from 10 to 50 GB',
  ],
  [
    'a plan that does not suit',
    { compatibility: 'notAvailableDueToSubscriptionType' },
    {},
    'activation of Ovrin Pluss',
  ],
  ['a product that is not for sale', { canOrder: 'allowed', canBePurchased: false }, {}, 'let you activate Ovrin'],
])('explains %s', (...[, changes, record, expected]) => {
  const reason = getOrderRefusal(
    { ...offering, ...changes },
    { ...subscription, ...record },
    localizedStrings,
    getDefaultConfig(),
  );
  expect(reason.message).toContain(expected);
});
