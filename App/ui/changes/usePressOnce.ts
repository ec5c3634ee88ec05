import { useRef } from 'react';
import { doubleTapMs, tell } from './useChange';

/** For a press that uncovers something else: a quick second one would hit what now stands in the same place. */
export function usePressOnce() {
  const latest = useRef({ isRunning: false, time: Number.NEGATIVE_INFINITY });
  return async (action: () => unknown) => {
    const time = performance.now();
    if (latest.current.isRunning || time - latest.current.time < doubleTapMs) return;
    latest.current = { isRunning: true, time };
    await tell(action);
    latest.current = { isRunning: false, time };
  };
}
