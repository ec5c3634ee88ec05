/** On phones a press ends before the field loses the focus, so there is nothing to wait for. */
export const afterPress = (leave: () => void): (() => void) => leave;
