import isEqual from 'fast-deep-equal';
import { storeRef } from '../storeRef';
import {
  addPendingChange,
  getPendingChangeForKeyByItemId,
  shouldCleanUpPendingChangeByTimestamp,
} from './pendingChanges';
import { readAt, valuesOf, writeAt } from './recordPath';

/** A change that the operator has accepted and may show only later. */
export interface Acceptance<Value = unknown> {
  accepted: Value;
  /** What was shown before, and what was accepted in between: the operator may still show any of it. */
  outdated: readonly Value[];
  /** When the operator first had other news; what was asked for after that is no longer outdated. */
  overtakenAt?: number;
}

/** The key of these among the pending changes; each has an id of its own. */
export const acceptancesKey = 'accepted';

/** The operator may take as long to show a change. */
export const patienceSeconds = 300;

function findChange(id: string) {
  const change = getPendingChangeForKeyByItemId(acceptancesKey, id, storeRef().getState().pendingChanges);
  return shouldCleanUpPendingChangeByTimestamp(change) ? undefined : change;
}

function save(id: string, value: unknown) {
  const change = { id, timeOfLastOrder: Date.now(), interval: patienceSeconds, value };
  storeRef().dispatch(addPendingChange(acceptancesKey, change));
}

const follow = <Value>(last: Acceptance<Value> | undefined, shown: Value, accepted: Value): Acceptance<Value> => ({
  accepted,
  outdated: [...(last ? [...last.outdated, last.accepted] : []), shown],
});

/** Notes what was accepted, and what was shown before. */
export const noteAccepted = <Value>(id: string, shown: Value, accepted: NonNullable<Value>): void =>
  save(id, follow(findChange(id)?.value as Acceptance<Value> | undefined, shown, accepted));

/** Notes that the operator shows the change, or what somebody else has made of it since. */
export function noteOvertaken(id: string): void {
  const change = findChange(id);
  const acceptance = change?.value as Acceptance | undefined;
  if (!change || !acceptance || acceptance.overtakenAt) return;
  const value: Acceptance = { ...acceptance, overtakenAt: Date.now() };
  storeRef().dispatch(addPendingChange(acceptancesKey, { ...change, value }));
}

export const isOutdated = <Value>({ outdated }: Acceptance<Value>, shown: Value): boolean =>
  outdated.some((value) => isEqual(value, shown));

/** By the path to each value: the operator may show one before the other. */
type AcceptedValues = Record<string, Acceptance>;

/** For a record that all screens have from one query: notes what was accepted of it, and answers with all of it. */
export function acceptInAnswer<Answer>(queryCacheKey: string, shown: Answer, accepted: object): Answer {
  const values = { ...(findChange(queryCacheKey)?.value as AcceptedValues | undefined) };
  let answer: unknown = shown;
  for (const [path, value] of valuesOf(accepted)) {
    const before = readAt(shown, path);
    if (isEqual(before, value)) continue;
    const key = JSON.stringify(path);
    values[key] = follow(values[key], before, value);
    answer = writeAt(answer, path, value);
  }
  save(queryCacheKey, values);
  return answer as Answer;
}

/** The answer of a query with what was accepted in place of what the operator still shows. */
export function withAccepted<Answer>(queryCacheKey = '', answer: Answer): Answer {
  const change = findChange(queryCacheKey);
  if (!change || !answer) return answer;
  const values = Object.entries(change.value as AcceptedValues);
  // The others show, or somebody else has changed them since.
  const awaited = values.filter(([path, acceptance]) => isOutdated(acceptance, readAt(answer, JSON.parse(path))));
  if (awaited.length < values.length) {
    storeRef().dispatch(addPendingChange(acceptancesKey, { ...change, value: Object.fromEntries(awaited) }));
  }
  return awaited.reduce<unknown>(
    (merged, [path, { accepted }]) => writeAt(merged, JSON.parse(path), accepted),
    answer,
  ) as Answer;
}
