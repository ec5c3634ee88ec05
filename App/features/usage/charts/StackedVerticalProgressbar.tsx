/*
 * Turns shares of a height into a column of bars, clipped by a box of that height. Shares of 0 are
 * dropped, the others stand on the lower edge of the box, and the column slides up into view from
 * below it. The stripes lie outside the moving layer, so they stay still while the bar rises
 * behind them.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { useColors } from '@/ui/base/appearance';
import { triangleHeight } from '@/ui/controls/progress';
import type { ProgressSegment } from './usageModel';
import { barWidth, VerticalProgressBar } from './VerticalProgressBar';

type StackedVerticalProgressbarProps = {
  /** From the top of the stack down. */
  sortedProgressItems: readonly ProgressSegment[];
  height?: number;
  /** Cuts stripes into a stack that is still growing. */
  showMask?: boolean;
};

/** Segments on top of each other, which rise from the base line when they first show. */
export function StackedVerticalProgressbar({
  sortedProgressItems,
  height = 300,
  showMask,
}: StackedVerticalProgressbarProps) {
  const { surface } = useColors();
  const rising = useRise(height);
  // Without this, the minimum height below would give a share of 0 a visible tip. Colours serve as
  // keys, so no two segments may have the same one.
  const segments = sortedProgressItems.filter(({ progressPct }) => progressPct > 0);
  const stackHeight = Math.ceil(height * segments.reduce((sum, { progressPct }) => sum + progressPct, 0));
  return (
    <View style={[styles.box, { height }]}>
      <Animated.View style={rising}>
        {segments.map(({ progressPct, color }, index) => {
          // A lower segment moves up by its point and grows by as much, so the sum holds: 0.3 and
          // 0.2 of 200 still take 60 + 40 = 100.
          const overlap = index > 0 ? triangleHeight : 0;
          return (
            <View key={color} style={{ marginTop: -overlap }}>
              <VerticalProgressBar
                selected
                progress={1}
                backgroundColor={color}
                hasBottomArrow={false}
                progressBarHeight={Math.max(height * progressPct + overlap, triangleHeight)}
              />
            </View>
          );
        })}
      </Animated.View>
      {showMask && segments.length > 0 && (
        <View style={[styles.mask, { height: stackHeight + triangleHeight }]}>
          <CurrentMask fill={surface} />
        </View>
      )}
    </View>
  );
}

/**
 * Starts a full height down, where the box hides it. The effect depends on the shared value alone,
 * so a new height doesn't start the rise again.
 */
function useRise(distance: number) {
  const offset = useSharedValue(distance);
  useEffect(() => {
    offset.set(withDelay(250, withTiming(0, { duration: 600, easing: Easing.bezier(0.5, 0, 0, 1) })));
  }, [offset]);
  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}

const stripes = Array.from({ length: 72 }, (_, index) => {
  // The first stripe falls from -6 at the right edge to 6 at the left. toFixed returns text, hence
  // the Number before 14.13 is added.
  const y = (index * 4.2 - 6).toFixed(1);
  return `M13 ${y}v2.13L0 ${(Number(y) + 14.13).toFixed(2)}v-2.13Z`;
}).join('');

const CurrentMask = ({ fill }: { fill: string }) => (
  <Svg aria-hidden width={13} height={309} viewBox="0 0 13 309" style={[{ flexShrink: 0 }]}>
    <Path d={stripes} fill={fill} />
  </Svg>
);

const styles = StyleSheet.create({
  box: { width: barWidth, justifyContent: 'flex-end', overflow: 'hidden' },
  mask: { position: 'absolute', left: 0, bottom: 0, width: barWidth, overflow: 'hidden' },
});
