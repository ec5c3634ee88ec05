/** Phones offer further forms by a long press alone. */
export const openByMenuKey = (_open: () => void) => ({});
