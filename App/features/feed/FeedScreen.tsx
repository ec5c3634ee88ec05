import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { CallbackRegistry } from '@/foundation/callbackRegistry';
import { getDateInNorway } from '@/foundation/dates';
import { useNow } from '@/foundation/useNow';
import { useLocalized, useStrings } from '@/localization';
import { useAppSelector } from '@/session/store/store';
import { checkDeferredDeepLink } from '@/shell/links';
import { useDarkMode } from '@/ui/base/appearance';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { RefreshableScrollView } from '@/ui/screen/RefreshableScrollView';
import { SafeAreaTop } from '@/ui/screen/safeArea';
import { AdminFeedContent } from './admin/AdminFeedContent';
import { AdminSwitch } from './admin/AdminSwitch';
import { useAdminMode } from './admin/adminMode';
import { FeedContent } from './FeedContent';
import { useRunForcedFlows } from './forcedFlows';
import { FeedHeader } from './header/FeedHeader';
import { FeedError, FeedLoading } from './loading';
import { trackFeedRefreshed, useLoadFeedData, useRefreshChildren, useRefreshWhenDue } from './refresh';
import { getFeedSubTitle } from './subTitle';
import { useSynchronizeUserSettingsLanguage, useTrackBusinessCustomerUserProps } from './userProperties';
import { VolteNotificationDataFetcher } from './volte/VolteNotificationDataFetcher';

export { loadAhead } from './refresh';

type FeedScreenProps = { route: { params?: { scrollToTop?: boolean } } };

/** The first screen of the app. */
export function FeedScreen({ route }: FeedScreenProps) {
  const language = useLocalized().getLanguage();
  const subscriptionOrders = useAppSelector((state) => state.subscriptionList.subscriptionOrders);
  const refreshRegistry = CallbackRegistry.useRegistry();
  const feed = useLoadFeedData(language);
  const { isRefreshing, refreshForUser } = feed;
  const { isRefreshingWhenDue, refreshWhenDue } = useRefreshWhenDue(feed);
  const { isOffered, isAdminMode, companyName, choose } = useAdminMode(feed.userRoles, refreshWhenDue, route.params);
  useRefreshChildren(feed.renewedAt, refreshRegistry);
  const isFirstLoad = useFirstLoad(feed);
  useRunForcedFlows(!isFirstLoad);
  useSynchronizeUserSettingsLanguage(language);
  useTrackBusinessCustomerUserProps(feed.userRoles);
  const subTitle = useSubTitle(feed.subscriptionListData);
  const scrollView = useScrollView(route.params);
  const hasFailed = feed.isSubscriptionListError && !isRefreshing;
  const isLoading = !hasFailed && (isFirstLoad || isRefreshing || !feed.hasContent);

  const ground = useDarkMode() ? palette.mainDarkBackground : palette.mainBackground;
  const refresh = () => {
    refreshForUser().then(trackFeedRefreshed);
  };

  return (
    <SafeAreaTop style={{ backgroundColor: ground }}>
      <RefreshableScrollView
        ref={scrollView}
        testID="feedScrollView"
        keyboardShouldPersistTaps="handled"
        onRefresh={refresh}
        disableRefresh={isAdminMode}
      >
        <View style={styles.block}>
          <FeedHeader
            isParentLoading={isFirstLoad}
            title={companyName}
            subTitle={subTitle}
            shouldRefreshNetworkIndicator={isRefreshing && !isRefreshingWhenDue}
            hideNotifications={isAdminMode}
          />
          {isOffered && <AdminSwitch isAdminMode={isAdminMode} onChoose={choose} />}
        </View>
        {isLoading && (
          <View style={styles.block}>
            <FeedLoading />
          </View>
        )}
        {hasFailed && (
          <View style={styles.block}>
            <FeedError onRefresh={refreshForUser} />
          </View>
        )}
        {isAdminMode && !isLoading && !hasFailed && <AdminFeedContent roles={feed.userRoles} />}
        {!isAdminMode && feed.hasContent && !hasFailed && (
          <FeedContent isHidden={isLoading} subscriptionOrders={subscriptionOrders} refreshRegistry={refreshRegistry} />
        )}
        <VolteNotificationDataFetcher isParentRefreshing={isRefreshing} />
      </RefreshableScrollView>
    </SafeAreaTop>
  );
}

function useSubTitle(subscriptionList: readonly unknown[] | undefined) {
  const strings = useStrings();
  const subscriptionOrders = useAppSelector((state) => state.subscriptionList.subscriptionOrders);
  return getFeedSubTitle({ subscriptionOrders, subscriptionList, strings, today: getDateInNorway(useNow()) });
}

/** Loads the feed when the screen opens, and then lets a link that has waited for it open. */
function useFirstLoad({
  lastRefresh,
  refreshData,
}: Pick<ReturnType<typeof useLoadFeedData>, 'lastRefresh' | 'refreshData'>) {
  const [isFirstLoad, setIsFirstLoad] = useState(true);
  useEffect(() => {
    refreshData();
  }, [refreshData]);
  useEffect(() => {
    if (!lastRefresh || !isFirstLoad) return;
    checkDeferredDeepLink();
    setIsFirstLoad(false);
  }, [lastRefresh, isFirstLoad]);
  return isFirstLoad;
}

/** Scrolls to the top on a second tap of the tab, and each time that the screen is opened with `scrollToTop`. */
function useScrollView(params: FeedScreenProps['route']['params']) {
  const scrollView = useRef<ScrollView>(null);
  useScrollToTop(scrollView);
  useEffect(() => {
    if (params?.scrollToTop) scrollView.current?.scrollTo({ y: 0, animated: true });
  }, [params]);
  return scrollView;
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: paddingAndMargin.md },
});
