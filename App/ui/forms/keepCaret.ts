/** Phones leave the caret where it is. */
export const keepCaret = (_typed: string, _shown: string, _before: string, _filter: (text: string) => string) => {};
