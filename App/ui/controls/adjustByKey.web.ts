type KeyEvent = { key: string; currentTarget: unknown; preventDefault(): void };
type PressEvent = { currentTarget: unknown; preventDefault(): void };

const up = new Set(['ArrowRight', 'ArrowUp']);
const down = new Set(['ArrowLeft', 'ArrowDown']);

/** Lets the arrow keys change the value of an element. */
export const adjustByKey = (increment: () => void, decrement: () => void) => ({
  tabIndex: 0 as const,
  onKeyDown(event: KeyEvent) {
    if (!up.has(event.key) && !down.has(event.key)) return;
    event.preventDefault();
    if (up.has(event.key)) increment();
    else decrement();
    // Keeps the element in sight while its value changes.
    const element = event.currentTarget as HTMLElement;
    requestAnimationFrame(() => element.scrollIntoView({ block: 'nearest' }));
  },
  // Browsers would select the texts around, and the next time drag those in place of the slider's thumb.
  onMouseDown(event: PressEvent) {
    event.preventDefault();
    (event.currentTarget as HTMLElement).focus();
  },
});
