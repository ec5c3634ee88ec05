type KeyEvent = { key: string; preventDefault(): void };

const up = new Set(['ArrowRight', 'ArrowUp']);
const down = new Set(['ArrowLeft', 'ArrowDown']);

/** Makes an element that the arrow keys turn up and down. */
export const adjustByKey = (increment: () => void, decrement: () => void) => ({
  tabIndex: 0 as const,
  onKeyDown(event: KeyEvent) {
    if (!up.has(event.key) && !down.has(event.key)) return;
    event.preventDefault();
    if (up.has(event.key)) increment();
    else decrement();
  },
});
