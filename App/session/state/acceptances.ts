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

/** A value as a restart leaves it, which drops fields without one; empty for what isn't there at all. */
type Saved = readonly unknown[];

const asSaved = (value: unknown): Saved => (value === undefined ? [] : [JSON.parse(JSON.stringify(value))]);

/** A change that the operator has accepted and may show only later. */
export interface Acceptance<Value = unknown> {
  accepted: Value;
  /** What was shown before, and what was accepted in between: the operator may still show any of it. */
  outdated: readonly Saved[];
}

/** The key of these among the pending changes; each has an id of its own. */
export const acceptancesKey = 'accepted';

export interface AcceptOptions {
  /** For secrets: forgotten with a restart. */
  isUnsaved?: boolean;
}

/** Notes what was accepted, and what was shown before. */
export const noteAccepted = <Value>(
  id: string,
  shown: Value,
  accepted: NonNullable<Value>,
  options?: AcceptOptions,
): void => note(acceptancesKey, id, shown, accepted, options);

/** For what ends or replaces a change without being a value of the same kind. */
export const forgetAccepted = (id: string): void => {
  storeRef().dispatch(deletePendingChange(acceptancesKey, id));
};

/** For what may come again: once the operator shows what was accepted, anything after it is new. */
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
 * For a record that all screens have from one query: notes what was accepted of it, and answers with all of it. Each
 * value is noted by its path, as the operator may show one before the other.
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

/** The answer of a query with what was accepted in place of what the operator still shows. */
export function withAccepted<Answer>(queryCacheKey = '', answer: Answer): Answer {
  const { dispatch, getState } = storeRef();
  let merged: unknown = answer;
  for (const change of (answer && getPendingChangesByKey(queryCacheKey, getState().pendingChanges)) || []) {
    const path = JSON.parse(change.id);
    const acceptance = change.value as Acceptance;
    if (!shouldCleanUpPendingChangeByTimestamp(change) && isOutdated(acceptance, readAt(answer, path))) {
      merged = writeAt(merged, path, acceptance.accepted);
    } else {
      // It shows, or somebody else has changed it since.
      dispatch(deletePendingChange(queryCacheKey, change.id));
    }
  }
  return merged as Answer;
}
