import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStrings } from '@/localization';
import { useColors } from '../base/appearance';
import { inColumn } from '../base/column';
import { paddingAndMargin } from '../base/tokens';
import { ExitButton } from '../controls/Button';
import { TouchArea } from '../controls/TouchArea';
import { IconScale } from '../icons/Icon';
import { useInitialFocus } from '../screen/useInitialFocus';
import { runAfterAnimation, useTimedValue } from './animation';
import { type SheetHeight, type SheetMeasures, SheetState, sheetGeometry } from './geometry';
import { presentationContext, withinModal } from './presentation';
import { dimmedPage } from './SheetLayer';
import { useKeyboardHeight } from './useKeyboardHeight';

export type SheetPanelProps = {
  children?: ReactNode;
  height?: SheetHeight | 'auto';
  minHeight?: SheetHeight;
  maxHeight?: SheetHeight;
  fullScreen?: boolean;
  showCloseButton?: boolean;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  /** The default of both inset switches. */
  noInsets?: boolean;
  noTopInsets?: boolean;
  noBottomInsets?: boolean;
};

type Props = SheetPanelProps & { pose: SheetState; inline: boolean; disableClose?: boolean; requestClose: () => void };

const AnimatedTouchArea = Animated.createAnimatedComponent(TouchArea);

/** What is to be seen of a sheet: the dimmed screen, and the card that slides up over it. */
export function SheetPanel({ pose, inline, disableClose, requestClose, ...rest }: Props) {
  const { showCloseButton, backgroundColor, children, ...look } = rest;
  const { background, backdrop } = useColors();
  const { back_button_label, back_button_hint } = useStrings().BottomSheetNavigation;
  const closing = {
    accessibilityLabel: back_button_label,
    accessibilityHint: back_button_hint,
    disabled: disableClose,
    onPress: requestClose,
  };
  const keyboardHeight = useKeyboardHeight();
  const { onContentLayout, ...moving } = useSheetMotion(look, pose, keyboardHeight);
  const initialFocus = useInitialFocus();

  return (
    <View style={[StyleSheet.absoluteFill, { bottom: keyboardHeight }]} onAccessibilityEscape={requestClose}>
      {inline ? (
        <TouchArea
          {...closing}
          {...dimmedPage}
          accessibilityRole="button"
          style={[StyleSheet.absoluteFill, styles.ring]}
        />
      ) : (
        <>
          <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdrop }, moving.backdrop]} />
          <AnimatedTouchArea
            {...closing}
            {...initialFocus}
            {...dimmedPage}
            accessibilityRole="button"
            style={[styles.tapArea, styles.ring, moving.tapArea]}
          />
        </>
      )}
      <Animated.View style={[styles.card, inColumn, { backgroundColor: backgroundColor ?? background }, moving.card]}>
        <Animated.View style={[look.style, moving.content]} onLayout={onContentLayout}>
          {showCloseButton && <ExitButton {...closing} iconScale={IconScale.Large} style={styles.closeCross} />}
          <presentationContext.Provider value={withinModal}>{children}</presentationContext.Provider>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

function useSheetMotion(look: SheetPanelProps, pose: SheetState, keyboardHeight: number) {
  const { noInsets = false, noTopInsets = noInsets, noBottomInsets = noInsets, fullScreen = false } = look;
  const frameHeight = useSafeAreaFrame().height - keyboardHeight;
  const { top, bottom } = useSafeAreaInsets();
  const { contentHeight, onContentLayout } = useContentHeight(fullScreen);
  const measures: SheetMeasures = {
    frameHeight,
    topInset: noTopInsets ? 0 : top,
    bottomInset: noBottomInsets ? 0 : bottom,
    contentHeight,
    height: look.height ?? 'auto',
    minHeight: look.minHeight ?? '0%',
    maxHeight: look.maxHeight ?? '100%',
    fullScreen,
  };
  const target = sheetGeometry(measures, pose);
  const hidden = sheetGeometry(measures, SheetState.hidden);

  const slide = useTimedValue(target.slide, hidden.slide);
  const backdropOpacity = useTimedValue(target.backdropOpacity, hidden.backdropOpacity);
  const topPadding = useTimedValue(target.topPadding, hidden.topPadding);
  const cornerRadius = useTimedValue(target.cornerRadius);
  const minHeight = useTimedValue(target.minHeight);
  const maxHeight = useTimedValue(target.maxHeight);
  const tapAreaHeight = useTimedValue(target.tapAreaHeight);

  return {
    onContentLayout,
    backdrop: useAnimatedStyle(() => ({ opacity: backdropOpacity.get() })),
    tapArea: useAnimatedStyle(() => ({ height: tapAreaHeight.get() })),
    card: useAnimatedStyle(() => ({
      paddingTop: topPadding.get(),
      borderTopLeftRadius: cornerRadius.get(),
      borderTopRightRadius: cornerRadius.get(),
      transform: [{ translateY: slide.get() }],
    })),
    content: useAnimatedStyle(() => ({ minHeight: minHeight.get(), maxHeight: maxHeight.get() })),
  };
}

/** Follows the height of the content, but not the steps in between while the sheet turns full screen or back. */
function useContentHeight(fullScreen: boolean) {
  const [contentHeight, setContentHeight] = useState(0);
  const [settledFullScreen, setSettledFullScreen] = useState(fullScreen);
  const latestHeight = useRef(0);
  const turning = settledFullScreen !== fullScreen;

  useEffect(() => {
    if (!turning) return setContentHeight(latestHeight.current);
    const timer = runAfterAnimation(() => setSettledFullScreen(fullScreen));
    return () => clearTimeout(timer);
  }, [turning, fullScreen]);

  const onContentLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    latestHeight.current = layout.height;
    if (!turning) setContentHeight(layout.height);
  };
  return { contentHeight, onContentLayout };
}

const styles = StyleSheet.create({
  /** Draws the focus ring inside: around the edge of the window nobody would see it. */
  ring: { outlineOffset: -8 },
  tapArea: { position: 'absolute', top: 0, left: 0, right: 0 },
  card: { position: 'absolute', top: '100%', left: 0, right: 0, height: '100%', overflow: 'hidden' },
  closeCross: { alignSelf: 'flex-end', padding: paddingAndMargin.lg },
});
