import { useEffect } from 'react';

const reasons = { held: 0, sending: 0, typed: 0 };
const ask = (event: Event) => event.preventDefault();

function askWhile(isNeeded: boolean): void {
  // Listens only while it is needed: browsers may not keep such a page for the Back button, and would load it anew.
  if (isNeeded) window.addEventListener('beforeunload', ask);
  else window.removeEventListener('beforeunload', ask);
}

const askWhileNeeded = () => askWhile(reasons.held > 0 && reasons.sending > 0);

/** The browser asks before the page is left while a change is being sent and the customer is not to leave its screen. */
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

/** Call it where the app itself leaves the page, so that the browser doesn't ask. */
export const leaveUnasked = () => askWhile(false);

/** Leaves the page. Settles only if that fails, for example because the customer stops the browser. */
export function leaveBy(go: () => void): Promise<void> {
  return new Promise((resolve) => {
    if (window.navigation) window.navigation.addEventListener('navigateerror', () => resolve(), { once: true });
    // Older browsers don't tell that leaving has failed.
    else setTimeout(resolve, 15_000);
    go();
  });
}

/** Loads the page anew. The browser asks first if typed text or a change that is being sent would be lost. */
export async function reload(): Promise<void> {
  askWhile(Object.values(reasons).some((count) => count > 0));
  await leaveBy(() => window.location.reload());
  askWhileNeeded();
}

/**
 * Await it before a failure counts as final: when the customer leaves the page, browsers fail the running requests,
 * some of them seconds before the page has gone. Then this never resolves, and the next start takes the matter up.
 */
export const untilFailureCounts = (): Promise<void> => new Promise((resolve) => setTimeout(resolve, 3000));
