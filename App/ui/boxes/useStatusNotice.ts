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

/** What a frozen subscription says of itself: who can reopen it, or that it is being reopened. Nothing for any other. */
export function useFrozenNotice(subscription: SubscriptionFields | undefined): string | undefined {
  const texts = useStrings().SubscriptionDetails.inactive;
  const isReopening = useIsInUnfreezeOrder(subscription?.id ?? 0);
  if (!isSubscriptionFrozen(subscription)) return undefined;
  if (isReopening) return texts.in_unfreeze_order;
  if (!shouldPresentUnfreezeOption(subscription)) return texts.frozen_message_detail(true);
  return canUnfreezeSubscription(subscription) ? texts.frozen_message_detail() : texts.frozen_until_owner_reopens;
}

/** For whatever can't be changed because of it. */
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
 * The same, and how far one is that is being changed or on its way in or out, where that is the verdict: most of them work,
 * and aren't "not active".
 */
export function useStatusNotice(
  subscription: SubscriptionFields | undefined,
  verdict: Permission = Permission.invalidSubscriptionStatus,
): string | undefined {
  const strings = useStrings();
  const frozenNotice = useFrozenNotice(subscription);
  const isOfStatus = verdict === Permission.invalidSubscriptionStatus;
  const status = statusesInBetween.find((one) => isOfStatus && one === subscription?.status);
  return frozenNotice ?? (status && getStatusNotice(status, strings));
}
