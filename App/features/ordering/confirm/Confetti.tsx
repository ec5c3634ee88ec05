/*
 * Lets 40 coloured pieces fall once, driven by one shared value that runs from 0 to 1 in four
 * seconds. Each piece turns that value into its own way down. Its place, start, drift, turns and
 * size are worked out when the module loads, so redraws don't change them.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useScreenHeight } from '@/ui/base/screen';
import { palette } from '@/ui/base/tokens';

const { yellow40, blue40, green50, red50, beige40 } = palette;
const colors = [yellow40, blue40, green50, red50, beige40];

/** A number from 0 to 1 for each piece: spread evenly, yet without a pattern that the eye would find. */
const scatter = (index: number, step: number) => (index * step) % 1;
/**
 * Piece 1, for example, gets left 61.8 %, start 0.754 × 0.4 ≈ 0.30, drift 0.069 × 120 ≈ 8 and
 * about 3.5 turns.
 */
const pieces = Array.from({ length: 40 }, (_, index) => ({
  left: scatter(index, 0.618) * 100,
  start: scatter(index, 0.754) * 0.4,
  drift: (scatter(index, 0.569) - 0.5) * 120,
  turns: 1 + scatter(index, 0.819) * 3,
  size: 7 + scatter(index, 0.445) * 6,
  color: colors[index % colors.length],
}));
type Piece = (typeof pieces)[number];

/** Falls once over the view that it is drawn in. With reduced motion it is gone at once. */
export function Confetti() {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(1, { duration: 4000, easing: Easing.linear }));
  }, [progress]);
  return (
    <View aria-hidden style={styles.layer}>
      {pieces.map((piece, index) => (
        <FallingPiece key={index} {...piece} progress={progress} />
      ))}
    </View>
  );
}

function FallingPiece({ left, start, drift, turns, size, color, progress }: Piece & { progress: SharedValue<number> }) {
  const height = useScreenHeight();
  const falling = useAnimatedStyle(() => {
    // A fall takes 0.6 of the whole time, and as `start` stays below 0.4, the last piece still
    // arrives before the end. With a start of 0.2, `way` is 0 until 0.2, 0.5 at 0.5 and 1 from
    // 0.8.
    const way = interpolate(progress.get(), [start, start + 0.6], [0, 1], Extrapolation.CLAMP);
    return {
      transform: [
        { translateX: drift * way },
        { translateY: (height + 2 * size) * way },
        { rotate: `${turns * way * 360}deg` },
        { rotateX: `${turns * way * 540}deg` },
      ],
    };
  });
  // Waits 2 × `size` above the layer, more than its height of 1.6 × `size`, so it is out of sight
  // until it falls.
  return (
    <Animated.View
      style={[
        styles.piece,
        { left: `${left}%`, top: -2 * size, width: size, height: size * 1.6, backgroundColor: color },
        falling,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', borderRadius: 2 },
});
