import { columnWidth } from '@/ui/base/column';

const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

/** Lets a mouse's wheel scroll the screen even when the pointer stands beside it, as on any other page. */
export function followWheelBeside(): () => void {
  function scroll({ clientX, clientY, deltaY }: WheelEvent) {
    const middle = document.documentElement.clientWidth / 2;
    if (Math.abs(clientX - middle) <= columnWidth / 2) return;
    let element = document.elementFromPoint(middle, clientY);
    while (element && !scrolls(element)) element = element.parentElement;
    element?.scrollBy({ top: deltaY });
  }
  document.addEventListener('wheel', scroll, { passive: true });
  return () => document.removeEventListener('wheel', scroll);
}
