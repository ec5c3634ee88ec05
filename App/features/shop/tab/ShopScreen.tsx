/*
 * Decides what the shop tab shows and draws the scrolling list of blocks. The states of the age
 * check, the editors' content and the subscription offerings go into chooseShopView, which names
 * one view. The list view alone mounts ShopList, which owns the scroll position and passes it to
 * the blocks as a shared value, along with the offerings and the configuration. A refresh fetches
 * content and offerings again, while a retry after an error repeats the age check too.
 */
import { useScrollToTop } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { failureText } from '@/foundation/failureText';
import { useBriefWait } from '@/foundation/useBriefWait';
import { useStrings } from '@/localization';
import { getDefaultConfig } from '@/session/configuration/configurationDefaults';
import { useConfig } from '@/session/configuration/toggles';
import { api } from '@/session/requests/endpoints';
import { useColors, useDarkMode } from '@/ui/base/appearance';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { ErrorMessage } from '@/ui/boxes/InfoMessage';
import { RefreshButton, refreshButtonSpace } from '@/ui/screen/RefreshButton';
import { AgeLimitBlockerCard } from './AgeLimitBlockerCard';
import type { ShopSubscriptionOfferings } from './NewSubscriptionOfferings';
import { SanityShopItemRenderer, type ShopItemContext } from './SanityShopItemRenderer';
import { useShopWidth } from './ShopItemWrapper';
import { ShopLoading } from './ShopLoading';
import { type ShopItem, useFetchSanityItems } from './shopContent';
import { chooseShopView } from './shopView';
import { useIsUserOfLegalAge } from './useIsUserOfLegalAge';

/** What the operator's editors put forward, for grown-ups. */
export function ShopScreen() {
  const { Shop } = useStrings();
  const user = useIsUserOfLegalAge();
  const content = useFetchSanityItems();
  const offerings = api.newSubscriptionOfferingsForShop().useGet<ShopSubscriptionOfferings>();
  // chooseShopView gets this flag in place of the offerings' own state, so a failure to fetch them
  // is not reported to it.
  const isWaiting = useBriefWait(offerings.isLoading);
  const config = useConfig() ?? getDefaultConfig();

  const refresh = () => {
    content.refetch();
    offerings.refresh();
  };
  const retry = () => {
    user.retry();
    refresh();
  };

  // In the error view the user's message wins over the content's. Going from the list to another
  // view unmounts ShopList, so the list comes back scrolled to its top and fades in anew.
  switch (chooseShopView(user, content, { isLoading: isWaiting })) {
    case 'error':
      return <ErrorMessage message={user.errorMessage ?? failureText(content.error)} onRetry={retry} />;
    case 'ageLimit':
      return <AgeLimitBlockerCard />;
    case 'loading':
      return <ShopLoading />;
    case 'empty':
      return <ErrorMessage message={Shop.empty} onRetry={refresh} />;
    case 'list':
      return (
        <ShopList
          items={content.items}
          newSubscriptionOfferings={offerings.state}
          config={config}
          isRefreshing={content.isRefreshing || offerings.isRefreshing}
          refresh={refresh}
        />
      );
  }
}

type ShopListProps = Omit<ShopItemContext, 'pan'> & { items: ShopItem[]; isRefreshing: boolean; refresh: () => void };

function ShopList({ items, isRefreshing, refresh, ...context }: ShopListProps) {
  const scrollView = useRef<Animated.ScrollView>(null);
  // Tapping the tab again while the shop is open scrolls to the top; the hook reaches the scroll
  // view through the ref.
  useScrollToTop(scrollView);
  const pan = useSharedValue(0);
  // Runs on the UI thread and writes a shared value, so scrolling can move the banner without
  // rendering the list again.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => pan.set(contentOffset.y));
  const { top } = useSafeAreaInsets();
  const width = useShopWidth();
  const { background } = useColors();
  // A banner runs up under the status bar.
  const startsWithBanner = items[0]?._type === 'heroBanner';
  // The refresh button is positioned absolutely and takes no room of its own, so without a banner
  // the first block has to be pushed down past both the status bar and the button.
  const paddingTop = startsWithBanner ? 0 : top + paddingAndMargin.md + refreshButtonSpace;
  return (
    <ShopScreenWrapper>
      <Animated.ScrollView
        ref={scrollView}
        testID="shopScrollView"
        onScroll={onScroll}
        scrollEventThrottle={1}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        contentContainerStyle={[styles.column, { width, paddingTop }]}
      >
        <RefreshButton
          isRefreshing={isRefreshing}
          onPress={refresh}
          style={[styles.refreshButton, { backgroundColor: background }, startsWithBanner && styles.onBanner]}
        />
        {items.map((item, index) => (
          <FadeIn key={item._key ?? index} delay={150 * index}>
            <SanityShopItemRenderer shopItem={item} pan={pan} {...context} />
          </FadeIn>
        ))}
      </Animated.ScrollView>
    </ShopScreenWrapper>
  );
}

function ShopScreenWrapper({ children }: { children: ReactNode }) {
  const backgroundColor = useDarkMode() ? palette.mainDarkBackground : palette.mainBackground;
  return <View style={[styles.screen, { backgroundColor }]}>{children}</View>;
}

/**
 * The effect runs once per mount, so a block that keeps its key through a refresh stays visible,
 * while a new one fades in. At 150 ms a place, the third block starts after 300 ms. A later change
 * of delay has no effect.
 */
function FadeIn({ delay, children }: { delay: number; children: ReactNode }) {
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withDelay(delay, withTiming(1)));
  }, []);
  const look = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={look}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: { alignSelf: 'center' },
  // Round, on a ground of its own, as it may lie on a picture of any colour.
  refreshButton: { position: 'absolute', zIndex: 1, top: 2, alignSelf: 'center', borderRadius: 22 },
  onBanner: { top: paddingAndMargin.md },
});
