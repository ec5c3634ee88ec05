import { createAction, createReducer } from '@reduxjs/toolkit';
import isEqual from 'fast-deep-equal';
import { PENDING_CHANGE_ADD, PENDING_CHANGE_DELETE } from '../requests/actionTypes';
import { storeRef } from '../storeRef';
import { forgetEnded } from './forgetEnded';

/** A change ordered in the app that the server does not show yet, or a notice or question that was put off. */
export interface PendingChange {
  /** Unique within its key. */
  id: string;
  /** Epoch milliseconds. */
  timeOfLastOrder: number;
  /** What the server will report once the change is through, or whatever else its readers need to know of it. */
  value?: unknown;
  /** How long the change counts as pending, in seconds; absent or 0 means 60. */
  interval?: number;
  /** Ends with the app, and is never written to the storage. */
  isUnsaved?: boolean;
}

/** By subscription id, by a generated query's cache key, or by a feature's own word. */
export type IPendingChangeState = Partial<Record<string, PendingChange[]>>;

type Changes = readonly PendingChange[] | null | undefined;

/** How long the operator may take to show a change that was accepted. */
export const patienceSeconds = 300;

export const addPendingChange = createAction(PENDING_CHANGE_ADD, (key: string, pendingChange: PendingChange) => ({
  payload: { key, pendingChange },
}));

export const deletePendingChange = createAction(PENDING_CHANGE_DELETE, (key: string, pendingChangeId: string) => ({
  payload: { key, pendingChangeId },
}));

export const getPendingChangesByKey = (key: string, pendingChanges: IPendingChangeState): PendingChange[] | undefined =>
  pendingChanges[key];

export const getPendingChangeByItemId = (itemId: string, list: Changes): PendingChange | undefined =>
  list?.find(({ id }) => id === itemId);

export const getPendingChangeForKeyByItemId = (
  key: string,
  itemId: string,
  pendingChanges: IPendingChangeState,
): PendingChange | undefined => getPendingChangeByItemId(itemId, getPendingChangesByKey(key, pendingChanges));

/** When the server must show the change at the latest, in epoch milliseconds. */
export const endOfPendingChange = ({ timeOfLastOrder, interval }: PendingChange): number =>
  timeOfLastOrder + (interval || 60) * 1000;

/** Also true for a change whose time can't be read, from a damaged storage: it would never end. */
export const shouldCleanUpPendingChangeByTimestamp = (
  pendingChange: PendingChange | null | undefined,
  now = Date.now(),
): boolean => !!pendingChange && !(now < endOfPendingChange(pendingChange));

function keepOnly(changes: IPendingChangeState, isKept: (change: PendingChange) => boolean): IPendingChangeState {
  const kept = Object.entries(changes).map(([key, list = []]) => [key, list.filter(isKept)] as const);
  return Object.fromEntries(kept.filter(([, list]) => list.length));
}

export const withoutUnsaved = (changes: IPendingChangeState) => keepOnly(changes, ({ isUnsaved }) => !isUnsaved);

const initialState: IPendingChangeState = {};

export const pendingChanges = createReducer(initialState, (builder) =>
  builder
    .addCase(addPendingChange, (state, { payload: { key, pendingChange } }) => {
      const others = state[key]?.filter(({ id }) => id !== pendingChange.id) ?? [];
      state[key] = [...others, pendingChange];
    })
    .addCase(deletePendingChange, (state, { payload: { key, pendingChangeId } }) => {
      const others = state[key]?.filter(({ id }) => id !== pendingChangeId);
      if (others?.length) state[key] = others;
      else delete state[key];
    })
    .addCase(forgetEnded, (state, { payload: now }) =>
      keepOnly(state, (change) => !shouldCleanUpPendingChangeByTimestamp(change, now)),
    ),
);

// No screen uses the ones below.

export const shouldCleanUpPendingChange = (
  pendingChange: PendingChange | null | undefined,
  currentValue: unknown,
  now?: number,
): boolean =>
  !!pendingChange &&
  (isEqual(pendingChange.value, currentValue) || shouldCleanUpPendingChangeByTimestamp(pendingChange, now));

/**
 * The entry while the change is still under way. Screens call this while they render, so that a stale entry is
 * removed from the store only after that.
 */
export function getAndCleanupPendingChangeForKeyByItemId(
  key: string,
  itemId: string,
  list: Changes,
  currentValue: unknown,
  now?: number,
): PendingChange | undefined {
  const pendingChange = getPendingChangeByItemId(itemId, list);
  if (!shouldCleanUpPendingChange(pendingChange, currentValue, now)) return pendingChange;
  queueMicrotask(() => storeRef().dispatch(deletePendingChange(key, itemId)));
}
