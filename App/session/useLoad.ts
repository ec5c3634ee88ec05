import { NavigationRouteContext } from '@react-navigation/native';
import type { CancelToken } from 'axios';
import { use, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { Tag } from './api/generated/tags';
import { type Change, onGrownOld, watchReads } from './changes';
import { createCancelSource, isCancellation } from './http';
import { useRetryOnReconnect } from './useRetryOnReconnect';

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
  /** When the run that has failed began, in epoch milliseconds. */
  startedAt?: number;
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
    let repeat: ((isQuiet: boolean, isRenewal?: boolean) => Promise<Value>) | undefined;
    let reads: ReadonlySet<Tag> = new Set();
    let startedAt = 0;

    const begin = (args: Args, isQuiet: boolean, isRenewal = false): Promise<Value> => {
      const number = ++started;
      const begunAt = Date.now();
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
          const fail = (last?: Loaded<Value>) => ({
            ...last,
            error,
            startedAt: begunAt,
            failures: (last?.failures ?? 0) + 1,
          });
          if (isWanted) settle(fail);
          throw error;
        } finally {
          if (number === started) {
            running = undefined;
            setBusy(undefined);
          }
        }
      };
      repeat = (isQuiet, isRenewal) => begin(args, isQuiet, isRenewal);
      const outcome = follow();
      running = outcome;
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
        await repeat?.(true, change !== undefined).catch(() => {});
      },
      retry: () => repeat?.(false).catch(() => {}),
    };
  });

  useEffect(() => {
    const forget = onGrownOld(loader.renew);
    return () => {
      forget();
      loader.stop();
    };
  }, [loader]);

  const loaded: Loaded<Value> | undefined = held?.subject === subject ? held : undefined;
  const failed = isManual || busy ? undefined : loaded;
  useRetryOnReconnect(loader.retry, failed?.error, failed?.startedAt);
  return { loaded, busy, ...loader };
}
