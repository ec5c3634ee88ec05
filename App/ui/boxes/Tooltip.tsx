/*
 * Shows a bubble with a pointer, which fades in, waits and fades out after mounting. One shared
 * value, running from 0 to 1 and back, drives both opacity and scale on the UI thread. The bubble
 * does not unmount itself: `onHide` tells the owner when the animation has ended.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Polygon } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { useScreenWidth } from '../base/screen';
import { Body } from '../base/text';
import { paddingAndMargin, palette } from '../base/tokens';
import { TouchArea } from '../controls/TouchArea';
import { useSpoken } from '../controls/useSpoken';

type TooltipProps = {
  text: string;
  /** Distances from the edges of the parent. */
  position: Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>;
  /** How far the pointer stands from the right edge. */
  pointerMarginOffsetRight?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** Called when it has shown for two seconds and is gone. */
  onHide?: () => void;
};

const shortly = { duration: 200, easing: Easing.inOut(Easing.quad) };

/** A bubble that tells why something did not happen, and leaves by itself. */
export function Tooltip({
  text,
  position,
  pointerMarginOffsetRight = 0,
  containerStyle,
  onPress,
  onHide,
}: TooltipProps) {
  useSpoken(text);
  // Leaves 36 points of the screen free, so on a screen 390 wide the box is at most 354 wide.
  const maxWidth = useScreenWidth() - 36;
  const progress = useSharedValue(0);
  useEffect(() => {
    // Runs on the UI thread, so `onHide` has to be scheduled back to the JavaScript thread. An
    // animation that is cancelled reports `finished` as false, and then `onHide` is not called.
    const tellEnd = (finished?: boolean) => {
      'worklet';
      if (finished && onHide) scheduleOnRN(onHide);
    };
    // It grows for 200 ms, stays for 2000 and shrinks for 200, so the end comes after about 2400
    // ms. `ReduceMotion.Never` keeps this timing when the system asks for less motion; otherwise
    // the sequence would be skipped and the text could not be read.
    progress.set(
      withSequence(ReduceMotion.Never, withTiming(1, shortly), withDelay(2000, withTiming(0, shortly, tellEnd))),
    );
    // Without `onHide`: a new function would start the animation again.
  }, [progress]);
  // With reduced motion the bubble keeps its full size and only fades.
  const isStill = useReducedMotion();
  const growing = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: isStill ? 1 : progress.get() }],
  }));

  return (
    <TouchArea
      accessibilityRole="alert"
      accessibilityLabel={text}
      onPress={() => onPress?.()}
      style={[styles.place, position]}
    >
      <Animated.View style={[styles.content, containerStyle, growing]}>
        <View style={[styles.box, { maxWidth }]}>
          <Body style={styles.text}>{text}</Body>
        </View>
        <Svg aria-hidden width={16} height={8} style={[{ marginRight: pointerMarginOffsetRight }]}>
          <Polygon points="0,0 16,0 8,8" fill={palette.yellow70} />
        </Svg>
      </Animated.View>
    </TouchArea>
  );
}

/**
 * The origin at the bottom right makes the bubble grow out of the corner where its pointer stands.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 1000 },
  content: { alignItems: 'flex-end', transformOrigin: 'bottom right' },
  box: {
    paddingHorizontal: paddingAndMargin.md,
    paddingVertical: 12,
    borderRadius: 4,
    backgroundColor: palette.yellow70,
  },
  text: { color: palette.grey05, fontSize: 14, lineHeight: 20, fontStyle: 'italic' },
});
