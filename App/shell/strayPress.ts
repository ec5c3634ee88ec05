import type { GestureResponderEvent } from 'react-native';

type Press = Pick<GestureResponderEvent['nativeEvent'], 'target' | 'timestamp' | 'pageX' | 'pageY'>;

const longestGapMs = 300;
const farthest = 24;

/**
 * Finds the second press of a double tap that would hit what the first one has uncovered. A press counts where it ends:
 * quick flicks through a list all begin in the same place.
 */
export function createStrayPressCheck() {
  let last: Press | undefined;
  let isStray = false;
  return {
    isStrayStart({ target, timestamp, pageX, pageY }: Press): boolean {
      isStray =
        last !== undefined &&
        target !== last.target &&
        timestamp - last.timestamp < longestGapMs &&
        Math.hypot(pageX - last.pageX, pageY - last.pageY) < farthest;
      return isStray;
    },
    noteEnd({ target, timestamp, pageX, pageY }: Press): void {
      // A third press so soon is no better than the second.
      last = { target: isStray && last ? last.target : target, timestamp, pageX, pageY };
    },
  };
}

const check = createStrayPressCheck();

/** For the view around the whole app, which takes such a press away from the screen. */
export const strayPressHandlers = {
  onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => check.isStrayStart(nativeEvent),
  onTouchEnd: ({ nativeEvent }: GestureResponderEvent) => check.noteEnd(nativeEvent),
};
