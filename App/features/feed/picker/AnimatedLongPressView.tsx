import type { ReactNode } from 'react';
import { type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { convertHexToRGBA, palette } from '@/ui/base/tokens';
import { spokenState } from '@/ui/controls/AnimatedTapView';
import { TouchArea } from '@/ui/controls/TouchArea';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const TIME_FOR_LONG_PRESS = 370;
const radius = 45;
const circumference = 2 * Math.PI * radius;

type AnimatedLongPressViewProps = Omit<PressableProps, 'children' | 'style' | 'onPressIn' | 'onPressOut'> & {
  children?: ReactNode;
  loading?: boolean;
  animatedStyle?: StyleProp<ViewStyle>;
};

/** While this is held, a ring closes under the finger, to show that a long press leads somewhere. */
export function AnimatedLongPressView({
  children,
  onPress,
  onLongPress,
  disabled,
  loading,
  accessibilityRole = 'button',
  accessibilityState,
  animatedStyle,
  ...rest
}: AnimatedLongPressViewProps) {
  const scale = useSharedValue(1);
  const missing = useSharedValue(circumference);
  const swell = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const ring = useAnimatedProps(() => ({ strokeDashoffset: missing.get() }));

  const grow = () => {
    if (!onPress && !onLongPress) return;
    const duration = TIME_FOR_LONG_PRESS;
    scale.set(withSequence(withTiming(0.97, { duration: 100 }), withTiming(1.1, { duration })));
    missing.set(withTiming(0, { duration, easing: Easing.bezier(0.08, 0.61, 0.31, 0.69) }));
  };
  const withdraw = () => {
    scale.set(withTiming(1, { duration: 100 }));
    missing.set(withTiming(circumference, { duration: TIME_FOR_LONG_PRESS, easing: Easing.linear }));
  };

  return (
    <TouchArea
      {...rest}
      {...spokenState(accessibilityState, disabled, loading)}
      accessibilityRole={accessibilityRole}
      disabled={disabled}
      delayLongPress={TIME_FOR_LONG_PRESS}
      onPress={onPress}
      onLongPress={onLongPress}
      onPressIn={grow}
      onPressOut={withdraw}
    >
      <Animated.View style={[swell, animatedStyle]}>{children}</Animated.View>
      <View style={styles.ring}>
        <Svg aria-hidden width={80} height={80} viewBox="0 0 100 100" fill="none">
          <AnimatedCircle
            animatedProps={ring}
            cx={50}
            cy={50}
            r={radius}
            stroke={convertHexToRGBA(palette.yellow40, 0.4)}
            strokeWidth={5}
            strokeDasharray={circumference}
          />
        </Svg>
      </View>
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
