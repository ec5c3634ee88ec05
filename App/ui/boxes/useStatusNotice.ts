import {
  canUnfreezeSubscription,
  isSubscriptionFrozen,
  type SubscriptionFields,
  shouldPresentUnfreezeOption,
  subscriptionStatusLiteralMap,
} from '@/foundation/subscriptions';
import { Permission, type SubscriptionStatus } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import { useIsInUnfreezeOrder } from '@/session/store/hooks';

/** What to tell of a frozen subscription: who can reopen it, or that it is being reopened. Undefined for any other. */
export function useFrozenNotice(subscription: SubscriptionFields | undefined): string | undefined {
  const texts = useStrings().SubscriptionDetails.inactive;
  const isReopening = useIsInUnfreezeOrder(subscription?.id ?? 0);
  if (!isSubscriptionFrozen(subscription)) return undefined;
  if (isReopening) return texts.in_unfreeze_order;
  if (!shouldPresentUnfreezeOption(subscription)) return texts.frozen_message_detail(true);
  return canUnfreezeSubscription(subscription) ? texts.frozen_message_detail() : texts.frozen_until_owner_reopens;
}

/** Tells that something can't be changed as long as the subscription has this status. */
export function getStatusNotice(status: SubscriptionStatus, { Commons, OrdersAndActivations }: StringTypes): string {
  const label = subscriptionStatusLiteralMap(Commons).get(status) ?? status;
  return OrdersAndActivations.prohibitReasons.invalidSubscriptionStatus(`"${label}"`);
}

const statusesInBetween: readonly SubscriptionStatus[] = [
  'assigning',
  'changePending',
  'modifyPending',
  'terminating',
  'terminatePending',
  'undoTerminatePending',
];

/**
 * Why a subscription can't be changed: it is frozen, or, if the verdict blames its status, in between two states. Most
 * of those in between work, so to call them "not active" would be wrong. Undefined for any other reason.
 */
export function useStatusNotice(
  subscription: SubscriptionFields | undefined,
  verdict: Permission = Permission.invalidSubscriptionStatus,
): string | undefined {
  const strings = useStrings();
  const frozenNotice = useFrozenNotice(subscription);
  const isAboutStatus = verdict === Permission.invalidSubscriptionStatus;
  const status = statusesInBetween.find((one) => isAboutStatus && one === subscription?.status);
  return frozenNotice ?? (status && getStatusNotice(status, strings));
}
