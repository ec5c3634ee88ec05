import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useColors } from '@/ui/base/appearance';

type BubbleData = {
  diameter: number;
  top: number;
  right: number;
  showDelay: number;
  hiding: {
    scaleTime: number;
    offsetTime: number;
    x: number;
    y: number;
    easing: readonly [number, number, number, number];
  };
};

const late = [0.41, -0.15, 0.98, -0.03] as const;

/** From the bell down to the card. */
const bubbles: readonly BubbleData[] = [
  {
    diameter: 8,
    top: 45,
    right: 19,
    showDelay: 186,
    hiding: { scaleTime: 50, offsetTime: 50, x: -12, y: 24, easing: [0.6, -0.28, 0.735, 0.045] },
  },
  {
    diameter: 16,
    top: 62,
    right: 18,
    showDelay: 124,
    hiding: { scaleTime: 85, offsetTime: 75, x: -24, y: 48, easing: late },
  },
  {
    diameter: 24,
    top: 85,
    right: 23,
    showDelay: 62,
    hiding: { scaleTime: 150, offsetTime: 100, x: -36, y: 72, easing: late },
  },
  {
    diameter: 37,
    top: 113,
    right: 36,
    showDelay: 0,
    hiding: { scaleTime: 150, offsetTime: 100, x: -55.5, y: 111, easing: late },
  },
];

/** The bubbles that tie the open card to the bell. */
export const BubbleTreeAnimation = ({ isVisible }: { isVisible: boolean }) =>
  bubbles.map((bubble) => <Bubble key={bubble.diameter} of={bubble} isVisible={isVisible} />);

const hiddenScale = 0.01;

function Bubble({
  of: { diameter, top, right, showDelay, hiding },
  isVisible,
}: {
  of: BubbleData;
  isVisible: boolean;
}) {
  const { surface } = useColors();
  const scale = useSharedValue(hiddenScale);
  const x = useSharedValue(hiding.x);
  const y = useSharedValue(hiding.y);

  useEffect(() => {
    if (isVisible) {
      scale.set(withDelay(showDelay, withSpring(1)));
      x.set(withSpring(0));
      y.set(withSpring(0));
      return;
    }
    const easing = Easing.bezier(...hiding.easing);
    scale.set(withTiming(hiddenScale, { duration: hiding.scaleTime, easing }));
    x.set(withTiming(hiding.x, { duration: hiding.offsetTime, easing }));
    y.set(withTiming(hiding.y, { duration: hiding.offsetTime, easing }));
  }, [isVisible, scale, x, y]);

  const movement = useAnimatedStyle(() => ({
    transform: [{ scale: scale.get() }, { translateX: x.get() }, { translateY: y.get() }],
  }));
  const circle = {
    top,
    right,
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    backgroundColor: surface,
  };
  return <Animated.View style={[styles.bubble, circle, movement]} />;
}

const styles = StyleSheet.create({ bubble: { position: 'absolute', pointerEvents: 'none' } });
