import { getPrice } from '../../../foundation/prices';
import type { Price, UsageCostSums } from '../../../foundation/records';
import type { SubscriptionStatus } from '../../../foundation/vocabulary';
import type { SubscriptionServiceCost } from '../../../session/api/generated/subscriptions';

export interface SubscriptionCostSummary {
  /** What the month has cost so far. */
  totalCost: Price;
  discounts: SubscriptionServiceCost[];
}

const isDiscount = ({ servicePrice }: SubscriptionServiceCost) => servicePrice.excludingVAT < 0;

/** Nothing for a subscription that is still being set up. */
export function calculateSubscriptionServiceCost(
  usage: Partial<UsageCostSums> | null | undefined,
  costs: readonly SubscriptionServiceCost[],
  { status }: { status: SubscriptionStatus },
): SubscriptionCostSummary | undefined {
  if (status === 'assigning') return undefined;
  const prices = [
    ...costs.map(({ servicePrice }) => servicePrice),
    usage?.domesticUsageCostSum,
    usage?.internationalUsageCostSum,
  ];
  const total = (excludeVat: boolean) => prices.reduce((sum, price) => sum + getPrice(price, excludeVat), 0);
  return {
    totalCost: {
      includingVAT: total(false),
      excludingVAT: total(true),
      vatPercentage: usage?.domesticUsageCostSum?.vatPercentage ?? 0,
    },
    discounts: costs.filter(isDiscount),
  };
}
