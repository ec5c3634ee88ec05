import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { focusText, mainHeading, mainText } from '@/ui/screen/focusText.web';

/** The first text alone, as a row also has its value in it. */
const nameOf = (element: Element) =>
  element.getAttribute('aria-label') ?? (mainText(element) ?? element).textContent ?? '';

const isSeen = (element: HTMLElement) => element.getClientRects().length > 0;

/** What a screen or dialog is about, by its heading or by the title of the page framed in it. */
const subjectOf = (part: Element | undefined) =>
  part && (mainHeading(part)?.textContent || part.querySelector('iframe')?.title || undefined);

/** Makes a heading that only screen readers notice. */
function createHeading(): HTMLElement {
  const heading = document.createElement('h1');
  heading.style.cssText =
    'position: absolute; width: 1px; height: 1px; margin: 0; overflow: hidden; clip-path: inset(50%)';
  heading.hidden = true;
  document.body.prepend(heading);
  return heading;
}

const openDialog = () => [...document.querySelectorAll('[aria-modal=true]')].at(-1);

/**
 * Screen readers announce each page that a browser opens, but no change of screen within the app. So this names the
 * screen in the page's title and moves the focus to its heading. On the way back, the focus returns to what was pressed
 * last on that screen.
 */
export function announceScreens(navigation: NavigationContainerRef<ParamListBase>): () => void {
  const appName = document.title;
  /** By the key of each screen, the element that was pressed last on it. */
  const pressed = new Map<string, HTMLElement>();
  /** By the key of each screen, the label that was pressed to open it: names a screen without a heading. */
  const openedBy = new Map<string, string>();
  let lastPressedLabel = '';
  const currentKey = () => navigation.getCurrentRoute()?.key ?? '';
  let shownKey = '';
  const unseenHeading = createHeading();
  let rankedHeading: HTMLElement | undefined;
  let isAnnounced = true;
  let focused: HTMLElement | undefined;
  let waiting: ReturnType<typeof setTimeout> | undefined;

  function remember(event: Event) {
    const isPress = !(event instanceof KeyboardEvent) || event.key === 'Enter' || event.key === ' ';
    // Taken from the event, as not every browser focuses what is clicked.
    const element =
      event.target instanceof Element && event.target.closest<HTMLElement>('a, button, input, [tabindex]');
    if (!isPress || !element) return;
    lastPressedLabel = nameOf(element);
    if (document.getElementById(shownKey)?.contains(element)) pressed.set(shownKey, element);
  }

  /**
   * Gives the first level to the heading that names the screen, whatever its look. If none does, the unseen heading
   * names it.
   */
  function rank(heading: HTMLElement | undefined, screen: Element, name = '') {
    if (heading !== rankedHeading) rankedHeading?.removeAttribute('aria-level');
    rankedHeading = heading;
    const isName = heading?.textContent === name;
    heading?.setAttribute('aria-level', isName ? '1' : '2');
    const missing = isName || openDialog() || !mainText(screen) ? '' : name;
    if (unseenHeading.textContent !== missing) unseenHeading.textContent = missing;
    unseenHeading.hidden = !missing;
  }

  const noteFocus = ({ target }: FocusEvent) => {
    focused = target instanceof HTMLElement ? target : undefined;
  };

  function announce(screen: Element, start: HTMLElement | undefined) {
    const before = pressed.get(shownKey);
    // A screen may have put the focus into a field itself, and a dialog moves the focus on its own.
    if (screen.contains(document.activeElement) || openDialog()) isAnnounced = true;
    else if (before && isSeen(before) && screen.contains(before)) before.focus({ preventScroll: true });
    else if (start) focusText(start);
    isAnnounced ||= document.activeElement === start || screen.contains(document.activeElement);
  }

  /** Runs at every change of the page, as a screen's heading may come late, with its code or data. */
  function follow() {
    clearTimeout(waiting);
    const screen = document.getElementById(shownKey);
    if (!screen) return;
    const heading = mainHeading(screen);
    const { activeElement } = document;
    // When the focused element has gone, the browser focuses nothing, though a little later if the element is only
    // hidden. A screen reader would be lost then, so the screen is announced again.
    if (focused && !isSeen(focused) && (activeElement === document.body || activeElement === focused)) {
      focused.blur();
      isAnnounced = false;
    }

    const named = navigation.getCurrentOptions() as { title?: string } | undefined;
    const subject = named?.title ?? subjectOf(screen) ?? subjectOf(openDialog()) ?? openedBy.get(shownKey);
    rank(heading, screen, subject);
    const title = subject ? `${subject} · ${appName}` : appName;
    if (document.title !== title) document.title = title;
    if (!isAnnounced) announce(screen, heading);
    if (!isAnnounced) waiting = setTimeout(() => announceWithoutHeading(screen), 500);
  }

  function announceWithoutHeading(screen: Element) {
    if (screen.querySelector('[role=progressbar]')) return;
    announce(screen, unseenHeading.hidden ? mainText(screen) : unseenHeading);
  }

  function change() {
    // A screen reader reads the first screen by itself, together with the page.
    if (shownKey && shownKey !== currentKey()) isAnnounced = false;
    shownKey = currentKey();
    if (!openedBy.has(shownKey)) openedBy.set(shownKey, lastPressedLabel);
    for (const key of openedBy.keys()) {
      if (key === shownKey || document.getElementById(key)) continue;
      // Forgets closed screens: the element would keep the whole screen in memory.
      pressed.delete(key);
      openedBy.delete(key);
    }
    follow();
  }

  const stopFollowing = navigation.addListener('state', change);
  const changes = new MutationObserver(() => (shownKey ? follow() : change()));
  changes.observe(document.body, { childList: true, subtree: true, characterData: true, attributeFilter: ['class'] });
  document.addEventListener('keydown', remember, true);
  document.addEventListener('click', remember, true);
  document.addEventListener('focusin', noteFocus);
  // The first screen may be there already.
  change();
  return () => {
    clearTimeout(waiting);
    stopFollowing();
    changes.disconnect();
    unseenHeading.remove();
    document.removeEventListener('keydown', remember, true);
    document.removeEventListener('click', remember, true);
    document.removeEventListener('focusin', noteFocus);
  };
}
