import { useState } from 'react';
import { useNow } from './useNow';

const patienceMs = 10_000;

/**
 * Whether a button, or an address to choose, still waits for what decides about it: a price, a condition, a warning before
 * an order. Each loading has its own time; when that is up, or it has failed, the careful answer counts.
 */
export function useDecisionWait(isLoading: boolean): boolean {
  const [wait, setWait] = useState(() => ({ isLoading, end: Date.now() + patienceMs }));
  if (wait.isLoading !== isLoading) setWait({ isLoading, end: Date.now() + patienceMs });
  return useNow(wait.end) < wait.end && isLoading;
}
