import type { GestureResponderEvent } from 'react-native';

type Press = Pick<GestureResponderEvent['nativeEvent'], 'target' | 'timestamp' | 'pageX' | 'pageY'>;

const longestGapMs = 300;
const farthest = 24;

/**
 * When a press changes what lies under the finger, the second press of a double tap would hit the new element. This
 * finds such a press. The first one counts where it ends: quick flicks through a list all begin in the same place.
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
      // Keeps the first target, so that a third press on the new element is stray as well.
      last = { target: isStray && last ? last.target : target, timestamp, pageX, pageY };
    },
  };
}

const check = createStrayPressCheck();

/** For the view around the whole app, which keeps stray presses from the screen. */
export const strayPressHandlers = {
  onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => check.isStrayStart(nativeEvent),
  onTouchEnd: ({ nativeEvent }: GestureResponderEvent) => check.noteEnd(nativeEvent),
};
