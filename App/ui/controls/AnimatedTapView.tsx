import type { ReactNode } from 'react';
import type { AccessibilityState, PressableProps, StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { TouchArea } from './TouchArea';

const AnimatedTouchArea = Animated.createAnimatedComponent(TouchArea);

type PressHandlers = { onPressIn: () => void; onPressOut: () => void };

export type AnimatedTapViewProps = Omit<PressableProps, 'children' | 'style' | 'onPressIn' | 'onPressOut'> & {
  children?: ReactNode;
  /** Draws the content itself, so that an inner element can start and end the shrink. */
  renderChildren?: (handlers: PressHandlers) => ReactNode;
  increasedScaling?: boolean;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  animatedStyle?: StyleProp<ViewStyle>;
};

/** The touch area of nearly everything that can be pressed: it shrinks a little under the finger. */
export function AnimatedTapView({
  children,
  renderChildren,
  increasedScaling,
  loading,
  disabled,
  onPress,
  accessibilityRole = 'button',
  accessibilityState,
  style,
  animatedStyle,
  ...rest
}: AnimatedTapViewProps) {
  const progress = useSharedValue(0);
  const smallest = increasedScaling ? 0.87 : 0.97;
  const shrink = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [0, 1], [1, smallest], Extrapolation.CLAMP) }],
  }));
  const handlers: PressHandlers = {
    onPressIn: () => {
      if (onPress) progress.set(withSpring(1));
    },
    onPressOut: () => progress.set(withSpring(0)),
  };

  return (
    <AnimatedTouchArea
      {...rest}
      {...spokenState(accessibilityState, disabled, loading)}
      {...handlers}
      accessibilityRole={accessibilityRole}
      disabled={disabled || undefined}
      onPress={onPress}
      style={[style, shrink, animatedStyle]}
    >
      {renderChildren ? renderChildren(handlers) : children}
    </AnimatedTouchArea>
  );
}

/** The state as `aria-*` properties, which phones and browsers both understand. */
export function spokenState(state: AccessibilityState = {}, disabled?: boolean | null, loading?: boolean) {
  return {
    'aria-disabled': state.disabled ?? disabled ?? undefined,
    'aria-busy': state.busy ?? loading,
    'aria-checked': state.checked,
    'aria-selected': state.selected,
    'aria-expanded': state.expanded,
  };
}
