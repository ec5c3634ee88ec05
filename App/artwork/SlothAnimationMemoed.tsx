import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Drawing } from './Drawing';
import { slothBody, slothClosedEyes, slothHead, slothOpenEyes, slothSnore } from './slothParts';

/** A sloth that nods off over its branch, again and again. */
export function SlothAnimationMemoed() {
  const time = useSharedValue(0);
  useEffect(() => {
    time.set(withRepeat(withTiming(1, { duration: 6000, easing: Easing.linear }), -1));
  }, [time]);

  const nodding = useAnimatedStyle(() => ({
    transform: [
      { rotate: `${interpolate(time.get(), [0, 0.2, 0.4, 0.8, 0.86, 0.92, 1], [0, 0, -9, -9, 3, 0, 0])}deg` },
    ],
  }));
  const awake = useAnimatedStyle(() => ({
    opacity: interpolate(time.get(), [0, 0.26, 0.28, 0.8, 0.82, 1], [1, 1, 0, 0, 1, 1]),
  }));
  const asleep = useAnimatedStyle(() => ({
    opacity: interpolate(time.get(), [0, 0.26, 0.28, 0.8, 0.82, 1], [0, 0, 1, 1, 0, 0]),
  }));
  const snoring = useAnimatedStyle(() => ({
    opacity: interpolate(time.get(), [0, 0.4, 0.48, 0.7, 0.78, 1], [0, 0, 1, 1, 0, 0]),
    transform: [{ translateY: interpolate(time.get(), [0, 0.4, 0.78, 1], [8, 8, -2, -2]) }],
  }));
  return (
    <View style={styles.picture} aria-hidden>
      <Drawing of={slothBody} />
      <Animated.View style={[styles.layer, snoring]}>
        <Drawing of={slothSnore} />
      </Animated.View>
      <Animated.View style={[styles.layer, styles.head, nodding]}>
        <Drawing of={slothHead} />
        <Animated.View style={[styles.layer, awake]}>
          <Drawing of={slothOpenEyes} />
        </Animated.View>
        <Animated.View style={[styles.layer, asleep]}>
          <Drawing of={slothClosedEyes} />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 147, height: 122, marginBottom: -12 },
  layer: { position: 'absolute', top: 0, left: 0 },
  head: { transformOrigin: [50, 48, 0] },
});
