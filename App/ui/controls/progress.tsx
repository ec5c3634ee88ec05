import { createElement, type ReactElement, useEffect, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type EasingFunction,
  type EasingFunctionFactory,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Polygon, Rect, Stop } from 'react-native-svg';
import { useColors, useDarkMode } from '../base/appearance';
import { palette } from '../base/tokens';

export enum Direction {
  Left = 'Left',
  Top = 'Top',
  Right = 'Right',
  Bottom = 'Bottom',
}

/** The depth of a triangle, whichever way it points. */
export const triangleHeight = 4;

type TriangleShape = { width: number; height: number; points: string };

const triangles: Record<Direction, (height: number) => TriangleShape> = {
  Left: (height) => ({ width: triangleHeight, height, points: `4,0 4,${height} 0,${height / 2}` }),
  Right: (height) => ({ width: triangleHeight, height, points: `0,0 4,${height / 2} 0,${height}` }),
  Top: () => ({ width: 12, height: triangleHeight, points: '0,4 6,0 12,4' }),
  Bottom: () => ({ width: 12, height: triangleHeight, points: '0,0 12,0 6,4' }),
};

type SmallTriangleProps = { color?: string; direction?: Direction; height?: number };

export function SmallTriangle({ color = palette.grey0, direction = Direction.Left, height = 12 }: SmallTriangleProps) {
  const { points, ...size } = triangles[direction](height);
  return (
    <Svg aria-hidden {...size} style={[styles.triangle]}>
      <Polygon points={points} fill={color} stroke={color} />
    </Svg>
  );
}

/** What is no number, such as a share of nothing, counts as 0. */
const clampPercent = (value: number) => Math.min(100, Math.max(0, value || 0));

/** Colours by [pale][dark]. */
const fills = [
  [palette.yellow40, palette.yellow50],
  [palette.grey40, palette.grey40],
] as const;
const tracks = [
  [palette.yellow70, palette.grey25],
  [palette.grey60, palette.grey25],
] as const;

type HorizontalProgressBarProps = {
  /** Percent. */
  to: number;
  /** Where a new bar starts; full, so that it shrinks to its value. */
  animateFrom?: number;
  duration?: number;
  easing?: EasingFunction | EasingFunctionFactory;
  height?: number;
  removeTriangle?: boolean;
  /** Cuts the bar at 80 %. */
  withSeparator?: boolean;
  /** Lets the last fifth fade into the ground. */
  fadeOut?: boolean;
  pale?: boolean;
};

export function HorizontalProgressBar({
  to,
  animateFrom = 100,
  duration = 1200,
  easing = Easing.bezier(0.5, 0, 0, 1),
  height = 12,
  removeTriangle,
  withSeparator,
  fadeOut,
  pale,
}: HorizontalProgressBarProps) {
  const mode = useDarkMode() ? 1 : 0;
  const track = tracks[pale ? 1 : 0][mode];
  const fill = to > 0 ? fills[pale ? 1 : 0][mode] : palette.transparent;
  const target = clampPercent(to);
  const percent = useSharedValue(clampPercent(animateFrom));
  const full = useSharedValue(100);

  // Depends on the target alone: any other change would start the animation again, and the bar would fall behind
  // others.
  useEffect(() => {
    // A slow bar shows how much time is left, so it also moves for those who have turned animations off.
    const reduceMotion = duration > 10_000 ? ReduceMotion.Never : ReduceMotion.System;
    percent.set(withTiming(target, { duration, easing, reduceMotion }));
  }, [target, percent]);

  return (
    <View style={{ height }}>
      <Bar percent={full} color={track} height={height} flat={removeTriangle} />
      <Bar percent={percent} color={fill} height={height} flat={removeTriangle} />
      {withSeparator && <ProgressBarSeparator />}
      {fadeOut && (
        <View style={styles.fade}>
          <ProgressBarGradient startColor={track} />
        </View>
      )}
    </View>
  );
}

type BarProps = { percent: SharedValue<number>; color: string; height: number; flat?: boolean };

function Bar({ percent, color, height, flat }: BarProps) {
  const width = useAnimatedStyle(() => ({ width: `${percent.get()}%` }));
  return (
    <Animated.View style={[styles.bar, { height }, width]}>
      {!flat && <SmallTriangle color={color} direction={Direction.Left} height={height} />}
      <View style={{ flex: 1, backgroundColor: color }} />
      {!flat && <SmallTriangle color={color} direction={Direction.Right} height={height} />}
    </Animated.View>
  );
}

function ProgressBarSeparator() {
  const { surface } = useColors();
  return (
    <View style={styles.separator}>
      <Svg aria-hidden width={10} height={12}>
        <Polygon points="10,0 0,0 4,6 0,12 10,12 6,6" fill={surface} />
      </Svg>
    </View>
  );
}

/** The browser types of the drawing library know no content of `Defs` in JSX. */
export const defs = (content: ReactElement) => createElement(Defs, null, content);

function ProgressBarGradient({ startColor }: { startColor: string }) {
  const { surface } = useColors();
  const id = useId();
  return (
    <Svg aria-hidden width="100%" height={12}>
      {defs(
        <LinearGradient id={id} x1="0%" y1="0%" x2="100%" y2="0%">
          <Stop offset="0%" stopColor={startColor} stopOpacity={0} />
          <Stop offset="100%" stopColor={surface} stopOpacity={1} />
        </LinearGradient>,
      )}
      <Rect width="100%" height={12} fill={`url(#${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  triangle: { flexShrink: 0 },
  bar: { position: 'absolute', left: 0, top: 0, flexDirection: 'row' },
  separator: { position: 'absolute', left: '80%', marginLeft: -5 },
  fade: { position: 'absolute', right: 0, width: '20%', marginRight: -2 },
});
