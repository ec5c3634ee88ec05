import type { PhoneBookVisibility } from '../../../foundation/vocabulary';
import { usePendingChange } from '../../../session/hooks';
import { patienceSeconds } from '../../../session/state/acceptances';
import { addPendingChange } from '../../../session/state/pendingChanges';

/** The id of a change that directory services do not show yet. */
export const PHONEBOOK_PENDING_CHANGE_KEY = 'phoneBookVisibility';

export const addPendingVisibility = (subscriptionId: number, value: PhoneBookVisibility) =>
  addPendingChange(String(subscriptionId), {
    id: PHONEBOOK_PENDING_CHANGE_KEY,
    value,
    timeOfLastOrder: Date.now(),
    interval: patienceSeconds,
  });

export const usePendingVisibility = (subscriptionId: number) =>
  usePendingChange(String(subscriptionId), PHONEBOOK_PENDING_CHANGE_KEY)?.value as PhoneBookVisibility | undefined;
