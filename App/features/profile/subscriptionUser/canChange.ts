import { cannotChangeDueToInvalidSubscriptionStatusReason } from '@/features/ordering';
import type { SubscriptionInfo } from '@/foundation/records';
import { isMbbSubscription, isSubscriptionActive } from '@/foundation/subscriptions';
import type { StringTypes } from '@/localization';

/** Why something can't be changed, and whom the user may turn to. */
export interface Refusal {
  message: string;
  showSetOwnerHelp?: boolean;
  showContactCustomerService?: boolean;
}

type Fields = Pick<SubscriptionInfo, 'productType' | 'status' | 'isPrioritySubscription' | 'isSubscriptionOwner'>;

const refer = (message: string): Refusal => ({ message, showContactCustomerService: true });

/** Names the status instead of calling it inactive, as a cancelled subscription works until its last day. */
const whyNotInStatus = (subscription: Fields, strings: StringTypes) =>
  isSubscriptionActive(subscription) ? null : cannotChangeDueToInvalidSubscriptionStatusReason(subscription, strings);

/** Nothing when the user can be changed. */
export function whyNotChangeUser(subscription: Fields, strings: StringTypes): Refusal | null {
  const { can_change_reasons: texts } = strings.ChangeSubscriptionUser;
  if (!subscription.isSubscriptionOwner) return { message: texts.only_owner, showSetOwnerHelp: true };
  if (subscription.isPrioritySubscription) return refer(texts.priority_subscription);
  return whyNotInStatus(subscription, strings);
}

/** Nothing when the user's address can be changed. */
export function whyNotChangeAddress(subscription: Fields, strings: StringTypes): Refusal | null {
  const { can_change_reasons: texts } = strings.ChangeSubscriptionUserAddress;
  if (isMbbSubscription(subscription)) return { message: texts.is_mbb };
  if (subscription.isPrioritySubscription) return refer(texts.priority_subscription);
  return whyNotInStatus(subscription, strings);
}
