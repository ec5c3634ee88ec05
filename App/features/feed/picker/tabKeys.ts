/** Phones go through tabs by touch and by their screen readers' gestures; see the browser's twin of this file. */
export const tabKeys = {};
