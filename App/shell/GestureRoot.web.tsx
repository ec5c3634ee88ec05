import { type ReactNode, useEffect } from 'react';

const pressableOf = (event: MouseEvent) => (event.target as Element).closest('[tabindex], [role], a, button');

/** Keeps the second press of a double click, and a key held down, from what the first press has uncovered. */
function dropStrayPresses(): () => void {
  let first: Element | null = null;
  const checkClick = (event: MouseEvent) => {
    if (event.detail > 1 && pressableOf(event) !== first) event.stopPropagation();
    else first = pressableOf(event);
  };
  const checkKey = (event: KeyboardEvent) => {
    const isNewLine = event.target instanceof HTMLTextAreaElement;
    if (event.repeat && event.key === 'Enter' && !isNewLine) event.preventDefault();
  };
  window.addEventListener('click', checkClick, true);
  window.addEventListener('keydown', checkKey, true);
  return () => {
    window.removeEventListener('click', checkClick, true);
    window.removeEventListener('keydown', checkKey, true);
  };
}

/** Browsers need no root for gestures, so their library waits for the first screen that uses one. */
export function GestureRoot({ children }: { children?: ReactNode }) {
  useEffect(dropStrayPresses, []);
  return children;
}
