import { NavigationRouteContext } from '@react-navigation/native';
import type { CancelToken } from 'axios';
import { use, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { isRefusal } from '../foundation/requestErrors';
import type { Tag } from './api/generated/tags';
import { type Change, onGrownOld, watchReads } from './changes';
import { createCancelSource, isCancellation } from './http';
import { onReconnect } from './onReconnect';

const cancelMessage = 'Operation canceled by the user.';

interface Run {
  isRefresh: boolean;
  /** A change has set it off, and not the user. */
  isRenewal: boolean;
  /** Cancelled when a newer run begins and when the component goes away. */
  cancelToken: CancelToken;
}

interface Loaded<Value> {
  /** The newest answer. It stays while later runs fail. */
  answer?: { value: Value };
  /** Of the newest run; absent once a later one has brought an answer. */
  error?: unknown;
  /** How many runs have failed since the newest answer. */
  failures: number;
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
  load: (run: Run, ...args: Args) => Value | Promise<Value>,
  { subject, isManual = false }: Options = {},
) {
  const [busy, setBusy] = useState<'loading' | 'refreshing' | undefined>(isManual ? undefined : 'loading');
  const [held, setHeld] = useState<Loaded<Value> & { subject: unknown }>();
  const screen = use(NavigationRouteContext)?.key;
  const newest = useRef({ load, subject, isManual, screen });
  useLayoutEffect(() => {
    newest.current = { load, subject, isManual, screen };
  });

  const [loader] = useState(() => {
    let started = 0;
    let applied = 0;
    let source: ReturnType<typeof createCancelSource> | undefined;
    let running: Promise<unknown> | undefined;
    let repeat: ((isRenewal: boolean) => Promise<Value>) | undefined;
    let retry: (() => unknown) | undefined;
    let reads: ReadonlySet<Tag> = new Set();
    let startedAt = 0;

    const begin = (args: Args, isQuiet: boolean, isRenewal = false): Promise<Value> => {
      const number = ++started;
      const { load: run, subject: own } = newest.current;
      source?.cancel(cancelMessage);
      source = createCancelSource();
      const { token: cancelToken } = source;
      if (!isQuiet) setBusy(number === 1 ? 'loading' : 'refreshing');

      const settle = (next: (last?: Loaded<Value>) => Loaded<Value>) => {
        if (number > applied) {
          applied = number;
          setHeld((last) => ({ ...next(last?.subject === own ? last : undefined), subject: own }));
        }
      };
      const follow = async () => {
        const watched = watchReads(async () => run({ isRefresh: number > 1, isRenewal, cancelToken }, ...args));
        reads = watched.tags;
        try {
          const value = await watched.result;
          settle(() => ({ answer: { value }, failures: 0 }));
          return value;
        } catch (error) {
          const isWanted = !isQuiet && !(cancelToken.reason && isCancellation(error));
          if (isWanted) settle((last) => ({ answer: last?.answer, error, failures: (last?.failures ?? 0) + 1 }));
          throw error;
        } finally {
          if (number === started) {
            running = undefined;
            setBusy(undefined);
          }
        }
      };
      repeat = (isRenewal) => begin(args, true, isRenewal);
      const outcome = follow();
      running = outcome;
      retry = () =>
        outcome.catch((error) => {
          const isCurrent = repeat && number === started && !newest.current.isManual;
          if (isCurrent && !isRefusal(error)) begin(args, isQuiet, isRenewal).catch(() => {});
        });
      return outcome;
    };

    /** Waits for the newest run, however many replace each other. */
    const settled = async () => {
      while (running) await running.catch(() => {});
    };
    return {
      start: (...args: Args) => {
        startedAt = performance.now();
        return begin(args, false);
      },
      settled,
      stop: () => {
        repeat = undefined;
        source?.cancel(cancelMessage);
      },
      renew: async (old: readonly Tag[], change?: Change) => {
        const { isManual, screen } = newest.current;
        // The screen that has sent it tells what comes of it by how things were before, until it loads anew.
        if (change && screen && change.sentFrom === screen && change.sentAt >= startedAt) return;
        if (isManual || !old.some((tag) => reads.has(tag))) return;
        // What is under way may have been answered before the change.
        await settled();
        await repeat?.(change !== undefined).catch(() => {});
      },
      /** Runs the newest one again if it has failed, or still does, for what may pass. */
      retry: () => retry?.(),
    };
  });

  useEffect(() => {
    const stops = [onGrownOld(loader.renew), onReconnect(loader.retry), loader.stop];
    return () => {
      for (const stop of stops) stop();
    };
  }, [loader]);

  const loaded: Loaded<Value> | undefined = held?.subject === subject ? held : undefined;
  return { loaded, busy, ...loader };
}
