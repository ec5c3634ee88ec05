import { useEffect, useRef } from 'react';

/** Begins a run and answers how to ask later whether it still counts: not after a newer one, nor once the user has left. */
export function useNewestRun(): () => () => boolean {
  const newest = useRef(0);
  useEffect(
    () => () => {
      newest.current += 1;
    },
    [],
  );
  return () => {
    newest.current += 1;
    const own = newest.current;
    return () => newest.current === own;
  };
}
