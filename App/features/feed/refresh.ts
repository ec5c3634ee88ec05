import { useEffect } from 'react';
import type { CallbackRegistry } from '../../foundation/callbackRegistry';
import { FeatureCategory, FeedFeatureType, telemetry } from '../../foundation/telemetry';
import type { Languages } from '../../foundation/vocabulary';
import { useGetV2SubscriptionlistQuery } from '../../session/api/generated/subscriptions';
import { useGetVessaUserrolesQuery } from '../../session/api/generated/vessa';
import { usePromise } from '../../session/requestHooks';
import { getOperationalMessages } from '../../session/state/emergencyAlertList';
import { getSubscriptionList } from '../../session/state/subscriptionList';
import { getUserSettings } from '../../session/state/userSettings';
import { useAppDispatch } from '../../session/store';
import { useIsAppInForeground } from '../../shell/appState';
import { getUserNotifications } from './notifications/sources';

const listTimeoutMs = 30_000;
const autoRefreshAfterMs = 60_000;

const tracker = (feature: keyof typeof FeedFeatureType) => () =>
  telemetry.trackFeature({
    featureType: feature,
    trackingProps: { featureCategory: FeatureCategory.Feed, feature },
  });

export const trackFeedRefreshed = tracker(FeedFeatureType.FeedRefreshed);
export const trackFeedAutoRefreshed = tracker(FeedFeatureType.FeedAutoRefreshed);

/** The data that the whole feed rests on. A load that fails leaves its mark where its data would have gone. */
export function useLoadFeedData(language: Languages) {
  const dispatch = useAppDispatch();
  const list = useGetV2SubscriptionlistQuery();
  const roles = useGetVessaUserrolesQuery();
  const refresh = usePromise(
    async () => {
      await Promise.allSettled([
        list.refetch(),
        dispatch(getSubscriptionList(listTimeoutMs)),
        dispatch(getUserSettings()),
        dispatch(getOperationalMessages()),
        roles.refetch(),
        dispatch(getUserNotifications(language)),
      ]);
      return Date.now();
    },
    [],
    { preventLoadOnMount: true },
  );
  return {
    /** When the newest refresh ended; 0 before that. */
    lastRefresh: refresh.state ?? 0,
    isRefreshing: refresh.busy,
    refreshData: refresh.refresh,
    subscriptionListData: list.data,
    isSubscriptionListLoading: list.isFetching,
    isSubscriptionListError: list.isError,
    userRoles: roles.data,
  };
}

/** After every refresh the cards load their own data again. */
export function useRefreshChildren(lastRefresh: number, registry: CallbackRegistry): void {
  useEffect(() => {
    if (lastRefresh) registry.execute();
  }, [lastRefresh, registry]);
}

interface RefreshState {
  lastRefresh: number;
  isRefreshing: boolean;
}

export const isRefreshDue = ({ lastRefresh, isRefreshing }: RefreshState, now: number): boolean =>
  lastRefresh !== 0 && !isRefreshing && now - lastRefresh >= autoRefreshAfterMs;

/** Refreshes the feed when the user comes back to the app after a while, and whenever else it may have grown old. */
export function useRefreshWhenDue(feed: RefreshState & { refreshData: () => Promise<number> }) {
  const isInForeground = useIsAppInForeground();
  const { busy, refresh } = usePromise(
    async () => (isRefreshDue(feed, Date.now()) ? feed.refreshData() : undefined),
    [],
    { preventLoadOnMount: true },
  );
  useEffect(() => {
    if (!isInForeground) return;
    refresh().then((hasRefreshed) => {
      if (hasRefreshed) trackFeedAutoRefreshed();
    });
  }, [isInForeground, refresh]);
  return { isRefreshingWhenDue: busy, refreshWhenDue: refresh };
}
