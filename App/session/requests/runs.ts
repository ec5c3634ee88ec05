import type { Canceler, CancelToken } from 'axios';
import { isRefusal } from '@/foundation/requestErrors';
import type { Tag } from '../contract/tags';
import { createCancelSource, isCancellation } from '../http/http';
import { type Change, watchReads } from './changes';

const cancelMessage = 'Operation canceled by the user.';

export interface Run {
  isRefresh: boolean;
  /** Started because of a change, and not by the component or the customer. */
  isRenewal: boolean;
  /** Cancelled when a newer run begins and when the component goes away. */
  cancelToken: CancelToken;
}

/** What the component asked for when it was last drawn. */
export interface Wanted<Value, Args extends unknown[]> {
  load: (run: Run, ...args: Args) => Value | Promise<Value>;
  subject: unknown;
  isManual: boolean;
  /** The route key of the screen that the component is on. */
  screen: string | undefined;
}

export interface Outcome<Value> {
  /** Which run it comes from, counted from 1. */
  number: number;
  subject: unknown;
  answer?: { value: Value };
  error?: unknown;
}

/** What has to be known to start the same run again. */
interface RunOptions<Args> extends Pick<Run, 'isRenewal'> {
  args: Args;
  /** When the component or the customer started it. A run that repeats it by itself keeps this time. */
  askedAt: number;
  /** Shows neither a loader nor a failure, but only the new answer. */
  isQuiet: boolean;
}

interface StartedRun<Value, Args> extends RunOptions<Args>, Run {
  number: number;
  cancel: Canceler;
  /** The tags of what it has read. */
  reads: ReadonlySet<Tag>;
  result: Promise<Value>;
}

/** Everything that is loaded for one component. A new run cancels the one before. */
export function createRuns<Value, Args extends unknown[]>(
  wanted: { readonly current: Wanted<Value, Args> },
  showBusy: (busy?: 'loading' | 'refreshing') => void,
  showOutcome: (outcome: Outcome<Value>) => void,
) {
  let newest: StartedRun<Value, Args> | undefined;

  const begin = (options: RunOptions<Args>): Promise<Value> => {
    const { load, subject } = wanted.current;
    const number = (newest?.number ?? 0) + 1;
    const { token: cancelToken, cancel } = createCancelSource();
    const run = { isRefresh: number > 1, isRenewal: options.isRenewal, cancelToken };
    newest?.cancel(cancelMessage);
    if (!options.isQuiet) showBusy(run.isRefresh ? 'refreshing' : 'loading');
    const { result, tags } = watchReads(async () => load(run, ...options.args));
    newest = { ...options, ...run, number, cancel, reads: tags, result };

    const end = (outcome?: Pick<Outcome<Value>, 'answer' | 'error'>) => {
      if (outcome) showOutcome({ ...outcome, number, subject });
      if (newest?.number === number) showBusy(undefined);
    };
    result.then(
      (value) => end({ answer: { value } }),
      (error) => {
        const wasCancelled = cancelToken.reason && isCancellation(error);
        end(options.isQuiet || wasCancelled ? undefined : { error });
      },
    );
    return result;
  };

  /** Waits until the newest run has ended, and the ones that replace it meanwhile. */
  const settled = async () => {
    for (let awaited: typeof newest; awaited !== newest; ) {
      awaited = newest;
      await awaited?.result.catch(() => {});
    }
  };

  return {
    /** Called by the component itself, or when the customer refreshes. */
    start: (...args: Args) => begin({ args, askedAt: performance.now(), isQuiet: false, isRenewal: false }),
    settled,
    /** Cancels the newest run, and lets nothing but `start` begin another. */
    stop: () => newest?.cancel(cancelMessage),

    /** Called when something has grown old. If this component has read it, it is loaded again without a loader. */
    renew: async (oldTags: readonly Tag[], change?: Change) => {
      const { isManual, screen } = wanted.current;
      if (isManual || !newest || !oldTags.some((tag) => newest?.reads.has(tag))) return;
      // The screen that sent the change may need the old data to tell its outcome: it keeps them until it loads anew.
      if (change && screen && change.sentFrom === screen && change.sentAt >= newest.askedAt) return;
      // The run that is under way may have been answered before the change.
      await settled();
      if (newest.cancelToken.reason) return;
      await begin({ ...newest, isQuiet: true, isRenewal: change !== undefined }).catch(() => {});
    },

    /** When the connection is back: repeats the newest run if it has failed or still fails, but not after a refusal. */
    retryFailed: () => {
      const run = newest;
      run?.result.catch((error) => {
        const isWanted = !run.cancelToken.reason && !wanted.current.isManual;
        if (isWanted && !isRefusal(error)) begin(run).catch(() => {});
      });
    },
  };
}
