import { useEffect } from 'react';

const reasons = { held: 0, sending: 0, typed: 0 };
const ask = (event: Event) => event.preventDefault();

function askWhile(isNeeded: boolean): void {
  // Only for so long: a page that listens for this may not be kept for a step back to it.
  if (isNeeded) window.addEventListener('beforeunload', ask);
  else window.removeEventListener('beforeunload', ask);
}

const askWhileNeeded = () => askWhile(reasons.held > 0 && reasons.sending > 0);

/**
 * The browser asks before the page is closed or loaded anew while both reasons apply: a change is being sent, and the
 * user is not to leave the screen.
 */
export function useReasonToStay(reason: keyof typeof reasons, applies: boolean): void {
  useEffect(() => {
    if (!applies) return;
    const count = (by: number) => {
      reasons[reason] += by;
      askWhileNeeded();
    };
    count(1);
    return () => count(-1);
  }, [reason, applies]);
}

/** For where the app itself leads away. */
export const leaveUnasked = () => askWhile(false);

/** Settles only when the page stays after all, as when the user stops the browser on its way. */
export function leaveBy(go: () => void): Promise<void> {
  return new Promise((resolve) => {
    if (window.navigation) window.navigation.addEventListener('navigateerror', () => resolve(), { once: true });
    // Older browsers don't tell.
    else setTimeout(resolve, 15_000);
    go();
  });
}

/** Loads the page anew. The browser asks first where something would be lost. */
export async function reload(): Promise<void> {
  askWhile(Object.values(reasons).some((count) => count > 0));
  await leaveBy(() => window.location.reload());
  askWhileNeeded();
}

/**
 * Awaited before a failure ends what the next start would have to take up. Browsers fail what is running when a page is
 * left, some of them seconds before it goes.
 */
export const pageStays = (): Promise<void> => new Promise((resolve) => setTimeout(resolve, 3000));
