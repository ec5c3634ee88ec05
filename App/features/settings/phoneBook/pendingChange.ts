import type { PhoneBookVisibility } from '../../../foundation/vocabulary';
import { usePendingChange } from '../../../session/hooks';
import { addPendingChange } from '../../../session/state/pendingChanges';

/** The id of a change that directory services do not show yet. */
export const PHONEBOOK_PENDING_CHANGE_KEY = 'phoneBookVisibility';

/** The operator may take as long to show one. */
const longestSeconds = 5 * 60;

export const addPendingVisibility = (subscriptionId: number, value: PhoneBookVisibility) =>
  addPendingChange(String(subscriptionId), {
    id: PHONEBOOK_PENDING_CHANGE_KEY,
    value,
    timeOfLastOrder: Date.now(),
    interval: longestSeconds,
  });

export const usePendingVisibility = (subscriptionId: number) =>
  usePendingChange(String(subscriptionId), PHONEBOOK_PENDING_CHANGE_KEY)?.value as PhoneBookVisibility | undefined;
