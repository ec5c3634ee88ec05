import { useEffect, useState } from 'react';
import type { CallbackRegistry } from '@/foundation/callbackRegistry';
import { FeatureCategory, FeedFeatureType, telemetry } from '@/foundation/telemetry';
import type { Languages } from '@/foundation/vocabulary';
import { selfServiceApi } from '@/session/api/endpointApi';
import { enhancedApi as settingsApi, useGetSettingsQuery } from '@/session/api/generated/settings';
import { enhancedApi as subscriptionsApi, useGetV2SubscriptionlistQuery } from '@/session/api/generated/subscriptions';
import { useGetVessaUserrolesQuery } from '@/session/api/generated/vessa';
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

/** Another screen may have been left open for days, with its prices. The app itself follows the network. */
const shownTags = renewableTags.filter((tag) => tag !== 'AppState' && tag !== 'Network');

/** Asks for what decides about the cards while the app itself is still on its way. */
export function loadAhead(): void {
  store.dispatch(subscriptionsApi.util.prefetch('getV2Subscriptionlist', undefined, {}));
  store.dispatch(settingsApi.util.prefetch('getSettings', undefined, {}));
}

/** The data that the whole feed rests on. A load that fails leaves its mark where its data would have gone. */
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
      // The queries above have begun with the screen, or even before.
      if (isRefresh) {
        renewTags(shownTags);
        setRenewedAt(Date.now());
      }
      // They may take their time: the feed has a place for them.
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
  /** Subscriptions that could not be renewed on the quiet are no reason to take the old ones away. */
  const isSubscriptionListError = list.isError && hasFailed && (list.fulfilledTimeStamp ?? 0) < beganAt;
  const refreshForUser = async () => {
    const refreshed = refresh.refresh();
    const queries = dispatch(selfServiceApi.util.getRunningQueriesThunk());
    const { hasFailed } = await refreshed;
    // The feed itself says so then.
    if (!hasFailed) tellOutdated(queries);
  };
  return {
    /** When the newest refresh ended; 0 before that. */
    lastRefresh: refresh.state?.endedAt ?? 0,
    /** When the newest refresh but the first began; 0 before that. */
    renewedAt,
    isRefreshing: refresh.busy,
    refreshData: refresh.refresh,
    /** The same for whoever has asked for it: a card that keeps its old sums would else pass for renewed. */
    refreshForUser,
    subscriptionListData: list.data,
    userRoles: roles.data,
    /** It is known which cards there are. Settings that have failed are asked for again, which these don't wait for. */
    hasContent: list.data !== undefined && (!settings.isLoading || Boolean(settings.error)),
    isSubscriptionListError,
  };
}

/** Cards that load on their own do so again with every refresh, side by side with the rest. */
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
