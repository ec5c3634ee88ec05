/**
 * Lets the keyboard scroll a long text that has no control in it. The focus ring is drawn inside, as it would otherwise
 * lie outside the window.
 */
export const keyScroll = { tabIndex: 0, style: { outlineOffset: -2 } } as const;
