import {
  cannotChangeDueToInvalidSubscriptionStatusReason,
  cannotChangeDueToPrioritySubscriptionReason,
  defaultNotAllowedReasonValues,
  type NotAllowedReason,
} from '@/features/ordering';
import { isPersonOfLegalAge } from '@/foundation/dates';
import type { SubscriptionInfo } from '@/foundation/records';
import { isSubscriptionActive } from '@/foundation/subscriptions';
import { subscriptionUserMustBeUpdated } from '@/foundation/subscriptionUser';
import { PhoneBookVisibility } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { SubscriptionUser } from '@/session/queries/generated/subscriptions';

/** What directory services show beside the number. Of several choices, the one that shows most counts. */
export function getListedContact({ name, address }: SubscriptionUser, ...choices: PhoneBookVisibility[]): string {
  if (choices.every((choice) => choice === PhoneBookVisibility.Hidden)) return '';
  const { streetAddress, postCode, city } = (choices.includes(PhoneBookVisibility.Visible) && address) || {};
  return [name, streetAddress, [postCode, city].filter(Boolean).join(' ')].filter(Boolean).join('\n');
}

/** Why the listing can't be changed; nothing when it can. The first reason counts. */
export function getChangeNotAllowedReason(
  subscription: SubscriptionInfo,
  user: SubscriptionUser | null | undefined,
  visibility: PhoneBookVisibility,
  strings: StringTypes,
): NotAllowedReason | undefined {
  const { isSecretSubscription, isMinor, mustUpdateAddress } = strings.PhoneBookScreen.prohibitReasons;
  const reason = (message: string) => ({ ...defaultNotAllowedReasonValues, message });
  const isOnlyUser = subscription.isSubscriptionUser && !subscription.isSubscriptionOwner;

  if (subscription.isPrioritySubscription) return cannotChangeDueToPrioritySubscriptionReason(strings);
  if (subscription.isSecret) return reason(isSecretSubscription);
  if (isOnlyUser && !isPersonOfLegalAge(user?.dateOfBirth)) return reason(isMinor);
  if (!isSubscriptionActive(subscription))
    return cannotChangeDueToInvalidSubscriptionStatusReason(subscription, strings);

  const isListable = !subscriptionUserMustBeUpdated(user) && (visibility !== PhoneBookVisibility.Hidden || user?.name);
  return isListable ? undefined : reason(mustUpdateAddress);
}
