/** Where a filter has changed what was typed, a browser would go on from the end of the text. */
export function keepCaret(typed: string, shown: string, before: string, filter: (text: string) => string): void {
  const field = document.activeElement;
  if (typed === shown || !(field instanceof HTMLInputElement) || field.selectionStart === null) return;
  const caret = field.selectionStart;
  const refused = shown === before ? Math.max(0, typed.length - before.length) : 0;
  const position = refused ? caret - refused : filter(typed.slice(0, caret)).length;
  queueMicrotask(() => field.setSelectionRange(position, position));
}
