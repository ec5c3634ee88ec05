import { discount, monthly, price } from '../../operator/customers/base';
import {
  calculateSubscriptionServiceCost,
  getPrice,
  getSubscriptionCostRecurrenceType,
  getSubscriptionOfferingTypeMonthlyCost,
} from './prices';

const usage = { domesticUsageCostSum: price(12.5), internationalUsageCostSum: price(10) };
const family = { ...discount('Family', 100, '2026-12-31'), id: 'family' };
const student = { ...discount('Student', 50, '2026-12-31'), id: 'student' };
const plan = (...relatedServiceCostIds: string[]) => ({
  ...monthly('Plan', 300),
  category: 'aboType',
  relatedServiceCostIds,
});

it('shows business customers prices without VAT, and no price as zero', () => {
  expect([getPrice(price(-100)), getPrice(price(-100), true), getPrice(null, true)]).toEqual([-100, -80, 0]);
});

it.each([
  { title: 'usage on top', usage, costs: [monthly('Plan', 300)], includingVAT: 322.5, excludingVAT: 258 },
  { title: 'a discount', usage, costs: [monthly('Plan', 300), family], includingVAT: 222.5, excludingVAT: 178 },
  { title: 'one sum missing', usage: { domesticUsageCostSum: price(12.5) }, includingVAT: 12.5, excludingVAT: 10 },
  {
    title: 'a cost without a price',
    costs: [{ ...monthly('Plan', 300), servicePrice: null as never }],
    includingVAT: 22.5,
    excludingVAT: 18,
    usage,
  },
  { title: 'no sums at all', usage: undefined, costs: [monthly('Plan', 300)], includingVAT: 300, excludingVAT: 240 },
])('adds up the month with $title', ({ usage, costs = [], includingVAT, excludingVAT }) => {
  const summary = calculateSubscriptionServiceCost(usage, costs, { status: 'active' });
  expect(summary).toMatchObject({ totalCost: { includingVAT, excludingVAT } });
  expect(summary?.discounts).toEqual(costs.filter((cost) => cost === family));
  const discounts = summary?.discounts.length ? 100 : 0;
  expect(summary?.totalCostsWithoutDiscount.includingVAT).toBe(includingVAT + discounts);
});

it('has no estimate for a subscription that is being set up', () => {
  expect(calculateSubscriptionServiceCost(usage, [monthly('Plan', 300)], { status: 'assigning' })).toBeUndefined();
});

it.each([
  ['no plan', [family], null],
  ['a plan that is paid once', [{ ...plan(), recurrenceType: 'oneTime' as const }], null],
  ['its own discount', [plan('family'), family], 200],
  ['the discount of something else', [plan(), family], 300],
  ['a discount of its own and one of something else', [plan('family'), student, family], 200],
  ['two discounts of its own', [plan('family', 'student'), student, family], 150],
  ['a discount without an id', [plan(''), { ...family, id: '' }], 300],
])('prices the plan with %s', (_title, costs, expected) => {
  const cost = getSubscriptionOfferingTypeMonthlyCost(costs);
  expect(cost && getPrice(cost)).toBe(expected);
});

it('sums what recurs apart from what is paid once', () => {
  const once = { ...monthly('SIM card', 49), recurrenceType: 'oneTime' as const };
  expect(getSubscriptionCostRecurrenceType('monthly', [plan(), family, once])).toMatchObject({ includingVAT: 200 });
  expect(getSubscriptionCostRecurrenceType('oneTime', [plan(), family, once])).toMatchObject({ includingVAT: 49 });
  expect(getSubscriptionCostRecurrenceType('oneTime', null)).toMatchObject({ includingVAT: 0 });
});
