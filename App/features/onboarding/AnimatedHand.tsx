import { useEffect } from 'react';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Drawing } from '@/artwork/Drawing';
import { wavingHand } from '@/artwork/greetings';
import { useIsSmallHeightScreen } from '@/ui/base/screen';
import { TouchArea } from '@/ui/controls/TouchArea';

const wave = { duration: 1700 };

function waveAgain(progress: SharedValue<number>): void {
  progress.set(0);
  progress.set(withTiming(1, wave));
}

/** Waves when it has been there for a moment, and again when it is touched. */
export function AnimatedHand() {
  const scale = useIsSmallHeightScreen() ? 0.6 : 1;
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withDelay(700, withTiming(1, wave)));
  }, [progress]);

  const waving = useAnimatedStyle(() => {
    const angle = interpolate(progress.get(), [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 1], [0, 14, -8, 14, -4, 6, 0, 0]);
    // About the wrist instead of the middle.
    const [x, y] = [-5 * scale, 20 * scale];
    return {
      transform: [
        { translateX: x },
        { translateY: y },
        { rotate: `${angle}deg` },
        { translateX: -x },
        { translateY: -y },
      ],
    };
  });
  // Only a game: screen readers and keys pass it by.
  return (
    <TouchArea accessible={false} focusable={false} aria-hidden onPress={() => waveAgain(progress)}>
      <Animated.View style={waving}>
        <Drawing of={wavingHand} scale={scale} />
      </Animated.View>
    </TouchArea>
  );
}
