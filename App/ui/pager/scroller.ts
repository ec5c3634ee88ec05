/** How a strip of pages that can be swiped introduces itself to a screen reader. */
export const scrollerProps = { accessibilityRole: 'scrollbar' } as const;
