/**
 * Moves the focus to a text, so that a screen reader and the next press of the Tab key go on from there. No ring is
 * drawn, as the text can't be pressed.
 */
export function focusText(text: HTMLElement): void {
  text.tabIndex = -1;
  text.style.outlineStyle = 'none';
  text.focus({ preventScroll: true });
  const forget = () => {
    text.removeAttribute('tabindex');
    text.style.removeProperty('outline-style');
  };
  text.addEventListener('blur', forget, { once: true });
}

const headings = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const isSpoken = (element: Element) =>
  element.getClientRects().length > 0 && !element.closest('[aria-hidden=true]') && element.textContent?.trim();

/** The heading of the whole part: the first one of the highest level. */
export const mainHeading = (within: Element): HTMLElement | undefined =>
  headings.flatMap((level) => [...within.querySelectorAll<HTMLElement>(level)]).find(isSpoken);

/** The same; without any heading, the first text that doesn't belong to a button within. */
export const mainText = (within: Element): HTMLElement | undefined =>
  mainHeading(within) ??
  [...within.querySelectorAll<HTMLElement>('[dir=auto]')].find((text) => {
    const button = text.closest('button');
    return isSpoken(text) && (!button || button.contains(within));
  });
