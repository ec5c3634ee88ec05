import isEqual from 'fast-deep-equal';
import { storeRef } from '../storeRef';
import {
  addPendingChange,
  deletePendingChange,
  getPendingChangeForKeyByItemId,
  getPendingChangesByKey,
  patienceSeconds,
  shouldCleanUpPendingChangeByTimestamp,
} from './pendingChanges';
import { readAt, valuesOf, writeAt } from './recordPath';

/** A value as the storage would give it back, alone in a list. The empty list stands for undefined. */
type Saved = readonly unknown[];

const asSaved = (value: unknown): Saved => (value === undefined ? [] : [JSON.parse(JSON.stringify(value))]);

/** A change that the operator has accepted and may show only later. */
export interface Acceptance<Value = unknown> {
  accepted: Value;
  /** What was shown before, and what was accepted in between: the operator may still show any of it. */
  outdated: readonly Saved[];
}

/** Their key among the pending changes. Those of generated queries have their query's cache key instead. */
export const acceptancesKey = 'accepted';

export interface AcceptOptions {
  /** For secrets: they are not written to the storage, and forgotten with a restart. */
  isUnsaved?: boolean;
}

/** Notes what was accepted, and what was shown before. */
export const noteAccepted = <Value>(
  id: string,
  shown: Value,
  accepted: NonNullable<Value>,
  options?: AcceptOptions,
): void => note(acceptancesKey, id, shown, accepted, options);

/** Called when another change has ended this one: an order of Ovrin, for example, ends with a change of the plan. */
export const forgetAccepted = (id: string): void => {
  storeRef().dispatch(deletePendingChange(acceptancesKey, id));
};

/**
 * Ends an acceptance as soon as the operator shows it. Needed where the old value can come back: after a refused change
 * of owner, a new request for one would otherwise pass for outdated and stay hidden.
 */
export function endShown(id: string, shown: unknown): void {
  const change = getPendingChangeForKeyByItemId(acceptancesKey, id, storeRef().getState().pendingChanges);
  if (change && isEqual((change.value as Acceptance).accepted, shown)) forgetAccepted(id);
}

function note(key: string, id: string, shown: unknown, accepted: unknown, options?: AcceptOptions): void {
  const { dispatch, getState } = storeRef();
  const change = getPendingChangeForKeyByItemId(key, id, getState().pendingChanges);
  const last = shouldCleanUpPendingChangeByTimestamp(change) ? undefined : (change?.value as Acceptance | undefined);
  if (!last && isEqual(shown, accepted)) return;
  const older = last ? [...last.outdated, asSaved(last.accepted)] : [];
  const value: Acceptance = { accepted, outdated: [...older, asSaved(shown)] };
  dispatch(addPendingChange(key, { id, timeOfLastOrder: Date.now(), interval: patienceSeconds, ...options, value }));
}

export const isOutdated = <Value>({ outdated }: Acceptance<Value>, shown: Value): boolean =>
  outdated.some((value) => isEqual(value, asSaved(shown)));

/**
 * Notes what was accepted in the record of a generated query, and returns the record with it. Each value is noted by
 * its own path, as the operator may show one before the other.
 */
export function acceptInAnswer<Answer>(queryCacheKey: string, shown: Answer, accepted: object): Answer {
  let answer: unknown = shown;
  for (const [path, value] of valuesOf(accepted)) {
    const before = readAt(shown, path);
    if (isEqual(before, value)) continue;
    note(queryCacheKey, JSON.stringify(path), before, value);
    answer = writeAt(answer, path, value);
  }
  return answer as Answer;
}

/** The answer of a query, with accepted values in place of old ones that the operator still shows. */
export function withAccepted<Answer>(queryCacheKey = '', answer: Answer): Answer {
  const { dispatch, getState } = storeRef();
  let merged: unknown = answer;
  for (const change of (answer && getPendingChangesByKey(queryCacheKey, getState().pendingChanges)) || []) {
    const path = JSON.parse(change.id);
    const acceptance = change.value as Acceptance;
    if (!shouldCleanUpPendingChangeByTimestamp(change) && isOutdated(acceptance, readAt(answer, path))) {
      merged = writeAt(merged, path, acceptance.accepted);
    } else {
      // The operator shows the change, somebody else has changed the value since, or the time is up.
      dispatch(deletePendingChange(queryCacheKey, change.id));
    }
  }
  return merged as Answer;
}
