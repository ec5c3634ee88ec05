import type { GestureResponderEvent } from 'react-native';

type Press = Pick<GestureResponderEvent['nativeEvent'], 'target' | 'timestamp' | 'pageX' | 'pageY'>;

const longestGapMs = 300;
const farthest = 24;

/**
 * Whether a press is the second one of a double tap, and would hit what the first one has uncovered. Such a press is
 * taken away from the screen.
 */
export function createStrayPressCheck() {
  let first: Press | undefined;
  return ({ target, timestamp, pageX, pageY }: Press): boolean => {
    const isSecond =
      first !== undefined &&
      timestamp - first.timestamp < longestGapMs &&
      Math.hypot(pageX - first.pageX, pageY - first.pageY) < farthest;
    if (isSecond && target !== first?.target) return true;
    first = { target, timestamp, pageX, pageY };
    return false;
  };
}

const isStray = createStrayPressCheck();

/** For the view around the whole app. */
export const strayPressHandlers = {
  onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => isStray(nativeEvent),
};
