import { useContext, useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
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

const isAway = (state: AppStateStatus) => state === 'background' || state === 'inactive';

/** Nobody reads in the background how something has ended, and the phone may end the app there. */
export const pageStays = (): Promise<void> =>
  new Promise((resolve) => {
    if (!isAway(AppState.currentState)) return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (isAway(state)) return;
      subscription.remove();
      resolve();
    });
  });
