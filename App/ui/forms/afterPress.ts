/** A touch ends before it takes the focus from a field. */
export const afterPress = (leave: () => void): (() => void) => leave;
