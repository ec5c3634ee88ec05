/** A browser's back button belongs to the browser. */
export const useBlockedBackKey = (_blocked: boolean) => {};
