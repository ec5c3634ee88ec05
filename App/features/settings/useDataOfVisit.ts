import { useIsFocused } from '@react-navigation/native';
import { type DependencyList, useState } from 'react';
import { usePromise } from '../../session/requestHooks';

/** Grows each time the user comes back to the screen. */
function useVisits(): number {
  const isFocused = useIsFocused();
  const [seen, setSeen] = useState({ isFocused, visits: 0 });
  if (seen.isFocused !== isFocused) setSeen({ isFocused, visits: seen.visits + (isFocused ? 1 : 0) });
  return seen.visits;
}

/**
 * Loads what a screen shows, and again on the way back from screens that may have changed it or when a dependency
 * changes. What was loaded before stays until the answer has come, and if it fails.
 */
export function useDataOfVisit<Value>(load: () => Promise<Value>, dependencies: DependencyList = []) {
  const { state, error, isLoading } = usePromise(load, [useVisits(), ...dependencies]);
  const [last, setLast] = useState(state);
  if (state && state !== last) setLast(state);
  return { data: state ?? last, error, isLoading };
}
