import {
  addPendingChange,
  getPendingChangeForKeyByItemId,
  patienceSeconds,
  shouldCleanUpPendingChangeByTimestamp,
} from '../../../session/state/pendingChanges';
import { store } from '../../../session/store';
import type { SubscriptionNotification } from './noticeActions';

const key = 'noticesPutAway';

/** Notices about several numbers may share an id. */
export function keyOfNotice({ id, personalizationNotificationId, subscriptionId }: SubscriptionNotification): string {
  const ownId = personalizationNotificationId || id;
  return subscriptionId ? `${ownId} ${subscriptionId}` : ownId;
}

const idOf = (subscriptionId: number, notice: SubscriptionNotification) => `${subscriptionId} ${keyOfNotice(notice)}`;

/** Notes that the operator has accepted it, and may list the notice for a while all the same. */
export function notePutAway(subscriptionId: number, notice: SubscriptionNotification): void {
  const id = idOf(subscriptionId, notice);
  store.dispatch(addPendingChange(key, { id, timeOfLastOrder: Date.now(), interval: patienceSeconds }));
}

export function isPutAway(subscriptionId: number, notice: SubscriptionNotification): boolean {
  const { pendingChanges } = store.getState();
  const note = getPendingChangeForKeyByItemId(key, idOf(subscriptionId, notice), pendingChanges);
  return !!note && !shouldCleanUpPendingChangeByTimestamp(note);
}
