/** Browsers have no such key, and their Back button is left alone. */
export const useBlockedBackKey = (_blocked: boolean) => {};
