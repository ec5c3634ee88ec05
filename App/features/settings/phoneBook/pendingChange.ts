/** The id of a change that directory services do not show yet. */
export const PHONEBOOK_PENDING_CHANGE_KEY = 'phoneBookVisibility';
