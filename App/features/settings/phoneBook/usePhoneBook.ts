import type { PhoneBookVisibility } from '../../../foundation/vocabulary';
import { api } from '../../../session/endpoints';
import {
  deletePendingChange,
  getPendingChangeForKeyByItemId,
  shouldCleanUpPendingChange,
} from '../../../session/state/pendingChanges';
import { dispatch, store } from '../../../session/store';
import { useFreshData } from '../../../session/useFreshData';
import { PHONEBOOK_PENDING_CHANGE_KEY, usePendingVisibility } from './pendingChange';

/** A change that has come through, or never will, is no longer shown in place of what the server says. */
function cleanUpPendingChange(subscriptionId: number, visibility: PhoneBookVisibility) {
  const key = String(subscriptionId);
  const pending = getPendingChangeForKeyByItemId(key, PHONEBOOK_PENDING_CHANGE_KEY, store.getState().pendingChanges);
  if (shouldCleanUpPendingChange(pending, visibility)) dispatch(deletePendingChange(key, PHONEBOOK_PENDING_CHANGE_KEY));
}

async function loadPhoneBook({ id }: { id: number }) {
  const [subscription, user, visibility] = await Promise.all([
    api.subscriptionInfo(id).GET(),
    api.getSubscriptionUser(id).GET(),
    api.phoneBookVisibility(id).GET(),
  ]);
  cleanUpPendingChange(id, visibility);
  return { subscription, user, visibility };
}

export function usePhoneBook(subscriptionId: number) {
  const pending = usePendingVisibility(subscriptionId);
  const phoneBook = useFreshData({ id: subscriptionId }, loadPhoneBook, pending === undefined);
  return { ...phoneBook, pending };
}
