type KeyEvent = { key: string; currentTarget: unknown; preventDefault(): void };
type PressEvent = { currentTarget: unknown; preventDefault(): void };

const up = new Set(['ArrowRight', 'ArrowUp']);
const down = new Set(['ArrowLeft', 'ArrowDown']);

/** Lets the arrow keys change a value, or move a row up and down its list. */
export const adjustByKey = (increment: () => void, decrement: () => void) => ({
  tabIndex: 0 as const,
  onKeyDown(event: KeyEvent) {
    if (!up.has(event.key) && !down.has(event.key)) return;
    event.preventDefault();
    if (up.has(event.key)) increment();
    else decrement();
    // A row that is moved this way may leave the window.
    const element = event.currentTarget as HTMLElement;
    requestAnimationFrame(() => element.scrollIntoView({ block: 'nearest' }));
  },
  // Browsers would select the texts around, and the next time drag those in place of the slider's thumb.
  onMouseDown(event: PressEvent) {
    event.preventDefault();
    (event.currentTarget as HTMLElement).focus();
  },
});
