import { useContext, useEffect } from 'react';
import { tabInUseContext } from './tabInUse';

type ReasonToStay = 'held' | 'sending' | 'typed';

let reasons = 0;

/** Whether a restart of the app would now lose something, such as a typed text or a change that is being sent. */
export const hasReasonToStay = (): boolean => reasons > 0;

/**
 * Keeps the app from starting anew while this applies. Text typed in a tab that the customer has left since doesn't
 * count.
 */
export function useReasonToStay(reason: ReasonToStay, applies: boolean): void {
  const isInUse = useContext(tabInUseContext);
  const counts = applies && (isInUse || reason !== 'typed');
  useEffect(() => {
    if (!counts) return;
    reasons++;
    return () => {
      reasons--;
    };
  }, [counts]);
}

/** Await it before a failure counts as told: in the background nobody reads it, and the phone may end the app there. */
export { untilInFront as untilFailureCounts } from './untilInFront';
