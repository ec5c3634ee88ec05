import type { SubscriptionInfo } from '../../../foundation/records';
import { isMbbSubscription, isSubscriptionActive } from '../../../foundation/subscriptions';
import type { StringTypes } from '../../../localization';

/** Why something can't be changed, and whom the user may turn to. */
export interface Refusal {
  message: string;
  showSetOwnerHelp?: boolean;
  showContactCustomerService?: boolean;
}

type Fields = Pick<SubscriptionInfo, 'productType' | 'status' | 'isPrioritySubscription' | 'isSubscriptionOwner'>;

const refer = (message: string): Refusal => ({ message, showContactCustomerService: true });

/** Nothing when the user can be changed. */
export function whyNotChangeUser(
  subscription: Fields,
  { can_change_reasons: texts }: StringTypes['ChangeSubscriptionUser'],
): Refusal | null {
  if (!subscription.isSubscriptionOwner) return { message: texts.only_owner, showSetOwnerHelp: true };
  if (subscription.isPrioritySubscription) return refer(texts.priority_subscription);
  return isSubscriptionActive(subscription) ? null : refer(texts.not_active);
}

/** Nothing when the user's address can be changed. */
export function whyNotChangeAddress(
  subscription: Fields,
  { can_change_reasons: texts }: StringTypes['ChangeSubscriptionUserAddress'],
): Refusal | null {
  if (isMbbSubscription(subscription)) return { message: texts.is_mbb };
  if (subscription.isPrioritySubscription) return refer(texts.priority_subscription);
  return isSubscriptionActive(subscription) ? null : refer(texts.not_active);
}
