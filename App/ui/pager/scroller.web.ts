import type { MouseEvent as PressEvent } from 'react';

/** Turns the page when it is pulled to one side with the mouse, which can't swipe. */
function pull(press: PressEvent<HTMLElement>) {
  const { button, target, currentTarget: strip, clientX: start } = press;
  const isLocked = getComputedStyle(strip).overflowX === 'hidden';
  const isField = (target as Element).closest('input, textarea, select');
  if (button !== 0 || isLocked || isField) return;
  // Otherwise browsers drag a picture or select a text.
  press.preventDefault();
  const letGo = ({ clientX: end }: MouseEvent) => {
    if (Math.abs(start - end) < 10) return;
    // Stops the click that ends the pull: the customer doesn't mean to press what lies under the mouse.
    document.addEventListener('click', stop, true);
    setTimeout(() => document.removeEventListener('click', stop, true));
    strip.scrollBy({ left: Math.sign(start - end) * strip.clientWidth, behavior: 'smooth' });
  };
  document.addEventListener('mouseup', letGo, { once: true });
}

const stop = (event: Event) => event.stopPropagation();

/**
 * `tabIndex` lets the arrow keys move the strip. By `pager` the page's style sheet (`public/index.html`) knows it, and
 * makes it stop at every page.
 */
export const scrollerProps = { tabIndex: 0, dataSet: { pager: true }, onMouseDown: pull } as const;
