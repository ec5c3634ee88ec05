import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type BellNews, bell, bellNews, clapper } from './bells';
import { Drawing } from './Drawing';

type RingingBellProps = {
  news: BellNews;
  /** From 0 to 0.5 it rings and puts its badge on, from there to 1 it takes the badge off again. */
  progress: SharedValue<number>;
};

type Keyframes = readonly [progress: number[], values: number[]];

const swing: Keyframes = [
  [0, 0.04, 0.1, 0.16, 0.22, 0.28, 0.34, 0.4],
  [0, 16, -14, 11, -8, 5, -2, 0],
];
/** The clapper comes after the bell. */
const clapperSwing: Keyframes = [
  [0, 0.06, 0.13, 0.19, 0.25, 0.31, 0.38, 0.44],
  [0, -12, 12, -9, 7, -4, 2, 0],
];
const badgeSize: Keyframes = [
  [0.08, 0.16, 0.2, 0.5, 0.56, 0.7],
  [0, 1.2, 1, 1, 1.15, 0],
];

function at(progress: number, [steps, values]: Keyframes): number {
  'worklet';
  return interpolate(progress, steps, values, Extrapolation.CLAMP);
}

export function RingingBell({ news, progress }: RingingBellProps) {
  const { filling, badge } = bellNews[news];
  const ringing = useAnimatedStyle(() => ({ transform: [{ rotate: `${at(progress.get(), swing)}deg` }] }));
  const clapping = useAnimatedStyle(() => ({ transform: [{ rotate: `${at(progress.get(), clapperSwing)}deg` }] }));
  const filled = useAnimatedStyle(() => ({ opacity: Math.min(1, at(progress.get(), badgeSize)) }));
  const worn = useAnimatedStyle(() => ({ transform: [{ scale: at(progress.get(), badgeSize) }] }));
  return (
    <View style={styles.picture}>
      <Animated.View style={[styles.layer, styles.bell, ringing]}>
        <Animated.View style={[styles.layer, filled]}>
          <Drawing of={filling} />
        </Animated.View>
        <Animated.View style={[styles.layer, styles.bell, clapping]}>
          <Drawing of={clapper} />
        </Animated.View>
        <View style={styles.layer}>
          <Drawing of={bell} />
        </View>
      </Animated.View>
      <Animated.View style={[styles.layer, styles.badge, worn]}>
        <Drawing of={badge} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 48, height: 48 },
  layer: { position: 'absolute', width: 48, height: 48 },
  bell: { transformOrigin: [24, 12, 0] },
  badge: { transformOrigin: [34, 15, 0] },
});
