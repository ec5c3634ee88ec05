import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Drawing, type DrawingData, type Shape } from './Drawing';

type AnimatedTickProps = {
  /** What the box shows at rest; playing leads to the opposite. */
  isChecked: boolean;
  isPlaying: boolean;
  size: number;
  speed?: number;
  loop?: boolean;
  /** Called when it has played to its end, never while it loops. */
  onEnd?: () => void;
};

/** A box that gains or loses its tick. Once played, it waits in its last frame until `isChecked` follows. */
export const AnimatedTick = (props: AnimatedTickProps) => <Movement key={String(props.isChecked)} {...props} />;

type Keyframes = readonly [frames: number[], values: number[]];
type MovementData = { length: number; hole: Keyframes; drawn: Keyframes; tickSize: Keyframes };

const framesPerSecond = 30;
const ticking: MovementData = {
  length: 22,
  hole: [
    [2, 7],
    [1, 0],
  ],
  drawn: [
    [7, 11],
    [0, 1],
  ],
  tickSize: [
    [5, 11, 14, 18],
    [0.5, 1.1, 0.92, 1],
  ],
};
const clearing: MovementData = {
  length: 17,
  hole: [
    [4, 13],
    [0, 1],
  ],
  drawn: [
    [0, 7],
    [1, 0],
  ],
  tickSize: [
    [0, 5],
    [1, 0.59],
  ],
};

function at(frame: number, [frames, values]: Keyframes): number {
  'worklet';
  return interpolate(frame, frames, values, Extrapolation.CLAMP);
}

function Movement({ isChecked, isPlaying, size, speed = 1, loop = false, onEnd }: AnimatedTickProps) {
  const movement = isChecked ? clearing : ticking;
  const frame = useSharedValue(0);

  useEffect(() => {
    if (!isPlaying) return frame.set(0);
    const { length } = movement;
    const tellEnd = (finished?: boolean) => {
      'worklet';
      if (finished && !loop && onEnd) scheduleOnRN(onEnd);
    };
    const play = withTiming(
      length,
      { duration: (length / framesPerSecond / speed) * 1000, easing: Easing.linear },
      tellEnd,
    );
    frame.set(loop ? withRepeat(play, -1) : play);
    // A new `onEnd` must not start it again.
  }, [isPlaying, loop, speed, frame]);

  const filling = useAnimatedStyle(() => ({ opacity: interpolate(at(frame.get(), movement.hole), [0.8, 1], [1, 0]) }));
  const hole = useAnimatedStyle(() => ({ transform: [{ scale: at(frame.get(), movement.hole) }] }));
  // The window slides over the tick and uncovers it from left to right. The tick slides the other way within it, and so
  // stands still.
  const windowStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: (at(frame.get(), movement.drawn) - 1) * size }],
  }));
  const tick = useAnimatedStyle(() => ({
    transform: [
      { translateX: (1 - at(frame.get(), movement.drawn)) * size },
      { scale: at(frame.get(), movement.tickSize) },
    ],
  }));
  return (
    <View style={{ width: size, height: size }}>
      <Drawing of={emptyBox} size={size} />
      <Animated.View style={[styles.layer, filling]}>
        <Drawing of={fullBox} size={size} />
        <Animated.View style={[styles.layer, hole]}>
          <Drawing of={inside} size={size} />
        </Animated.View>
      </Animated.View>
      <Animated.View style={[styles.layer, styles.window, windowStyle]}>
        <Animated.View style={tick}>
          <Drawing of={tickSign} size={size} />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const layer = (...shapes: readonly Shape[]): DrawingData => ({
  box: [0, 0, 24, 24],
  size: { w: 24, h: 24, by: 'size' },
  shapes,
});
const ground = ['grey100', 'grey10'] as const;
const emptyBox = layer({ rect: [1, 1, 22, 22, 2], fill: ground, stroke: ['grey30', '#DEDEDE'], width: 2 });
const fullBox = layer({ rect: [0, 0, 24, 24, 3], fill: ['grey0', '#DEDEDE'] });
const inside = layer({ rect: [2, 2, 20, 20, 1], fill: ground });
const tickSign = layer({
  d: 'M6 12.5 10.2 16.7 18 8.3',
  stroke: ['grey100', '#191711'],
  width: 2.4,
  cap: 'round',
  join: 'round',
});

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0 },
  window: { overflow: 'hidden' },
});
