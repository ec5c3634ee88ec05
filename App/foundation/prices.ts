import type { SubscriptionServiceCost } from '@/session/queries/generated/subscriptions';
import type { Price, UsageCostSums } from './records';
import type { SubscriptionStatus } from './vocabulary';

/** The price as the customer sees it: business customers without VAT. Where there is no price, it is 0. */
export const getPrice = (price: Price | null | undefined, excludeVat = false): number =>
  (excludeVat ? price?.excludingVAT : price?.includingVAT) ?? 0;

const sumOf = (prices: readonly (Price | null | undefined)[], vatPercentage = 0): Price => ({
  includingVAT: prices.reduce((sum, price) => sum + getPrice(price), 0),
  excludingVAT: prices.reduce((sum, price) => sum + getPrice(price, true), 0),
  vatPercentage,
});

type Costs = readonly SubscriptionServiceCost[] | null | undefined;
type RecurrenceType = SubscriptionServiceCost['recurrenceType'];

const costsOf = (type: RecurrenceType, costs: Costs) =>
  (costs ?? []).filter(({ recurrenceType }) => recurrenceType === type);

export const getSubscriptionMonthlyCostsItems = (costs: Costs) => costsOf('monthly', costs);
export const getSubscriptionOneTimeCostItems = (costs: Costs) => costsOf('oneTime', costs);

export const getSubscriptionCostRecurrenceType = (type: RecurrenceType, costs: Costs): Price =>
  sumOf(costsOf(type, costs).map(({ servicePrice }) => servicePrice));

/** What the plan itself costs each month, less its own discounts; null without a plan among the costs. */
export function getSubscriptionOfferingTypeMonthlyCost(costs: Costs): Price | null {
  const monthly = getSubscriptionMonthlyCostsItems(costs);
  const plan = monthly.find(({ category }) => category === 'aboType');
  if (!plan?.servicePrice) return null;
  const isOwn = (id: string) => !!id && plan.relatedServiceCostIds?.includes(id);
  const discounts = monthly.filter(({ category, id }) => category === 'discount' && isOwn(id));
  return sumOf(
    [plan, ...discounts].map(({ servicePrice }) => servicePrice),
    plan.servicePrice.vatPercentage,
  );
}

export interface SubscriptionCostBreakdown {
  /** What the month is going to cost, with what has been used so far. */
  totalCost: Price;
  totalCostsWithoutDiscount: Price;
  discounts: SubscriptionServiceCost[];
}

/** Nothing for a subscription that is still being set up. */
export function calculateSubscriptionServiceCost(
  usage: Partial<UsageCostSums> | null | undefined,
  costs: Costs,
  { status }: { status: SubscriptionStatus },
): SubscriptionCostBreakdown | undefined {
  if (status === 'assigning') return undefined;
  const { domesticUsageCostSum, internationalUsageCostSum } = usage ?? {};
  const isDiscount = ({ servicePrice }: SubscriptionServiceCost) => getPrice(servicePrice, true) < 0;
  const withUsage = (items: readonly SubscriptionServiceCost[]) => {
    const prices = items.map(({ servicePrice }) => servicePrice);
    return sumOf([...prices, domesticUsageCostSum, internationalUsageCostSum], domesticUsageCostSum?.vatPercentage);
  };
  const items = costs ?? [];
  return {
    totalCost: withUsage(items),
    totalCostsWithoutDiscount: withUsage(items.filter((item) => !isDiscount(item))),
    discounts: items.filter(isDiscount),
  };
}
