import { discount, monthly, price } from '../../../../operator/customers/base';
import { calculateSubscriptionServiceCost } from './costSummary';

const usage = { domesticUsageCostSum: price(12.5), internationalUsageCostSum: price(10) };
const family = discount('Family', 100, '2026-12-31');

it.each([
  { title: 'usage on top', usage, costs: [monthly('Plan', 300)], includingVAT: 322.5, excludingVAT: 258 },
  { title: 'a discount', usage, costs: [monthly('Plan', 300), family], includingVAT: 222.5, excludingVAT: 178 },
  {
    title: 'one sum missing',
    usage: { domesticUsageCostSum: price(12.5) },
    costs: [],
    includingVAT: 12.5,
    excludingVAT: 10,
  },
  { title: 'no sums at all', usage: undefined, costs: [monthly('Plan', 300)], includingVAT: 300, excludingVAT: 240 },
])('adds up the month with $title', ({ usage, costs, includingVAT, excludingVAT }) => {
  const summary = calculateSubscriptionServiceCost(usage, costs, { status: 'active' });
  expect(summary).toMatchObject({ totalCost: { includingVAT, excludingVAT } });
  expect(summary?.discounts).toEqual(costs.filter((cost) => cost === family));
});

it('has no estimate for a subscription that is being set up', () => {
  expect(calculateSubscriptionServiceCost(usage, [monthly('Plan', 300)], { status: 'assigning' })).toBeUndefined();
});
