import { useEffect, useState } from 'react';
import type { CallbackRegistry } from '@/foundation/callbackRegistry';
import { FeatureCategory, FeedFeatureType, telemetry } from '@/foundation/telemetry';
import type { Languages } from '@/foundation/vocabulary';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { enhancedApi as settingsApi, useGetSettingsQuery } from '@/session/queries/generated/settings';
import {
  enhancedApi as subscriptionsApi,
  useGetV2SubscriptionlistQuery,
} from '@/session/queries/generated/subscriptions';
import { useGetVessaUserrolesQuery } from '@/session/queries/generated/vessa';
import { renewableTags, renewTags } from '@/session/requests/changes';
import { usePromise } from '@/session/requests/requestHooks';
import { getOperationalMessages } from '@/session/state/emergencyAlertList';
import { store, useAppDispatch } from '@/session/store/store';
import { useIsAppInForeground } from '@/shell/appState';
import { tellOutdated } from '@/ui/screen/useRefresh';
import { getUserNotifications } from './notifications/sources';

const autoRefreshAfterMs = 60_000;

const tracker = (feature: keyof typeof FeedFeatureType) => () =>
  telemetry.trackFeature({
    featureType: feature,
    trackingProps: { featureCategory: FeatureCategory.Feed, feature },
  });

export const trackFeedRefreshed = tracker(FeedFeatureType.FeedRefreshed);
export const trackFeedAutoRefreshed = tracker(FeedFeatureType.FeedAutoRefreshed);

/** Also what other screens show: one may have been open for days, with old prices. The network pill renews itself. */
const shownTags = renewableTags.filter((tag) => tag !== 'AppState' && tag !== 'Network');

/** Loads what decides about the cards while the app is still starting. */
export function loadAhead(): void {
  store.dispatch(subscriptionsApi.util.prefetch('getV2Subscriptionlist', undefined, {}));
  store.dispatch(settingsApi.util.prefetch('getSettings', undefined, {}));
}

/** The data that the whole feed rests on. When a query fails, `refreshData` doesn't: the query's own state tells. */
export function useLoadFeedData(language: Languages) {
  const dispatch = useAppDispatch();
  const [renewedAt, setRenewedAt] = useState(0);
  const list = useGetV2SubscriptionlistQuery();
  const settings = useGetSettingsQuery();
  const roles = useGetVessaUserrolesQuery();
  usePromise(async () => {
    const [failure] = await dispatch(getUserNotifications(language));
    if (failure) throw failure;
  }, [language]);
  const refresh = usePromise(
    async (isRefresh) => {
      const beganAt = Date.now();
      // The first load renews nothing: the queries above have begun with the screen, or even before.
      if (isRefresh) {
        renewTags(shownTags);
        setRenewedAt(Date.now());
      }
      // Not awaited: the feed shows these messages whenever they come.
      dispatch(getOperationalMessages());
      await Promise.all([
        dispatch(subscriptionsApi.util.getRunningQueryThunk('getV2Subscriptionlist', undefined)),
        dispatch(settingsApi.util.getRunningQueryThunk('getSettings', undefined)),
      ]);
      const { isError } = subscriptionsApi.endpoints.getV2Subscriptionlist.select()(store.getState());
      return { beganAt, endedAt: Date.now(), hasFailed: isError };
    },
    [],
    { preventLoadOnMount: true },
  );
  const { beganAt = 0, hasFailed = false } = refresh.state ?? {};
  /** Only after a refresh of the feed: if the list can't be renewed at another time, the old subscriptions stay. */
  const isSubscriptionListError = list.isError && hasFailed && (list.fulfilledTimeStamp ?? 0) < beganAt;
  const refreshForUser = async () => {
    const refreshed = refresh.refresh();
    const queries = dispatch(selfServiceApi.util.getRunningQueriesThunk());
    const { hasFailed } = await refreshed;
    // Otherwise the feed itself shows that it has failed.
    if (!hasFailed) tellOutdated(queries);
  };
  return {
    /** When the newest refresh ended; 0 before that. */
    lastRefresh: refresh.state?.endedAt ?? 0,
    /** When the newest refresh began; 0 while there has been no more than the first load. */
    renewedAt,
    isRefreshing: refresh.busy,
    refreshData: refresh.refresh,
    /** For a refresh that the customer has asked for: tells her if something fails and goes on showing old data. */
    refreshForUser,
    subscriptionListData: list.data,
    userRoles: roles.data,
    /** Whether it is known which cards there are. Settings that have failed and are loaded again aren't waited for. */
    hasContent: list.data !== undefined && (!settings.isLoading || Boolean(settings.error)),
    isSubscriptionListError,
  };
}

/** Cards that load on their own do so again with every refresh, side by side with the rest. */
export function useRefreshChildren(renewedAt: number, registry: CallbackRegistry): void {
  useEffect(() => {
    if (renewedAt) registry.execute();
  }, [renewedAt, registry]);
}

interface RefreshState {
  lastRefresh: number;
  isRefreshing: boolean;
}

export const isRefreshDue = ({ lastRefresh, isRefreshing }: RefreshState, now: number): boolean =>
  lastRefresh !== 0 && !isRefreshing && now - lastRefresh >= autoRefreshAfterMs;

/** Refreshes a feed older than a minute when the user comes back to the app, or when `refreshWhenDue` is called. */
export function useRefreshWhenDue(feed: RefreshState & { refreshData: () => Promise<unknown> }) {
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
