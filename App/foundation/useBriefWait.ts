import { useState } from 'react';
import { useNow } from './useNow';

const patienceMs = 5000;

/** Whether to go on waiting for what a page can do without: it may come late, or never. */
export function useBriefWait(isLoading: boolean): boolean {
  const [end] = useState(() => Date.now() + patienceMs);
  return useNow(end) < end && isLoading;
}
