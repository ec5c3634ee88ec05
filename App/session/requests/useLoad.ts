import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { onGrownOld } from './changes';
import { onReconnect } from './onReconnect';
import { createRuns, type Outcome, type Wanted } from './runs';

interface Loaded<Value> extends Outcome<Value> {
  /** How many runs have failed since the newest answer, which stays meanwhile. */
  failures: number;
}

/** The newest outcome wins. */
function addOutcome<Value>(last: Loaded<Value> | undefined, outcome: Outcome<Value>): Loaded<Value> {
  if (last && last.number > outcome.number) return last;
  if (outcome.answer) return { ...outcome, failures: 0 };
  const earlier = last?.subject === outcome.subject ? last : undefined;
  return { ...outcome, answer: earlier?.answer, failures: (earlier?.failures ?? 0) + 1 };
}

interface Options {
  /** What is loaded. What came for another subject is not handed out. */
  subject?: unknown;
  /** Begins only when it is told to, and isn't repeated on its own either. */
  isManual?: boolean;
}

/**
 * The core of everything that loads for one component: the newest outcome wins, and what a change has made old is
 * loaded again without a sign of it until the new answer is there.
 */
export function useLoad<Value, Args extends unknown[] = []>(
  load: Wanted<Value, Args>['load'],
  { subject, isManual = false }: Options = {},
) {
  const [busy, showBusy] = useState<'loading' | 'refreshing' | undefined>(isManual ? undefined : 'loading');
  const [loaded, showOutcome] = useReducer(addOutcome<Value>, undefined);
  const screen = use(NavigationRouteContext)?.key;
  const wanted = useRef({ load, subject, isManual, screen });
  useLayoutEffect(() => {
    wanted.current = { load, subject, isManual, screen };
  });

  const [{ start, settled, stop, renew, retryFailed }] = useState(() => createRuns(wanted, showBusy, showOutcome));
  useEffect(() => {
    const stops = [onGrownOld(renew), onReconnect(retryFailed), stop];
    return () => {
      for (const end of stops) end();
    };
  }, []);
  return { loaded: loaded?.subject === subject ? loaded : undefined, busy, start, settled, stop };
}
