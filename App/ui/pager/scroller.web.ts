import type { MouseEvent as PressEvent } from 'react';

/** A mouse cannot swipe: pulled to one side it turns the page. */
function pull(press: PressEvent<HTMLElement>) {
  const { button, target, currentTarget: strip, clientX: start } = press;
  const isLocked = getComputedStyle(strip).overflowX === 'hidden';
  const isField = (target as Element).closest('input, textarea, select');
  if (button !== 0 || isLocked || isField) return;
  // Browsers would drag a picture or select a text.
  press.preventDefault();
  const letGo = ({ clientX: end }: MouseEvent) => {
    if (Math.abs(start - end) < 10) return;
    // Whoever pulls a page does not mean to open it.
    document.addEventListener('click', stop, true);
    setTimeout(() => document.removeEventListener('click', stop, true));
    strip.scrollBy({ left: Math.sign(start - end) * strip.clientWidth, behavior: 'smooth' });
  };
  document.addEventListener('mouseup', letGo, { once: true });
}

const stop = (event: Event) => event.stopPropagation();

/**
 * The browser's own scrollbar needs no words, but the arrow keys have to reach the strip. The page's style sheet makes it
 * stop at every page.
 */
export const scrollerProps = { tabIndex: 0, dataSet: { pager: true }, onMouseDown: pull } as const;
