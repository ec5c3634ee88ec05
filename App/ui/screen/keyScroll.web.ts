/** Lets the keyboard scroll a long text that has no control in it. The ring would else lie outside the window. */
export const keyScroll = { tabIndex: 0, style: { outlineOffset: -2 } } as const;
