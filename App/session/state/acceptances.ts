import isEqual from 'fast-deep-equal';
import { storeRef } from '../storeRef';
import {
  addPendingChange,
  deletePendingChange,
  getPendingChangeForKeyByItemId,
  shouldCleanUpPendingChangeByTimestamp,
} from './pendingChanges';

/** A change that the operator has accepted and may show only later. */
export interface Acceptance<Value = unknown> {
  accepted: Value;
  /** What was shown before, and what was accepted in between: the operator may still show any of it. */
  outdated: readonly Value[];
}

/** The key of these among the pending changes; each has an id of its own. */
export const acceptancesKey = 'accepted';

/** The operator may take as long to show a change. */
const patienceSeconds = 300;

function acceptanceOf<Value>(id: string) {
  const change = getPendingChangeForKeyByItemId(acceptancesKey, id, storeRef().getState().pendingChanges);
  return shouldCleanUpPendingChangeByTimestamp(change) ? undefined : (change?.value as Acceptance<Value> | undefined);
}

/** Notes what was accepted, and what was shown before. */
export function noteAccepted<Value>(id: string, shown: Value, accepted: NonNullable<Value>): void {
  const last = acceptanceOf<Value>(id);
  const outdated = [...(last ? [...last.outdated, last.accepted] : []), shown];
  const value: Acceptance<Value> = { accepted, outdated };
  const change = { id, timeOfLastOrder: Date.now(), interval: patienceSeconds, value };
  storeRef().dispatch(addPendingChange(acceptancesKey, change));
}

export const isOutdated = <Value>({ outdated }: Acceptance<Value>, shown: Value): boolean =>
  outdated.some((value) => isEqual(value, shown));

const idOfField = (queryCacheKey: string, field: string) => `${queryCacheKey} ${field}`;

/** For a record that all screens have from one query: notes the fields of it that were accepted. */
export function noteAcceptedFields<Fields extends object>(
  queryCacheKey: string,
  shown: Fields,
  accepted: Fields,
): void {
  for (const [field, value] of Object.entries(accepted)) {
    noteAccepted(idOfField(queryCacheKey, field), shown[field as keyof Fields], value);
  }
}

/** The answer of a query with what was accepted in place of what the operator still shows. */
export function withAcceptedFields<Answer>(queryCacheKey: string | undefined, answer: Answer): Answer {
  const { dispatch, getState } = storeRef();
  const start = idOfField(String(queryCacheKey), '');
  const ids = getState()
    .pendingChanges[acceptancesKey]?.map(({ id }) => id)
    .filter((id) => id.startsWith(start));
  if (!ids?.length || typeof answer !== 'object' || answer === null) return answer;
  const merged = { ...answer } as Record<string, unknown>;
  for (const id of ids) {
    const field = id.slice(start.length);
    const acceptance = acceptanceOf(id);
    if (acceptance && isOutdated(acceptance, merged[field])) merged[field] = acceptance.accepted;
    // It shows, or somebody else has changed it since.
    else dispatch(deletePendingChange(acceptancesKey, id));
  }
  return merged as Answer;
}
