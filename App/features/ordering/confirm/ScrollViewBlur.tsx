import { createElement, useId } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { useColors } from '@/ui/base/appearance';

type ScrollViewBlurProps = { height: number; scrollY: SharedValue<number> };

/** Fades out the lower edge of the content, to show that there is more below. Goes away as the customer scrolls. */
export function ScrollViewBlur({ height, scrollY }: ScrollViewBlurProps) {
  const { background } = useColors();
  const id = useId();
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [0, height / 2], [1, 0], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View aria-hidden style={[styles.blur, { height }, fading]}>
      <Svg aria-hidden width="100%" height={height}>
        {/* Not written as JSX, as the drawing library's types for browsers allow no children in `Defs`. */}
        {createElement(
          Defs,
          null,
          <LinearGradient id={id} x1="0%" y1="0%" x2="0%" y2="100%">
            <Stop offset="0%" stopColor={background} stopOpacity={0} />
            <Stop offset="100%" stopColor={background} stopOpacity={1} />
          </LinearGradient>,
        )}
        <Rect width="100%" height={height} fill={`url(#${id})`} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  blur: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});
