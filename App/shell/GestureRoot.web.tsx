import { type ReactNode, useEffect } from 'react';

const pressableOf = (event: MouseEvent) => (event.target as Element).closest('[tabindex], [role], a, button');

/**
 * When a press changes what lies under the pointer, the second click of a double click, or a key held down, would press
 * the new element as well. This drops them.
 */
function dropStrayPresses(): () => void {
  let firstPressed: Element | null = null;
  const checkClick = (event: MouseEvent) => {
    if (event.detail > 1 && pressableOf(event) !== firstPressed) event.stopPropagation();
    else firstPressed = pressableOf(event);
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

/** Gestures need no root in a browser, so their library is loaded by the first screen that uses one. */
export function GestureRoot({ children }: { children?: ReactNode }) {
  useEffect(dropStrayPresses, []);
  return children;
}
