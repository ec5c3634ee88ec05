import { type NavigationAction, usePreventRemove } from '@react-navigation/native';

/** Told of what would have led away. */
export type OnHeld = (action: NavigationAction) => unknown;

/**
 * Keeps the user on the screen, whichever way back is taken: the phone's back key or swipe, the browser's button, and
 * navigation by code. Whoever leaves by code lets go first.
 */
export const useHeldScreen = (isHeld: boolean, onHeld?: OnHeld) =>
  usePreventRemove(isHeld, ({ data }) => void onHeld?.(data.action));
