import { useEffect } from 'react';
import type { SubscriptionListItem } from '@/foundation/records';
import { canFetchEsimOrders, isSubscriptionActive } from '@/foundation/subscriptions';
import { intervalTimer } from '@/foundation/timers';
import { usePromise } from '@/session/requests/requestHooks';
import { getEsimOrders } from '@/session/state/eSimOrders';
import { usePendingEsimOrders } from '@/session/store/hooks';
import { store, useAppDispatch, useAppSelector } from '@/session/store/store';
import { useIsAppInForeground } from '@/shell/appState';

const pollingIntervalMs = 15_000;

/** Keeps a subscription's eSIM orders up to date, closely so while one is pending. */
export function useEsimOrders(subscription: SubscriptionListItem) {
  const { id } = subscription;
  const dispatch = useAppDispatch();
  const isInForeground = useIsAppInForeground();
  const { subscriptionId: loadedId, isLoading, ...loaded } = useAppSelector(({ eSimOrders }) => eSimOrders);
  const { orders = null, error = null } = loadedId === id ? loaded : {};
  const pendingOrders = usePendingEsimOrders(id);
  const canFetch = canFetchEsimOrders(subscription);
  const hasPendingEsim = !!pendingOrders?.length;
  const isPolling = hasPendingEsim && canFetch && isInForeground && isSubscriptionActive(subscription);

  const { refresh: load } = usePromise(
    async () => (canFetch ? dispatch(getEsimOrders(id)) : undefined),
    [id, canFetch],
  );
  // The store holds the orders of one subscription. Activating an eSIM of another one replaces them.
  const isReplaced = loadedId !== null && loadedId !== id && !isLoading;
  useEffect(() => {
    if (isReplaced && store.getState().eSimOrders.subscriptionId !== id) load();
  }, [isReplaced]);
  useEffect(() => {
    if (!isPolling) return;
    return intervalTimer(() => {
      load();
      return true;
    }, pollingIntervalMs);
  }, [isPolling, subscription]);

  return {
    /** Nothing while it isn't known; `error` may tell why. */
    hasEsim: orders || !canFetch ? !!orders?.length : undefined,
    hasPendingEsim,
    error,
    refetch: load,
  };
}
