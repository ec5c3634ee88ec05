/*
 * Draws the moving illustrations of the SIM screens. A shared progress value runs from 0 to 1, and
 * each picture turns it into its own offset, scale and opacity by a table of keyframes. Pictures
 * that share a progress stay in step with one another. The waiting, downloading and removing
 * scenes loop without end, while the success scene runs through once.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useIsAppInForeground } from '@/shell/appState';
import { Illustration, type IllustrationType } from '@/ui/icons/Illustration';

/**
 * One value for each step: a list must be as long as the steps of its movement.
 */
type Keyframes = readonly number[];

/** Where a picture is at each of the steps, which lie between 0 and 1. */
type Movement = { steps: Keyframes; x?: Keyframes; y?: Keyframes; scale?: Keyframes; opacity?: Keyframes };

type MovingProps = { progress: SharedValue<number>; movement: Movement; type: IllustrationType; size: number };

function Moving({ progress, movement, type, size }: MovingProps) {
  const { steps, x, y, scale, opacity } = movement;
  // Follows the progress on the UI thread, without rendering the component again. The offsets come
  // before the scale in the transform, so a shrunken picture still moves its full distance.
  const style = useAnimatedStyle(() => {
    // A property without keyframes rests at its neutral value. With `falling`, a progress of 0.425
    // is halfway from 0.15 to 0.7, so y is halfway from -84 to 8, which is -38.
    const at = (values: Keyframes | undefined, otherwise: number) =>
      values ? interpolate(progress.get(), steps, values, Extrapolation.CLAMP) : otherwise;
    return {
      opacity: at(opacity, 1),
      transform: [{ translateX: at(x, 0) }, { translateY: at(y, 0) }, { scale: at(scale, 1) }],
    };
  });
  return (
    <Animated.View style={[styles.layer, style]}>
      <Illustration type={type} size={size} />
    </Animated.View>
  );
}

function useLoop(duration: number): SharedValue<number> {
  const progress = useSharedValue(0);
  useEffect(() => {
    // Repeats forever and jumps from 1 back to 0 instead of running backwards. A looped movement
    // must therefore end as it began, or end invisible, or the jump shows. The easing bends the
    // time too: after a quarter of the duration the progress is only 0.125.
    progress.set(withRepeat(withTiming(1, { duration, easing: Easing.inOut(Easing.quad) }), -1));
  }, [progress]);
  return progress;
}

/**
 * The layers are absolute and add nothing to the size, so the height must be given. They start out
 * centred, which makes every offset a distance from the middle, and what leaves the stage is cut
 * off.
 */
const Stage = ({
  width = '100%',
  height,
  children,
}: {
  width?: number | '100%';
  height: number;
  children: ReactNode;
}) => (
  <View aria-hidden style={[styles.stage, { width, height }]}>
    {children}
  </View>
);

const floating: Movement = { steps: [0, 0.5, 1], y: [0, -12, 0] };

/** The eSIM floats up and down while it waits. */
export const EsimSoonReadyAnimation = () => (
  <Stage height={200}>
    <Moving progress={useLoop(2400)} movement={floating} type="Esim" size={130} />
  </Stage>
);

const falling: Movement = {
  steps: [0, 0.15, 0.7, 0.85, 1],
  y: [-84, -84, 8, 8, 8],
  scale: [0.6, 1, 1, 0.4, 0.4],
  opacity: [0, 1, 1, 0, 0],
};
/**
 * The phone dips by 6 just after the eSIM has landed at 0.7, as if it took the weight.
 */
const catching: Movement = { steps: [0, 0.72, 0.82, 0.95, 1], y: [28, 28, 34, 28, 28] };

/** An eSIM drops into the phone, again and again. */
export function DownloadEsimAnimation() {
  const progress = useLoop(2600);
  return (
    <Stage height={240}>
      <Moving progress={progress} movement={catching} type="HappyPhone" size={170} />
      <Moving progress={progress} movement={falling} type="Esim" size={64} />
    </Stage>
  );
}

/**
 * The card fades out at the far right, so its return to the start is not seen as a jump. It is
 * drawn before the phone and so lies behind it.
 */
const leaving: Movement = {
  steps: [0, 0.15, 0.6, 0.85, 1],
  x: [-12, -12, 60, 60, 60],
  opacity: [1, 1, 1, 1, 0],
};
const standing: Movement = { steps: [0, 1], x: [-30, -30] };

/** The old card slides out of the phone. */
export function RemoveSimAnimation() {
  const progress = useLoop(3000);
  return (
    <Stage width={220} height={220}>
      <Moving progress={progress} movement={leaving} type="NewSimCard" size={88} />
      <Moving progress={progress} movement={standing} type="HappyPhone" size={180} />
    </Stage>
  );
}

const jumping: Movement = {
  steps: [0, 0.3, 0.45, 0.6, 0.75, 1],
  y: [60, -24, 0, -10, 0, 0],
  scale: [0, 1.15, 0.95, 1.05, 1, 1],
};
const successMs = 1600;

/** Plays once, and only while the user can see it. */
export function EsimActivationSuccessAnimation() {
  const progress = useSharedValue(0);
  const isInForeground = useIsAppInForeground();
  useEffect(() => {
    if (!isInForeground) return;
    // Goes on from where it stopped, at the same speed: at 0.25 there are 0.75 × 1600 = 1200 ms
    // left. Once it is at 1 the duration is 0, so coming back to the app doesn't replay it. This
    // sum needs the linear easing.
    progress.set(withTiming(1, { duration: (1 - progress.get()) * successMs, easing: Easing.linear }));
    return () => cancelAnimation(progress);
  }, [isInForeground, progress]);
  return (
    <Stage height={200}>
      <Moving progress={progress} movement={jumping} type="Success" size={140} />
    </Stage>
  );
}

const styles = StyleSheet.create({
  stage: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  layer: { position: 'absolute' },
});
