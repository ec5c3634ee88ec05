import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { onRenewTags } from './changes';
import { onReconnect } from './onReconnect';
import { createRuns, type Outcome, type Wanted } from './runs';

interface Loaded<Value> extends Outcome<Value> {
  /** How many runs have failed since the newest answer, which stays meanwhile. */
  failures: number;
}

/** The answer of an older run may come last, and is dropped then. */
function addOutcome<Value>(last: Loaded<Value> | undefined, outcome: Outcome<Value>): Loaded<Value> {
  if (last && last.number > outcome.number) return last;
  if (outcome.answer) return { ...outcome, failures: 0 };
  const earlier = last?.subject === outcome.subject ? last : undefined;
  return { ...outcome, answer: earlier?.answer, failures: (earlier?.failures ?? 0) + 1 };
}

interface Options {
  /** What is loaded, such as the id of a subscription. An answer for another one is not handed out. */
  subject?: unknown;
  /** Only `start` loads it: neither a change nor a connection that is back does. */
  isManual?: boolean;
}

/**
 * What all hooks rest on that load something for one component. They call `start`; it is repeated by itself when a
 * change has made the answer old, and after a failure when a lost connection is back.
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
    const stops = [onRenewTags(renew), onReconnect(retryFailed), stop];
    return () => {
      for (const end of stops) end();
    };
  }, []);
  return { loaded: loaded?.subject === subject ? loaded : undefined, busy, start, settled, stop };
}
