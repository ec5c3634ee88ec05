import { type ReactElement, type ReactNode, useRef } from 'react';
import {
  type FlatList,
  KeyboardAvoidingView,
  type LayoutChangeEvent,
  RefreshControl,
  StyleSheet,
  View,
} from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { useDarkMode } from '../base/appearance';
import { LargeTitle } from '../base/text';
import { isIos, paddingAndMargin, palette } from '../base/tokens';
import { keyScroll } from './keyScroll';
import { NavBar, NavBarBanner, type NavBarBannerProps } from './NavBar';
import { RefreshButton } from './RefreshButton';
import { SafeAreaTop } from './safeArea';
import { useRefresh } from './useRefresh';

export type ScrollTo = (offset: number) => void;

export type ContentWrapperProps = {
  render?: (scrollTo: ScrollTo) => ReactNode;
  /**
   * Long content below what `render` gives. Only rows near the window are drawn, and each needs a key. While they are
   * loading, give an empty list: without one, the whole page would be drawn anew when they come.
   */
  rows?: readonly ReactElement[];
  navigation?: { goBack: () => void };
  /** Replaces going back; the phone's own back key still goes to the navigator. */
  onBackButtonPress?: () => void;

  firstNavbarTitle?: string;
  /** The first title only names where the bar's arrow leads; the content has a heading of its own. */
  titleInContent?: boolean;
  /** Replaces the first title once the banner's title has scrolled away. */
  secondNavbarTitle?: string;
  onFirstNavbarTitlePress?: () => void;
  firstNavbarAccessibilityHint?: string;
  emoji?: string;
  rightSideRender?: () => ReactNode;
  navbarBackgroundColor?: string;
  navBarTextColor?: string;
  showBottomBorderOfNavBar?: boolean;
  skipNotch?: boolean;
  /** Stands under the navigation bar and does not scroll. */
  stickyPart?: () => ReactNode;

  firstTitle?: string;
  navBarRender?: () => ReactNode;
  navBarPreTitleRender?: () => ReactNode;

  /** Puts the content in a plain view that does not scroll. */
  useRegularView?: boolean;
  testID?: string;
  containerBackgroundColor?: string;
  scrollEnabled?: boolean;
  refresh?: () => unknown;
  /** If not given, the spinner turns until a promise that `refresh` answers with has settled. */
  isRefreshing?: boolean;
} & Pick<NavBarBannerProps, 'secondTitle' | 'firstTitleStyle' | 'secondTitleStyle' | 'gapAboveContent'>;

/** The scaffold of nearly every screen: navigation bar, large title and scrolling content. */
export function ContentWrapper(props: ContentWrapperProps) {
  const { navigation, navbarBackgroundColor, skipNotch, stickyPart } = props;
  const pull = useRefresh(props.refresh);
  const isRefreshing = props.isRefreshing ?? pull.isRefreshing;
  const refresh = props.refresh && pull.refresh;
  const dark = useDarkMode();
  const ground = dark ? palette.mainDarkBackground : palette.mainBackground;
  const barGround = navbarBackgroundColor ?? (dark ? palette.grey10 : palette.grey100);
  const scroll = useBannerScroll();
  const border = useNavbarBorder(scroll, props.showBottomBorderOfNavBar !== false);
  const goBack = () => (props.onBackButtonPress ? props.onBackButtonPress() : navigation?.goBack());

  return (
    <KeyboardAvoidingView behavior={isIos ? 'padding' : 'height'} style={[styles.fill, { backgroundColor: ground }]}>
      <SafeAreaTop style={[{ backgroundColor: barGround }, skipNotch && { paddingTop: 0 }]}>
        <Animated.View
          onAccessibilityEscape={goBack}
          style={[styles.navbarContainer, { backgroundColor: barGround }, border]}
        >
          <NavBar
            title={props.firstNavbarTitle}
            isOnlyTitle={!props.firstTitle && !props.titleInContent}
            subtitle={props.secondNavbarTitle}
            titleHidden={props.secondNavbarTitle ? scroll.titleHidden : undefined}
            emoji={props.emoji}
            refreshButton={
              refresh && <RefreshButton isRefreshing={isRefreshing} onPress={refresh} style={styles.refreshButton} />
            }
            rightSideItem={props.rightSideRender}
            onBackButtonPress={goBack}
            onTitlePress={props.onFirstNavbarTitlePress}
            titleAccessibilityHint={props.firstNavbarAccessibilityHint}
            titleBackgroundColor={navbarBackgroundColor}
            textColor={props.navBarTextColor}
          />
          {stickyPart?.()}
        </Animated.View>
        {props.useRegularView ? (
          <RegularContent {...props} ground={ground} />
        ) : (
          <ScrollingContent {...props} {...{ refresh, isRefreshing, ground, goBack, scroll }} />
        )}
      </SafeAreaTop>
    </KeyboardAvoidingView>
  );
}

type BannerScroll = {
  onScroll: ReturnType<typeof useAnimatedScrollHandler>;
  offset: SharedValue<number>;
  bannerHeight: SharedValue<number>;
  titleEnd: SharedValue<number>;
  titleHidden: SharedValue<boolean>;
};

/**
 * How far the content has been scrolled and whether the banner's title is still to be seen, all without drawing the
 * screen again.
 */
function useBannerScroll(): BannerScroll {
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  const bannerHeight = useSharedValue(0);
  const titleEnd = useSharedValue(0);
  const titleHidden = useDerivedValue(() => offset.get() > titleEnd.get());
  return { onScroll, offset, bannerHeight, titleEnd, titleHidden };
}

/** The line under the bar appears once the whole banner has scrolled away. */
function useNavbarBorder({ offset, bannerHeight }: BannerScroll, shown: boolean) {
  const rgb = useDarkMode() ? '0,0,0' : '245,245,245';
  return useAnimatedStyle(() => ({
    borderBottomWidth: shown ? 1 : 0,
    borderBottomColor: interpolateColor(
      offset.get(),
      [bannerHeight.get(), bannerHeight.get() + 1],
      [`rgba(${rgb},0)`, `rgba(${rgb},1)`],
    ),
  }));
}

type ScrollingContentProps = ContentWrapperProps & { ground: string; goBack: () => void; scroll: BannerScroll };

function ScrollingContent({ ground, goBack, scroll, ...props }: ScrollingContentProps) {
  const { refresh, isRefreshing = false } = props;
  const scrollView = useRef<Animated.ScrollView>(null);
  const list = useRef<FlatList<ReactElement>>(null);
  const scrollTo = (y: number) => {
    scrollView.current?.scrollTo({ x: 0, y, animated: true });
    list.current?.scrollToOffset({ offset: y });
  };
  const onTitleLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    scroll.titleEnd.set(layout.y + 0.8 * layout.height);
  const page = {
    ...keyScroll,
    onScroll: scroll.onScroll,
    testID: props.testID,
    scrollEventThrottle: 16,
    scrollEnabled: props.scrollEnabled ?? true,
    keyboardDismissMode: isIos ? 'on-drag' : 'none',
    keyboardShouldPersistTaps: 'handled',
    refreshControl: refresh && <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />,
    onAccessibilityEscape: goBack,
    contentContainerStyle: { flexGrow: 1, backgroundColor: props.containerBackgroundColor ?? ground },
  } as const;
  const content = (
    <>
      {props.firstTitle ? (
        <NavBarBanner
          {...props}
          render={props.navBarRender}
          preTitleRender={props.navBarPreTitleRender}
          onLayout={({ nativeEvent }) => scroll.bannerHeight.set(nativeEvent.layout.height)}
          onTitleLayout={onTitleLayout}
        />
      ) : (
        <Gap shown={props.gapAboveContent} />
      )}
      <Content render={props.render} scrollTo={scrollTo} />
    </>
  );

  return props.rows ? (
    <Animated.FlatList
      {...page}
      ref={list}
      data={props.rows}
      renderItem={({ item }) => item}
      keyExtractor={({ key }) => String(key)}
      initialNumToRender={25}
      windowSize={5}
      ListHeaderComponent={content}
    />
  ) : (
    <Animated.ScrollView {...page} ref={scrollView}>
      {content}
    </Animated.ScrollView>
  );
}

function RegularContent({ ground, firstTitle, gapAboveContent, render }: ContentWrapperProps & { ground: string }) {
  const surface = useDarkMode() ? palette.grey10 : palette.grey100;
  return (
    <View style={[styles.fill, { backgroundColor: ground }]}>
      {firstTitle ? (
        <View style={[styles.regularBanner, { backgroundColor: surface }]}>
          <LargeTitle>{firstTitle}</LargeTitle>
        </View>
      ) : (
        <Gap shown={gapAboveContent} />
      )}
      <Content render={render} scrollTo={() => {}} />
    </View>
  );
}

const Gap = ({ shown = true }: { shown?: boolean }) => (
  <View style={{ marginBottom: shown ? paddingAndMargin.sm : 0 }} />
);

const Content = ({ render, scrollTo }: { render: ContentWrapperProps['render']; scrollTo: ScrollTo }) =>
  render?.(scrollTo);

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  navbarContainer: { width: '100%', zIndex: 1 },
  /** Lines up its icon with the edge of the content. */
  refreshButton: { marginRight: -12 },
  regularBanner: { width: '100%', paddingHorizontal: lg, paddingBottom: lg, marginBottom: sm },
});
