import {
  addPendingChange,
  getPendingChangeForKeyByItemId,
  patienceSeconds,
  shouldCleanUpPendingChangeByTimestamp,
} from '@/session/state/pendingChanges';
import { store } from '@/session/store/store';
import type { SubscriptionNotification } from './noticeActions';

const key = 'noticesPutAway';

/** Those about several numbers may share an id, and each of them may stand with more subscriptions than its own. */
export const idOfNotice = (
  shownWith: number,
  { id, personalizationNotificationId, subscriptionId }: SubscriptionNotification,
): string => `${personalizationNotificationId || id} ${subscriptionId || shownWith}`;

/** Notes that the operator has accepted it, and may list the notice for a while all the same. */
export function notePutAway(subscriptionId: number, notice: SubscriptionNotification): void {
  const id = idOfNotice(subscriptionId, notice);
  store.dispatch(addPendingChange(key, { id, timeOfLastOrder: Date.now(), interval: patienceSeconds }));
}

export function isPutAway(subscriptionId: number, notice: SubscriptionNotification): boolean {
  const { pendingChanges } = store.getState();
  const note = getPendingChangeForKeyByItemId(key, idOfNotice(subscriptionId, notice), pendingChanges);
  return !!note && !shouldCleanUpPendingChangeByTimestamp(note);
}
