import { useRef } from 'react';
import { doubleTapMs, runSafely } from './useChange';

/** For a press that changes what stands under the finger: the second press of a double tap would hit that. */
export function usePressOnce() {
  const latest = useRef({ isRunning: false, time: Number.NEGATIVE_INFINITY });
  return async (action: () => unknown, pauseMs = doubleTapMs) => {
    const time = performance.now();
    if (latest.current.isRunning || time - latest.current.time < pauseMs) return;
    latest.current = { isRunning: true, time };
    await runSafely(action);
    latest.current = { isRunning: false, time };
  };
}
