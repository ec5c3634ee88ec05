import { useEffect } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

export const TIMING = { duration: 400, easing: Easing.bezier(0.5, 0, 0, 1) };

export const runAfterAnimation = (step: () => void) => setTimeout(step, TIMING.duration);

/** A value on its way to its target, outside component state. */
export function useTimedValue(target: number, start = target) {
  const value = useSharedValue(start);
  useEffect(() => {
    value.set(withTiming(target, TIMING));
  }, [target, value]);
  return value;
}
