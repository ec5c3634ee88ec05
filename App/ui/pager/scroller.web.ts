/** The browser's own scrollbar needs no words, but the arrow keys have to reach the strip. */
export const scrollerProps = { tabIndex: 0 } as const;
