import { getSubscriptionOfferingTypeMonthlyCost } from '../../../foundation/prices';
import type { Price, SubscriptionListItem } from '../../../foundation/records';
import { Permission } from '../../../foundation/vocabulary';
import type { StringTypes } from '../../../localization';
import type { TopUp } from '../../../session/api/generated/subscriptions';
import { api } from '../../../session/endpoints';
import type { Offering } from '../../plans';

export interface TopUpChoice {
  topUps: TopUp[];
  /** Plans with more data, for those who would buy it again and again. */
  suggestedPlans: Offering[];
  /** What the plan costs today; nothing when it is not known. */
  planPrice: Price | null;
}

/** The top-ups of a subscription. What goes with them may be missing. */
export async function loadTopUps({ id, isBusinessSubscription }: SubscriptionListItem): Promise<TopUpChoice> {
  const [topUps, costs, suggestedPlans] = await Promise.all([
    api.topups(id).GET(),
    api.costs(id).withoutError().GET(),
    isBusinessSubscription ? undefined : api.topUpSuggestedOfferings(id).withoutError().GET<Offering[]>(),
  ]);
  return {
    topUps,
    suggestedPlans: suggestedPlans || [],
    planPrice: getSubscriptionOfferingTypeMonthlyCost(costs),
  };
}

export function getNotBuyableText(
  verdict: Permission,
  { isBusinessSubscription, isSubscriptionOwner }: SubscriptionListItem,
  texts: StringTypes['TopUps'],
): string {
  switch (verdict) {
    case Permission.missingRole:
      return isBusinessSubscription || isSubscriptionOwner ? texts.unknown_topup_canbuy_state : texts.not_owner_message;
    case Permission.cannotChangePrioritySubscription:
      return texts.subscription_is_priority_message;
    case Permission.invalidSubscriptionStatus:
      return texts.invalid_subscription_state_message;
    case Permission.insufficientRemainingCredit:
      return texts.not_enough_credit_message;
    default:
      return texts.unknown_topup_canbuy_state;
  }
}
