import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStrings } from '@/localization';
import { useColors, useIsScreenReaderEnabled } from '../base/appearance';
import { useScreenHeight } from '../base/screen';
import { paddingAndMargin } from '../base/tokens';
import { doubleTapMs } from '../changes/useChange';
import { Button, ButtonType } from '../controls/Button';
import type { TouchArea } from '../controls/TouchArea';
import { BackButton } from '../screen/BackButton';
import { SafeAreaTop } from '../screen/safeArea';
import { Pager } from './Pager';
import { ProgressDots } from './ProgressDots';
import { type WizardItem, WizardStep, WizardStepView } from './WizardStepView';
import { hasNextButton, type WizardTexts, wizardButtons, wizardPlace } from './wizardRules';

export type WizardCarouselProps = WizardTexts & {
  items: WizardItem[];
  itemWidth: number;
  onSkip?: () => void;
  /** Ends the wizard; called from the last step. */
  onContinue?: () => void;
  fullScreen?: boolean;
  /** Moves on to the second step by itself, soon after the wizard appeared. */
  autoNavigatToNext?: boolean;
};

/** Leads through a few steps, one to a page. */
export function WizardCarousel(props: WizardCarouselProps) {
  const isScreenReaderOn = useIsScreenReaderEnabled();
  // A screen reader cannot swipe, so without a next button nobody would get past the first page.
  if (isScreenReaderOn && !hasNextButton(props)) return <StackedWizard {...props} />;
  return <PagedWizard {...props} isScreenReaderOn={isScreenReaderOn} />;
}

function PagedWizard({ isScreenReaderOn, ...props }: WizardCarouselProps & { isScreenReaderOn: boolean }) {
  const { items, itemWidth, onContinue, onSkip, fullScreen = true, autoNavigatToNext = false } = props;
  const { pager, scrollX, place, goToPage, nearestPage, isMoving } = useWizardPages(
    items.length,
    itemWidth,
    !isScreenReaderOn,
  );
  const { page, isAtLastSlide, isAtRest } = place;
  const step = items[page];
  const buttons = wizardButtons(props, step, isAtLastSlide);

  const goToNext = () => {
    // The second press of a double tap is not meant for the page that is coming.
    if (isMoving()) return;
    const next = nearestPage() + 1;
    if (next < items.length) goToPage(next);
    else onContinue?.();
  };
  useAutoAdvance(autoNavigatToNext && items.length > 1, () => goToPage(1));

  return (
    <WizardFrame fullScreen={fullScreen}>
      {fullScreen && (
        <AnimatedNavigationBar
          page={page}
          isScreenReaderOn={isScreenReaderOn}
          onBack={() => goToPage(Math.max(0, nearestPage() - 1))}
        />
      )}
      <Pager
        ref={pager}
        scrollX={scrollX}
        pageWidth={itemWidth}
        scrollEnabled={!isScreenReaderOn && !(isAtRest && step?.nextDisabled)}
        style={styles.fill}
        pages={items.map((item, index) => (
          <WizardStepView key={index} item={item} isHidden={index !== page && isAtRest} goToNext={goToNext} />
        ))}
      />
      <BottomArea fullScreen={fullScreen}>
        <ProgressDots scrollX={scrollX} width={itemWidth} numberOfDots={items.length} />
        <View style={styles.buttons}>
          {buttons.next && <Button type={ButtonType.Secondary} label={buttons.next} onPress={goToNext} />}
          {buttons.skip && (
            <Button type={ButtonType.Outline} label={buttons.skip} onPress={onSkip} style={{ marginTop: md }} />
          )}
        </View>
      </BottomArea>
    </WizardFrame>
  );
}

const StackedWizard = ({ items, fullScreen = true, skipText, onSkip, onContinue }: WizardCarouselProps) => (
  <WizardFrame fullScreen={fullScreen}>
    <ScrollView style={styles.fill} contentContainerStyle={styles.stack}>
      {items.map((item, index) => (
        <WizardStep
          key={index}
          item={item}
          goToNext={() => {
            if (index === items.length - 1) onContinue?.();
          }}
        />
      ))}
    </ScrollView>
    {skipText ? (
      <BottomArea fullScreen={false}>
        <Button type={ButtonType.Outline} label={skipText} onPress={onSkip} />
      </BottomArea>
    ) : null}
  </WizardFrame>
);

/** Follows the strip without drawing anything at each step: only a change of `place` gets into component state. */
function useWizardPages(pageCount: number, pageWidth: number, animated: boolean) {
  const pager = useRef<Animated.ScrollView>(null);
  const scrollX = useSharedValue(0);
  const [place, setPlace] = useState(() => wizardPlace(0, pageWidth, pageCount));
  useAnimatedReaction(
    () => wizardPlace(scrollX.get(), pageWidth, pageCount),
    (now, before) => {
      const same =
        now.page === before?.page && now.isAtLastSlide === before.isAtLastSlide && now.isAtRest === before.isAtRest;
      if (!same) scheduleOnRN(setPlace, now);
    },
    [pageWidth, pageCount],
  );

  const movedAt = useRef(Number.NEGATIVE_INFINITY);
  const goToPage = (page: number) => {
    movedAt.current = performance.now();
    pager.current?.scrollTo({ x: page * pageWidth, animated });
    // Without an animation there may be no scroll event.
    if (!animated) scrollX.set(page * pageWidth);
  };
  const placeNow = () => wizardPlace(scrollX.get(), pageWidth, pageCount);
  return {
    pager,
    scrollX,
    place,
    goToPage,
    nearestPage: () => placeNow().page,
    /** Whether the strip is still on its way to the page where `goToPage` has sent it. */
    isMoving: () => !placeNow().isAtRest && performance.now() - movedAt.current < doubleTapMs,
  };
}

function useAutoAdvance(wanted: boolean, advance: () => void) {
  useEffect(() => {
    if (!wanted) return;
    const timer = setTimeout(advance, 200);
    return () => clearTimeout(timer);
  }, []);
}

function WizardFrame({ fullScreen, children }: { fullScreen: boolean; children: ReactNode }) {
  const { background } = useColors();
  const Frame = fullScreen ? SafeAreaTop : View;
  return <Frame style={[styles.fill, { backgroundColor: background }]}>{children}</Frame>;
}

function BottomArea({ fullScreen, children }: { fullScreen: boolean; children: ReactNode }) {
  const height = useScreenHeight() * 0.25;
  return <View style={[styles.bottom, fullScreen && { minHeight: height }]}>{children}</View>;
}

type AnimatedNavigationBarProps = { page: number; isScreenReaderOn: boolean; onBack: () => void };

/** The back button fades in on the second step. A screen reader is led to it whenever the step changes. */
function AnimatedNavigationBar({ page, isScreenReaderOn, onBack }: AnimatedNavigationBarProps) {
  const strings = useStrings().Navigation;
  const button = useRef<ComponentRef<typeof TouchArea>>(null);
  const isFirst = page === 0;
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    opacity.set(withSpring(isFirst ? 0 : 1));
  }, [isFirst, opacity]);
  useEffect(() => {
    if (isScreenReaderOn && page > 0 && button.current) {
      AccessibilityInfo.sendAccessibilityEvent(button.current, 'focus');
    }
  }, [isScreenReaderOn, page]);

  return (
    <Animated.View aria-hidden={isFirst} style={[styles.bar, fade]}>
      <BackButton ref={button} strings={strings} showLabel disabled={isFirst} onPress={onBack} />
    </Animated.View>
  );
}

const { sm, md, lg, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  stack: { gap: xl, paddingBottom: xl },
  bar: { flexDirection: 'row', marginLeft: lg, marginTop: lg },
  bottom: { alignItems: 'center', paddingTop: md, paddingBottom: sm },
  buttons: { alignItems: 'center', marginTop: lg },
});
