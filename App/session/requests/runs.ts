import type { Canceler, CancelToken } from 'axios';
import { isRefusal } from '@/foundation/requestErrors';
import type { Tag } from '../contract/tags';
import { createCancelSource, isCancellation } from '../http/http';
import { type Change, watchReads } from './changes';

const cancelMessage = 'Operation canceled by the user.';

export interface Run {
  isRefresh: boolean;
  /** A change has set it off, and not the user. */
  isRenewal: boolean;
  /** Cancelled when a newer run begins and when the component goes away. */
  cancelToken: CancelToken;
}

/** What a component wants, as it was last drawn. */
export interface Wanted<Value, Args extends unknown[]> {
  load: (run: Run, ...args: Args) => Value | Promise<Value>;
  subject: unknown;
  isManual: boolean;
  /** The key of the screen that it is on. */
  screen: string | undefined;
}

export interface Outcome<Value> {
  /** Of its run. */
  number: number;
  subject: unknown;
  answer?: { value: Value };
  error?: unknown;
}

/** What it takes to run once more. */
interface Order<Args> extends Pick<Run, 'isRenewal'> {
  args: Args;
  /** When the component asked for it. */
  askedAt: number;
  /** Nothing of it shows but its answer. */
  isQuiet: boolean;
}

interface Begun<Value, Args> extends Order<Args>, Run {
  number: number;
  cancel: Canceler;
  /** What it has asked the operator for. */
  reads: ReadonlySet<Tag>;
  result: Promise<Value>;
}

/** The runs that load for one component. Each takes the place of the one before. */
export function createRuns<Value, Args extends unknown[]>(
  wanted: { readonly current: Wanted<Value, Args> },
  showBusy: (busy?: 'loading' | 'refreshing') => void,
  showOutcome: (outcome: Outcome<Value>) => void,
) {
  let newest: Begun<Value, Args> | undefined;

  const begin = (order: Order<Args>): Promise<Value> => {
    const { load, subject } = wanted.current;
    const number = (newest?.number ?? 0) + 1;
    const { token: cancelToken, cancel } = createCancelSource();
    const run = { isRefresh: number > 1, isRenewal: order.isRenewal, cancelToken };
    newest?.cancel(cancelMessage);
    if (!order.isQuiet) showBusy(run.isRefresh ? 'refreshing' : 'loading');
    const { result, tags } = watchReads(async () => load(run, ...order.args));
    newest = { ...order, ...run, number, cancel, reads: tags, result };

    const end = (outcome?: Pick<Outcome<Value>, 'answer' | 'error'>) => {
      if (outcome) showOutcome({ ...outcome, number, subject });
      if (newest?.number === number) showBusy(undefined);
    };
    result.then(
      (value) => end({ answer: { value } }),
      (error) => {
        const wasCancelled = cancelToken.reason && isCancellation(error);
        end(order.isQuiet || wasCancelled ? undefined : { error });
      },
    );
    return result;
  };

  /** Waits for the newest run, however many replace each other. */
  const settled = async () => {
    for (let awaited: typeof newest; awaited !== newest; ) {
      awaited = newest;
      await awaited?.result.catch(() => {});
    }
  };

  return {
    /** For the component or the user. */
    start: (...args: Args) => begin({ args, askedAt: performance.now(), isQuiet: false, isRenewal: false }),
    settled,
    /** Nothing runs by itself any more until the next start. */
    stop: () => newest?.cancel(cancelMessage),

    /** For what has grown old: without a sign of it until the new answer is there. */
    renew: async (old: readonly Tag[], change?: Change) => {
      const { isManual, screen } = wanted.current;
      if (isManual || !newest || !old.some((tag) => newest?.reads.has(tag))) return;
      // The screen that has sent it tells what comes of it by how things were before, until it loads anew.
      if (change && screen && change.sentFrom === screen && change.sentAt >= newest.askedAt) return;
      // What is under way may have been answered before the change.
      await settled();
      if (newest.cancelToken.reason) return;
      await begin({ ...newest, isQuiet: true, isRenewal: change !== undefined }).catch(() => {});
    },

    /** Once more if the newest one has failed, or still does, for what may pass. */
    retryFailed: () => {
      const run = newest;
      run?.result.catch((error) => {
        const isWanted = !run.cancelToken.reason && !wanted.current.isManual;
        if (isWanted && !isRefusal(error)) begin(run).catch(() => {});
      });
    },
  };
}
