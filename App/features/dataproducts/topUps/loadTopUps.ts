import type { Offering } from '@/features/plans';
import { getSubscriptionOfferingTypeMonthlyCost } from '@/foundation/prices';
import type { Price, SubscriptionListItem } from '@/foundation/records';
import type { TopUp } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';

export const loadTopUps = ({ id }: SubscriptionListItem): Promise<TopUp[]> => api.topups(id).GET();

export interface PlanSuggestion {
  plans: Offering[];
  /** What the present plan costs; nothing when it is not known. */
  planPrice: Price | null;
}

/** Plans with more data, for those who would buy it again and again. */
export async function loadPlans({ id, isBusinessSubscription }: SubscriptionListItem): Promise<PlanSuggestion> {
  if (isBusinessSubscription) return { plans: [], planPrice: null };
  const [plans, costs] = await Promise.all([
    api.topUpSuggestedOfferings(id).GET<Offering[]>(),
    api.costs(id).withoutError().GET(),
  ]);
  return { plans, planPrice: getSubscriptionOfferingTypeMonthlyCost(costs) };
}
