/** Phones adjust with their screen reader's own gestures; see the browser's twin of this file. */
export const adjustByKey = (_increment: () => void, _decrement: () => void) => ({});
