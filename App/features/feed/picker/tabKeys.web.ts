type KeyEvent = { key: string; shiftKey: boolean; currentTarget: unknown; preventDefault(): void };

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** Of very many tabs, the arrow keys lead from one to the next, and the Tab key past them all. */
export const tabKeys = {
  onKeyDown(event: KeyEvent) {
    const tabs = [...(event.currentTarget as HTMLElement).querySelectorAll<HTMLElement>('[role=tab]')];
    // Only goes to the strip's edge: from there the browser itself moves on, out of the strip.
    if (event.key === 'Tab') tabs.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true });
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    tabs[tabs.indexOf(document.activeElement as HTMLElement) + step]?.focus();
  },
};
