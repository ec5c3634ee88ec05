import {
  addPendingChange,
  getPendingChangeForKeyByItemId,
  patienceSeconds,
  shouldCleanUpPendingChangeByTimestamp,
} from '@/session/state/pendingChanges';
import { store } from '@/session/store/store';
import type { SubscriptionNotification } from './noticeActions';

const key = 'noticesPutAway';

/**
 * Notices about different subscriptions may share an id, and one notice may be shown with several subscriptions. So the
 * subscription that it is about is part of this id.
 */
export const idOfNotice = (
  shownWith: number,
  { id, personalizationNotificationId, subscriptionId }: SubscriptionNotification,
): string => `${personalizationNotificationId || id} ${subscriptionId || shownWith}`;

/** Keeps a notice away that is done with: the operator may go on listing it for a while. */
export function notePutAway(subscriptionId: number, notice: SubscriptionNotification): void {
  const id = idOfNotice(subscriptionId, notice);
  store.dispatch(addPendingChange(key, { id, timeOfLastOrder: Date.now(), interval: patienceSeconds }));
}

export function isPutAway(subscriptionId: number, notice: SubscriptionNotification): boolean {
  const { pendingChanges } = store.getState();
  const note = getPendingChangeForKeyByItemId(key, idOfNotice(subscriptionId, notice), pendingChanges);
  return !!note && !shouldCleanUpPendingChangeByTimestamp(note);
}
