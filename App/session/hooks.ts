import { isLessThanSecondsAgo } from '../foundation/dates';
import { findSubscriptionById, getEmojiFromUserSettings, isTavikJuniorSubscription } from '../foundation/subscriptions';
import { useGetSettingsQuery } from './api/generated/settings';
import { useGetV2SubscriptionlistQuery } from './api/generated/subscriptions';
import { withHasValidBankIDToken } from './bankId';
import { hasOtpLogin } from './login';
import { addPendingOrder, PENDING_ORDER_KEY } from './state/pendingOrders';
import { useAppDispatch, useAppSelector } from './store';

export function useSubscriptionById(subscriptionId: number | null | undefined) {
  return findSubscriptionById(useGetV2SubscriptionlistQuery().data, subscriptionId);
}

export function useEmojiFromUserSettings(subscriptionId: number | null | undefined): string {
  return getEmojiFromUserSettings(useGetSettingsQuery().data?.subscriptions, subscriptionId);
}

export function useHasValidBankIDToken() {
  'use no memo'; // The clock decides, too.
  const bankIdToken = useAppSelector((state) => state.bankIdToken);
  return withHasValidBankIDToken({ bankIdToken });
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

/** Nothing while no eSIM order of any subscription is pending. */
export function usePendingEsimOrders(id: number) {
  const pendingOrders = useAppSelector(({ eSimOrders }) => eSimOrders.pendingOrders);
  return pendingOrders?.filter(({ subscriptionId }) => subscriptionId === id);
}

/** Whether a subscription's service was ordered less than a minute ago, and how to note such an order. */
export function usePendingChanges(item: { id: string | number } | null | undefined) {
  'use no memo'; // The clock decides, too.
  const dispatch = useAppDispatch();
  const orderItems = useAppSelector((state) => state.pendingOrders.orderItems);
  const havePendingChange =
    !!item &&
    orderItems.some(
      ({ name, id, orderTime }) =>
        name === PENDING_ORDER_KEY && id === item.id && isLessThanSecondsAgo(new Date(orderTime), 60),
    );
  const addPendingChange = () => {
    if (item) dispatch(addPendingOrder({ name: PENDING_ORDER_KEY, id: item.id, orderTime: Date.now() }));
  };
  return { havePendingChange, addPendingChange };
}
