import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useReasonToStay } from '../platform/pageExit';

/** Told of what would have led away. */
export type OnHeld = (action: NavigationAction) => unknown;

/**
 * Keeps the user on the screen, whichever way back is taken: the phone's back key or swipe, the browser's button, and
 * navigation by code. Whoever leaves by code lets go first.
 */
export function useHeldScreen(isHeld: boolean, onHeld?: OnHeld): void {
  usePreventRemove(isHeld, ({ data }) => void onHeld?.(data.action));
  useReasonToStay('held', isHeld);
}
