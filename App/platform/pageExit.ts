import { useContext, useEffect } from 'react';
import { tabInUseContext } from './tabInUse';

type ReasonToStay = 'held' | 'sending' | 'typed';

let reasons = 0;

/** Something would be lost if the app began anew. Only a browser can be told to ask before that. */
export const hasReasonToStay = (): boolean => reasons > 0;

/** What was typed in another tab than the one in use is none. */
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

/** Only browsers fail what is running when a page is left. */
export const pageStays = async (): Promise<void> => {};
