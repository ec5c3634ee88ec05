import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigationRef } from '@/foundation/navigation';
import { useReasonToStay } from '@/platform/pageExit';

/** Called with the navigation that was stopped. */
export type OnHeld = (action: NavigationAction) => unknown;

let waitingAction: NavigationAction | undefined;

/** Whether a link or message waits for the screen to let the customer go, and opens then. */
export const isLeadingAway = (): boolean => waitingAction !== undefined;

/** Keeps a navigation to another screen until the customer may leave. One that only leads back is dropped. */
export function openLater({ type, payload, target }: NavigationAction): void {
  // A copy, without the library's marks of the screens that have been asked already: these may have a new reason to
  // hold the customer by then.
  if (type === 'NAVIGATE') waitingAction = { type, payload, target };
}

function openAwaited(): void {
  const action = waitingAction;
  waitingAction = undefined;
  if (action) navigationRef.dispatch(action);
}

/**
 * Keeps the customer on the screen against every way back: the phone's back key or swipe, the browser's button, and
 * navigation by code, which has to end `isHeld` first. A link or message that comes meanwhile opens afterwards.
 */
export function useHeldScreen(isHeld: boolean, onHeld: OnHeld = openLater): void {
  usePreventRemove(isHeld, ({ data }) => void onHeld(data.action));
  useReasonToStay('held', isHeld);
  useEffect(() => (isHeld ? openAwaited : undefined), [isHeld]);
}
