/*
 * Draws the bar above a screen and the large title that belongs to the scrolling content. The bar
 * lays two titles over each other in one box, and the shared value `titleHidden` decides which of
 * them is seen. The owner of the screen changes that value, and the handover follows it through
 * animated styles, without another render of the bar. The first title is either plain text or a
 * button, depending on `onTitlePress`; both draw their text with the same component.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useStrings } from '@/localization';
import { useColors, useDarkMode } from '../base/appearance';
import { EmojiView } from '../base/EmojiView';
import { useIsSmallScreen } from '../base/screen';
import { Body, FontType, LargeTitle } from '../base/text';
import { FontWeight, isAndroid, isIos, paddingAndMargin, palette } from '../base/tokens';
import { AnimatedTapView } from '../controls/AnimatedTapView';
import { Icon } from '../icons/Icon';
import { AutoFocusableBackButton } from './BackButton';

/**
 * Covers most of the way at once and then slows down: after an eighth of the time, seven eighths
 * of the way are done.
 */
const settle = Easing.bezier(0, 1, 0, 1);

/** The first title slides up and out while the second one rises from below, and back. */
function useTitleHandover(hidden: SharedValue<boolean> | undefined) {
  // The resting state is that of a visible first title: the second one waits 40 points lower and
  // fully transparent.
  const firstOpacity = useSharedValue(1);
  const firstShift = useSharedValue(0);
  const secondOpacity = useSharedValue(0);
  const secondShift = useSharedValue(40);

  // Without a shared value this watches a constant `false`, so the first title stays where it is.
  useAnimatedReaction(
    () => hidden?.get() ?? false,
    (hide, before) => {
      // On the first run `before` is null and counts as false. A bar that starts with its title
      // shown therefore doesn't animate, while one that starts with it hidden runs the handover at
      // once.
      if (hide === (before ?? false)) return;
      // The first title fades out in 150 ms, a little faster than the second fades in, so the two
      // overlap less. On the way back both take 200 ms.
      firstOpacity.set(withTiming(hide ? 0 : 1, { duration: hide ? 150 : 200, easing: settle }));
      secondOpacity.set(withTiming(hide ? 1 : 0, { duration: 200, easing: settle }));
      const leave = { duration: 200, easing: Easing.linear };
      const arrive = { duration: 700, easing: settle };
      // The title that leaves moves evenly for 200 ms, and the one that arrives glides for 700 ms.
      // When hiding, the first goes from 0 to -40 while the second comes from 40 to 0, with only 5
      // points left after about 88 ms. Showing it again swaps the two timings.
      firstShift.set(withTiming(hide ? -40 : 0, hide ? leave : arrive));
      secondShift.set(withTiming(hide ? 0 : 40, hide ? arrive : leave));
    },
  );

  const first = useAnimatedStyle(() => ({
    opacity: firstOpacity.get(),
    transform: [{ translateY: firstShift.get() }],
  }));
  const second = useAnimatedStyle(() => ({
    opacity: secondOpacity.get(),
    transform: [{ translateY: secondShift.get() }],
  }));
  return { first, second };
}

type NavBarProps = {
  title?: string;
  /** No other title stands below the bar. */
  isOnlyTitle?: boolean;
  /** The title that takes over while `titleHidden` holds. */
  subtitle?: string;
  /**
   * While this is true the first title is away even if there is no `subtitle` to take its place.
   */
  titleHidden?: SharedValue<boolean>;
  emoji?: string;
  refreshButton?: ReactNode;
  /**
   * Takes the place of the emoji, which is then not drawn.
   */
  rightSideItem?: () => ReactNode;
  onBackButtonPress?: () => void;
  /**
   * Turns the first title into a button. The wrapper then stops being one accessible element, as
   * it would otherwise hide the button from screen readers.
   */
  onTitlePress?: () => void;
  titleAccessibilityHint?: string;
  /**
   * Wins over the ground that follows from dark mode.
   */
  titleBackgroundColor?: string;
  textColor?: string;
};

export function NavBar({
  title,
  isOnlyTitle,
  subtitle,
  titleHidden,
  emoji,
  refreshButton,
  rightSideItem,
  onBackButtonPress,
  onTitlePress,
  titleAccessibilityHint,
  titleBackgroundColor,
  textColor,
}: NavBarProps) {
  // In dark mode the bar has no ground of its own, so what lies behind it shows through.
  const ground = useDarkMode() ? palette.transparent : palette.grey100;
  const { first, second } = useTitleHandover(titleHidden);
  return (
    <View style={[styles.bar, { backgroundColor: titleBackgroundColor ?? ground }]}>
      <AutoFocusableBackButton color={textColor} onPress={onBackButtonPress} style={styles.backButton} />
      <View style={styles.titles}>
        <Animated.View accessible={!onTitlePress} style={[styles.title, first]}>
          {onTitlePress ? (
            <TitlePill title={title} hint={titleAccessibilityHint} color={textColor} onPress={onTitlePress} />
          ) : (
            <NavBarTitle title={title} color={textColor} isOnlyTitle={isOnlyTitle} />
          )}
        </Animated.View>
        {/* Lets touches through to the first title, which lies beneath and can be pressed. */}
        {subtitle ? (
          <Animated.View accessible style={[styles.title, styles.secondTitle, second]}>
            <NavBarTitle title={subtitle} color={textColor} />
          </Animated.View>
        ) : null}
      </View>
      {refreshButton}
      {rightSideItem ? rightSideItem() : <EmojiView content={emoji} style={styles.emoji} />}
    </View>
  );
}

/**
 * In browsers the bar's title can be the heading of the screen, unless it is a phone number or only says where the back
 * button leads.
 */
const namesScreen = (title = '', back: string) => !isIos && !isAndroid && title !== back && /\p{L}/u.test(title);

type NavBarTitleProps = { title?: string; color?: string; isOnlyTitle?: boolean };

/**
 * Becomes a heading only when the caller passes `isOnlyTitle`, which the second title and the pill
 * don't do. A title such as "12 34" has no letter and stays plain text, as does a missing title,
 * which counts as an empty string.
 */
function NavBarTitle({ title, color, isOnlyTitle }: NavBarTitleProps) {
  // Needed for the comparison in `namesScreen`: a title equal to this label only tells where the
  // back button leads.
  const { back_button_label } = useStrings().Navigation;
  const isHeading = isOnlyTitle && namesScreen(title, back_button_label);
  return (
    <Body
      {...(isHeading && { accessibilityRole: 'header', 'aria-level': 1 })}
      numberOfLines={1}
      fontType={FontType.Brand}
      style={[styles.titleText, color ? { color } : undefined]}
    >
      {title}
    </Body>
  );
}

type TitlePillProps = { title?: string; hint?: string; color?: string; onPress: () => void };

/**
 * The label is set on the pressable area, so a screen reader reads title and hint as one button. A
 * long title is cut to one line and shrinks, which keeps the chevron within the pill.
 */
function TitlePill({ title, hint, color, onPress }: TitlePillProps) {
  const ground = useDarkMode() ? palette.grey25 : palette.grey70;
  return (
    <AnimatedTapView accessibilityLabel={title} accessibilityHint={hint} onPress={onPress} style={styles.pillArea}>
      <View style={[styles.pill, { backgroundColor: ground }]}>
        <NavBarTitle title={title} color={color} />
        <View style={styles.chevron}>
          <Icon type="Arrow" rotation={90} color={color} />
        </View>
      </View>
    </AnimatedTapView>
  );
}

export type NavBarBannerProps = {
  firstTitle?: string;
  secondTitle?: string;
  firstTitleStyle?: StyleProp<TextStyle>;
  secondTitleStyle?: StyleProp<TextStyle>;
  /**
   * Reports the size of the whole banner, while `onTitleLayout` reports that of the first title
   * alone.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
  onTitleLayout?: (event: LayoutChangeEvent) => void;
  render?: () => ReactNode;
  /**
   * Drawn above the first title; `render` comes below both titles.
   */
  preTitleRender?: () => ReactNode;
  /**
   * Only an explicit `false` removes the margin below the banner; leaving it out keeps the margin.
   */
  gapAboveContent?: boolean;
};

/** The large title at the top of the scrolling content. */
export function NavBarBanner({
  firstTitle,
  secondTitle,
  firstTitleStyle,
  secondTitleStyle,
  onLayout,
  onTitleLayout,
  render,
  preTitleRender,
  gapAboveContent,
}: NavBarBannerProps) {
  const { surface } = useColors();
  // Long Norwegian words must fit on a line of their own.
  const fontSize = useIsSmallScreen() ? 30 : 36;
  return (
    <View
      testID="navBarBanner"
      onLayout={onLayout}
      style={[styles.banner, { backgroundColor: surface }, gapAboveContent === false && { marginBottom: 0 }]}
    >
      {preTitleRender?.()}
      <LargeTitle onLayout={onTitleLayout} style={[{ fontSize }, firstTitleStyle]}>
        {firstTitle}
      </LargeTitle>
      {secondTitle ? (
        <Body accessibilityRole="header" style={[styles.bannerSubtitle, secondTitleStyle]}>
          {secondTitle}
        </Body>
      ) : null}
      {render?.()}
    </View>
  );
}

const { sm, md, lg } = paddingAndMargin;

/**
 * Both titles are positioned absolutely, so they give `titles` no size: its width comes from
 * `flex` and its height from the bar. Shifted by 40, the middle of a title lies at 34 + 40 = 74,
 * below the bar's 68 points, and `overflow` cuts off what sticks out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    height: 68,
    paddingLeft: 12,
    paddingRight: lg,
    overflow: 'hidden',
  },
  backButton: { height: 68, justifyContent: 'center' },
  titles: { flex: 1, height: '100%', marginRight: md },
  title: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, justifyContent: 'center' },
  secondTitle: { pointerEvents: 'none' },
  titleText: { fontWeight: FontWeight.ExtraBold, fontSize: 16, letterSpacing: 0.45, flexShrink: 1 },
  pillArea: { alignSelf: 'flex-start', maxWidth: '100%', marginLeft: -4 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 11,
    paddingRight: 6,
    paddingVertical: 3,
    borderRadius: 8,
  },
  chevron: { top: 2, marginLeft: sm },
  emoji: { fontSize: 32, marginLeft: md, marginRight: sm },
  banner: { width: '100%', paddingHorizontal: lg, paddingBottom: lg, marginBottom: sm },
  bannerSubtitle: { marginTop: 12, fontWeight: FontWeight.Bold, fontSize: 18, letterSpacing: 1 },
});
