import { isNotFound } from '@/foundation/requestErrors';
import { findSubscriptionById, getEmojiFromUserSettings, isTavikJuniorSubscription } from '@/foundation/subscriptions';
import { useNow } from '@/foundation/useNow';
import { endOfToken, withHasValidBankIDToken } from '../login/bankId';
import { hasOtpLogin } from '../login/login';
import { useGetCustomerQuery } from '../queries/generated/customer';
import { useGetSettingsQuery } from '../queries/generated/settings';
import {
  useGetSubscriptionsBySubscriptionIdUserBelowAge16Query,
  useGetV2SubscriptionlistQuery,
} from '../queries/generated/subscriptions';
import {
  endOfPendingChange,
  getPendingChangeForKeyByItemId,
  type PendingChange,
  shouldCleanUpPendingChangeByTimestamp,
} from '../state/pendingChanges';
import { addPendingOrder, endOfOrder, isRecentOrder, PENDING_ORDER_KEY } from '../state/pendingOrders';
import { reopeningId } from '../state/subscriptionList';
import { useAppDispatch, useAppSelector } from './store';

export function useSubscriptionById(subscriptionId: number | null | undefined) {
  return findSubscriptionById(useGetV2SubscriptionlistQuery().data, subscriptionId);
}

/**
 * The customer number of whoever is logged in: from a private subscription that she pays for, or else from her record.
 * Null if she has no record or came with a one-time code, undefined while the record is loading or has failed.
 */
export function useOwnCustomerNumber() {
  const { data: subscriptions } = useGetV2SubscriptionlistQuery();
  const own = subscriptions?.find((one) => one.isSubscriptionOwner && !one.isBusinessSubscription)?.customerNumber;
  const isOtpLogin = useIsOtpLogin();
  const { data: customer, error, isLoading } = useGetCustomerQuery(undefined, { skip: isOtpLogin || Boolean(own) });
  const hasNoRecord = isOtpLogin || isNotFound(error);
  return { customerNumber: own ?? customer?.customerNumber ?? (hasNoRecord ? null : undefined), isLoading };
}

export function useEmojiFromUserSettings(subscriptionId: number | null | undefined): string {
  return getEmojiFromUserSettings(useGetSettingsQuery().data?.subscriptions, subscriptionId);
}

export function useHasValidBankIDToken() {
  const bankIdToken = useAppSelector((state) => state.bankIdToken);
  return withHasValidBankIDToken({ bankIdToken }, useNow(endOfToken(bankIdToken)));
}

export function useIsSubscriptionOwner(): boolean {
  return !!useGetV2SubscriptionlistQuery().data?.some(({ isSubscriptionOwner }) => isSubscriptionOwner);
}

export function useIsB2B(): boolean {
  return !!useGetV2SubscriptionlistQuery().data?.some(({ isBusinessSubscription }) => isBusinessSubscription);
}

export function useIsTavikJunior(): boolean {
  return !!useGetV2SubscriptionlistQuery().data?.some(({ subscriptionType }) =>
    isTavikJuniorSubscription(subscriptionType),
  );
}

/** Logged in with a one-time code to a single subscription. */
export function useIsOtpLogin(): boolean {
  return useAppSelector(({ login }) => hasOtpLogin(login));
}

/** Whether to offer a full login, which may do more, to a customer with a one-time code. Below 16 nobody has one. */
export function useIsFullLoginOffered(): boolean {
  const isOtpLogin = useIsOtpLogin();
  const id = useGetV2SubscriptionlistQuery().data?.[0]?.id ?? 0;
  const { data: isBelow16 } = useGetSubscriptionsBySubscriptionIdUserBelowAge16Query(id, { skip: !isOtpLogin || !id });
  return isOtpLogin && isBelow16 === false;
}

export function useIsTavikJuniorWithOtp(): boolean {
  const isTavikJunior = useIsTavikJunior();
  const isOtpLogin = useIsOtpLogin();
  return isTavikJunior && isOtpLogin;
}

export function useEsimActivatedCard(id: number) {
  return useAppSelector(({ internalFlags }) =>
    internalFlags.esimActivatedCard?.find(({ subscriptionId }) => subscriptionId === id),
  );
}

/** The eSIMs ordered for this subscription and not listed yet. Undefined if none was ordered for any. */
export function usePendingEsimOrders(id: number) {
  const pendingOrders = useAppSelector(({ eSimOrders }) => eSimOrders.pendingOrders);
  return pendingOrders?.filter(({ subscriptionId }) => subscriptionId === id);
}

/**
 * A change ordered in the app, for as long as the server may take to show it: for a screen that only says so. To show
 * the new value, take `useAccepted` or `acceptInQuery`.
 */
export function useChangeNote(key: string, changeId: string): PendingChange | undefined {
  const change = useAppSelector(({ pendingChanges }) => getPendingChangeForKeyByItemId(key, changeId, pendingChanges));
  const now = useNow(change && endOfPendingChange(change));
  return shouldCleanUpPendingChangeByTimestamp(change, now) ? undefined : change;
}

/** Whether an order in `pendingOrders` was accepted less than a minute ago. */
export function useHasRecentOrder(orderName: string, itemId: string | number | undefined): boolean {
  const order = useAppSelector(({ pendingOrders }) =>
    pendingOrders.orderItems.filter(({ name, id }) => name === orderName && id === itemId).at(-1),
  );
  const now = useNow(order && endOfOrder(order));
  return !!order && isRecentOrder(order, now);
}

/** Whether the customer has asked to reopen the subscription, and the operator doesn't show it yet. */
export const useIsInUnfreezeOrder = (id: number): boolean => useChangeNote(String(id), reopeningId) !== undefined;

// No screen uses the one below.

/** Whether a subscription's service was ordered less than a minute ago, and how to note such an order. */
export function usePendingChanges(item: { id: string | number } | null | undefined) {
  const dispatch = useAppDispatch();
  const havePendingChange = useHasRecentOrder(PENDING_ORDER_KEY, item?.id);
  const addPendingChange = () => {
    if (item) dispatch(addPendingOrder({ name: PENDING_ORDER_KEY, id: item.id, orderTime: Date.now() }));
  };
  return { havePendingChange, addPendingChange };
}
