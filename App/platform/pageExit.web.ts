import { useEffect } from 'react';

const reasons = { held: 0, sending: 0, typed: 0 };
const ask = (event: Event) => event.preventDefault();

/**
 * The browser asks before the page is closed or loaded anew while both reasons apply: a change is being sent, and the
 * user is not to leave the screen.
 */
export function useReasonToStay(reason: keyof typeof reasons, applies: boolean): void {
  useEffect(() => {
    if (!applies) return;
    const count = (by: number) => {
      reasons[reason] += by;
      // Only for so long: a page that listens for this may not be kept for a step back to it.
      if (reasons.held && reasons.sending) window.addEventListener('beforeunload', ask);
      else window.removeEventListener('beforeunload', ask);
    };
    count(1);
    return () => count(-1);
  }, [reason, applies]);
}

/** For where the app itself leads away. */
export const leaveUnasked = () => window.removeEventListener('beforeunload', ask);
