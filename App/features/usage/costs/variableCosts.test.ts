import { Category } from '@/foundation/vocabulary';
import { localizedStrings } from '@/localization';
import type { UsageDetailItem, UsageDetailList } from '@/session/queries/generated/subscriptions';
import { chargeDetails, type ExpandableCostItemProps } from './ExpandableCostItem';
import { variableCosts } from './variableCosts';

const { data, voice, smsAndMms, services } = Category;
const price = (includingVAT: number) => ({ includingVAT, excludingVAT: includingVAT * 0.8, vatPercentage: 25 });
const charge = (kroner: number): UsageDetailItem => ({
  callTime: '2027-03-05T10:00:00Z',
  amount: 1,
  tariffDescription: 'Tariff',
  usagePrice: price(kroner),
});

const everything: UsageDetailList = {
  domestic: { data: [charge(0)], smsAndMms: [], voice: [charge(5), charge(-5)], services: [charge(10)] },
  international: { voice: [charge(20)] },
};

/** Region by region: its total, then each group with the prices in it. */
function shown(
  subscription: { isBusiness?: boolean; isMbb?: boolean },
  details: UsageDetailList | null = everything,
  domesticTotal = 15,
) {
  const { isBusiness = false, isMbb = false } = subscription;
  const usage = {
    domestic: { categoryTotalPrice: price(domesticTotal) },
    international: { categoryTotalPrice: price(20) },
  };
  return variableCosts(usage, { details }, { isBusiness, isMbb }, localizedStrings).map(({ total, groups }) => [
    total,
    ...groups.map(({ title, rows }) => [title, ...rows.map((row) => row.price)]),
  ]);
}

it.each([
  ['a phone', {}, [15, ['Data'], ['SMS and MMS'], ['Voice', 5], ['Services', 10]], [20, ['Voice abroad', 20]]],
  [
    'a company, without VAT',
    { isBusiness: true },
    [12, ['Data'], ['SMS and MMS'], ['Voice', 4], ['Services', 8]],
    [16, ['Voice abroad', 16]],
  ],
  ['mobile broadband', { isMbb: true }, [15, ['Data'], ['Voice', 5], ['Services', 10]], [20, ['Voice abroad', 20]]],
])('shows what was charged to %s', (_, subscription, ...regions) => {
  expect(shown(subscription)).toEqual(regions);
});

it('shows no groups in a region without costs, nor in one that is missing', () => {
  expect(shown({}, everything, 0)[0]).toEqual([0]);
  expect(shown({}, null)).toEqual([[15], [20]]);
  expect(variableCosts(null, { details: {} }, { isBusiness: false, isMbb: true }, localizedStrings)).toEqual([
    expect.objectContaining({ total: 0, groups: [] }),
  ]);
});

it('reads the summaries by their own names', () => {
  const tariff = { tariffDescription: 'Tariff', usagePrice: price(5) };
  const summaries = {
    domestic: { voice: [{ ...tariff, duration: 60, amount: 3 }], service: [{ ...tariff, amount: 2 }] },
  };
  const usage = { domestic: { categoryTotalPrice: price(10) } };
  const [norway] = variableCosts(usage, { summaries }, { isBusiness: false, isMbb: false }, localizedStrings);
  expect(norway?.groups).toMatchObject([
    { category: voice, rows: [{ amount: 60 }] },
    { category: services, rows: [{ amount: 2 }] },
  ]);
});

const item = (category: Category, amount: number, more = {}): ExpandableCostItemProps => ({
  category,
  amount,
  price: 1,
  tariffDescription: 'Tariff',
  ...more,
});

it.each([
  ['a call', item(voice, 3725, { destination: '40001002' }), ['1 hour 2 minutes 5 seconds', 'Tariff', '400 01 002']],
  ['the calls of a month', item(voice, 30 * 3600), ['30 hours', 'Tariff']],
  ['data', item(data, 1.5 * 1024 ** 3, { destination: 'internet' }), ['1.5 GB', 'Tariff']],
  ['one purchase', item(services, 1, { cpaCompany: 'Parking Ltd' }), ['Tariff', 'Parking Ltd']],
  ['two purchases', item(services, 2), ['2', 'Tariff']],
  ['a message', item(smsAndMms, 1), ['Tariff']],
])('tells about %s', (_, charged, values) => {
  const told = chargeDetails(charged, localizedStrings).map(([, value]) => value.replace(/\u00A0/g, ' '));
  expect(told).toEqual(values);
});
