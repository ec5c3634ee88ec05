import { useState } from 'react';
import { useNow } from './useNow';

const patienceMs = 10_000;

/**
 * Whether a button, or an address to choose, still waits for what decides about it: a price, a condition, a warning
 * before an order. That lasts ten seconds for each load at most. Afterwards, as after a failure, the caller decides
 * without the data, and carefully.
 */
export function useDecisionWait(isLoading: boolean): boolean {
  const [wait, setWait] = useState(() => ({ isLoading, end: Date.now() + patienceMs }));
  if (wait.isLoading !== isLoading) setWait({ isLoading, end: Date.now() + patienceMs });
  return useNow(wait.end) < wait.end && isLoading;
}
