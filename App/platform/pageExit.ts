import { useEffect } from 'react';

type ReasonToStay = 'held' | 'sending' | 'typed';

let reasons = 0;

/** Something would be lost if the app began anew. Only a browser can be told to ask before that. */
export const hasReasonToStay = (): boolean => reasons > 0;

export function useReasonToStay(_reason: ReasonToStay, applies: boolean): void {
  useEffect(() => {
    if (!applies) return;
    reasons++;
    return () => {
      reasons--;
    };
  }, [applies]);
}
