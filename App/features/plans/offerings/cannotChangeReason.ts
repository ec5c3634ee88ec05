import { formatTavikDate } from '@/foundation/dates';
import type { SubscriptionListItem } from '@/foundation/records';
import { isSubscriptionActive } from '@/foundation/subscriptions';
import { Permission, type SubscriptionStatus } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { Offering } from './offering';

type Subscription = Pick<SubscriptionListItem, 'isBusinessSubscription' | 'isSubscriptionOwner' | 'status'>;

const statusesUntilTheEnd: readonly SubscriptionStatus[] = ['active', 'terminating', 'terminatePending'];

/** Tells when a cancelled subscription ends, which works until then. Undefined for any other. */
export const getEndNotice = (
  { status, subscriptionEndDate }: Pick<SubscriptionListItem, 'status' | 'subscriptionEndDate'>,
  { subscription_is_terminated }: StringTypes['ChangeSubscription'],
): string | undefined =>
  subscriptionEndDate && statusesUntilTheEnd.includes(status)
    ? subscription_is_terminated(subscriptionEndDate)
    : undefined;

export function getCannotChangeReason(
  subscription: Subscription | null | undefined,
  { changeInfo, eligibilityInfo }: Offering,
  { ChangeSubscription: texts, OrderSubscription }: Pick<StringTypes, 'ChangeSubscription' | 'OrderSubscription'>,
): string {
  switch (changeInfo?.canChange) {
    case Permission.missingRole:
      if (subscription?.isBusinessSubscription) return texts.not_allowed_for_b2b;
      return subscription?.isSubscriptionOwner ? texts.error : texts.not_owner;
    case Permission.noMoreChangesAllowed: {
      const earliest = changeInfo.earliestNorwegianChangeDate;
      return earliest ? texts.no_more_change_allowed(formatTavikDate(earliest)) : texts.error;
    }
    case Permission.invalidSubscriptionStatus:
      if (subscription?.status === 'changePending') return texts.conflict;
      return isSubscriptionActive(subscription) ? texts.error : texts.invalid_subscription;
    case Permission.insufficientRemainingCredit:
      return texts.not_enough_credit;
    case Permission.notAllowedDueToAgeRestriction: {
      const limit = eligibilityInfo?.upperAgeLimit;
      return limit ? OrderSubscription.offeringDetails.ageRestricted(limit) : texts.error;
    }
    default:
      return texts.error;
  }
}
