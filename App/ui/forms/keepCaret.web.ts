/**
 * When a filter has changed what was typed, a browser puts the caret at the end of the text. This puts it back to where
 * the customer was typing.
 */
export function keepCaret(typed: string, shown: string, before: string, filter: (text: string) => string): void {
  const field = document.activeElement;
  if (typed === shown || !(field instanceof HTMLInputElement) || field.selectionStart === null) return;
  const caret = field.selectionStart;
  const refusedLength = shown === before ? Math.max(0, typed.length - before.length) : 0;
  const position = refusedLength ? caret - refusedLength : filter(typed.slice(0, caret)).length;
  queueMicrotask(() => field.setSelectionRange(position, position));
}
