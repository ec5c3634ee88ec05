/** A browser reads a page on its own terms. */
export const useInitialFocus = () => ({});
