import { getSubscriptionOfferingTypeMonthlyCost } from '../../../foundation/prices';
import type { Price, SubscriptionListItem } from '../../../foundation/records';
import { isSubscriptionActive } from '../../../foundation/subscriptions';
import { Permission } from '../../../foundation/vocabulary';
import type { StringTypes } from '../../../localization';
import type { TopUp } from '../../../session/api/generated/subscriptions';
import { api } from '../../../session/endpoints';
import type { Offering } from '../../plans';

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

/** For all but the reader's role. */
export function getNotBuyableText(
  verdict: Permission,
  subscription: SubscriptionListItem,
  texts: StringTypes['TopUps'],
): string {
  switch (verdict) {
    case Permission.cannotChangePrioritySubscription:
      return texts.subscription_is_priority_message;
    case Permission.invalidSubscriptionStatus:
      return isSubscriptionActive(subscription)
        ? texts.unknown_topup_canbuy_state
        : texts.invalid_subscription_state_message;
    case Permission.insufficientRemainingCredit:
      return texts.not_enough_credit_message;
    default:
      return texts.unknown_topup_canbuy_state;
  }
}
