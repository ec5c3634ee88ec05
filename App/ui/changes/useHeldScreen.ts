import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigationRef } from '@/foundation/navigation';
import { useReasonToStay } from '@/platform/pageExit';

/** Told of what would have led away. */
export type OnHeld = (action: NavigationAction) => unknown;

let awaited: NavigationAction | undefined;

/** Whether a link or message opens as soon as the screen lets go. */
export const isLeadingAway = (): boolean => awaited !== undefined;

/** For what leads to another screen; all that only leads back is dropped. */
export function openLater({ type, payload, target }: NavigationAction): void {
  // Without the rest: it would pass all who have been asked by now, and they may have a new reason.
  if (type === 'NAVIGATE') awaited = { type, payload, target };
}

function openAwaited(): void {
  const action = awaited;
  awaited = undefined;
  if (action) navigationRef.dispatch(action);
}

/**
 * Keeps the user on the screen, whichever way back is taken: the phone's back key or swipe, the browser's button, and
 * navigation by code. Whoever leaves by code lets go first. A link or message that comes meanwhile opens afterwards.
 */
export function useHeldScreen(isHeld: boolean, onHeld: OnHeld = openLater): void {
  usePreventRemove(isHeld, ({ data }) => void onHeld(data.action));
  useReasonToStay('held', isHeld);
  useEffect(() => (isHeld ? openAwaited : undefined), [isHeld]);
}
