import { type ReactNode, useEffect } from 'react';

const pressableOf = (event: MouseEvent) => (event.target as Element).closest('[tabindex], [role], a, button');

/** Takes the second press of a double click away from what the first one has uncovered. */
function dropStrayPresses(): () => void {
  let first: Element | null = null;
  const check = (event: MouseEvent) => {
    if (event.detail > 1 && pressableOf(event) !== first) event.stopPropagation();
    else first = pressableOf(event);
  };
  window.addEventListener('click', check, true);
  return () => window.removeEventListener('click', check, true);
}

/** Browsers need no root for gestures, so their library waits for the first screen that uses one. */
export function GestureRoot({ children }: { children?: ReactNode }) {
  useEffect(dropStrayPresses, []);
  return children;
}
