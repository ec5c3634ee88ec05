import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { focusText, mainHeading, mainText } from '@/ui/screen/focusText.web';

/** A row tells its value after its name. */
const nameOf = (element: Element) =>
  element.getAttribute('aria-label') ?? (mainText(element) ?? element).textContent ?? '';

const isSeen = (element: HTMLElement) => element.getClientRects().length > 0;

/** What a page or dialog says it is about. */
const subjectOf = (part: Element | undefined) =>
  part && (mainHeading(part)?.textContent || part.querySelector('iframe')?.title || undefined);

/** A heading that is only heard. */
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
 * Does what a browser does for every page it opens, and can't for screens: the page's title names the one in sight, a
 * new screen is read from its heading, and whoever returns goes on from what they had pressed.
 */
export function announceScreens(navigation: NavigationContainerRef<ParamListBase>): () => void {
  const appName = document.title;
  const pressed = new Map<string, HTMLElement>();
  /** What was pressed to open a screen names it where it has no heading of its own. */
  const openedBy = new Map<string, string>();
  let lastPressed = '';
  const currentKey = () => navigation.getCurrentRoute()?.key ?? '';
  let shown = '';
  const unseenHeading = createHeading();
  let ranked: HTMLElement | undefined;
  let isAnnounced = true;
  let focused: HTMLElement | undefined;
  let waiting: ReturnType<typeof setTimeout> | undefined;

  function remember(event: Event) {
    const isPress = !(event instanceof KeyboardEvent) || event.key === 'Enter' || event.key === ' ';
    // Not every browser gives the focus to what is clicked.
    const element =
      event.target instanceof Element && event.target.closest<HTMLElement>('a, button, input, [tabindex]');
    if (!isPress || !element) return;
    lastPressed = nameOf(element);
    if (document.getElementById(shown)?.contains(element)) pressed.set(shown, element);
  }

  /** Whatever its look, the heading that names the page is the only one of the first level. */
  function rank(heading: HTMLElement | undefined, screen: Element, name = '') {
    if (heading !== ranked) ranked?.removeAttribute('aria-level');
    ranked = heading;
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
    const before = pressed.get(shown);
    // The screen may have put the focus into a field itself, and a dialog looks after its own.
    if (screen.contains(document.activeElement) || openDialog()) isAnnounced = true;
    else if (before && isSeen(before) && screen.contains(before)) before.focus({ preventScroll: true });
    else if (start) focusText(start);
    isAnnounced ||= document.activeElement === start || screen.contains(document.activeElement);
  }

  /** Code and data of a screen may come late, and its heading with them. */
  function follow() {
    clearTimeout(waiting);
    const screen = document.getElementById(shown);
    if (!screen) return;
    const heading = mainHeading(screen);
    const { activeElement } = document;
    // A browser drops the focus together with the element that had it, though a little later where that is only hidden.
    if (focused && !isSeen(focused) && (activeElement === document.body || activeElement === focused)) {
      focused.blur();
      isAnnounced = false;
    }

    const named = navigation.getCurrentOptions() as { title?: string } | undefined;
    const subject = named?.title ?? subjectOf(screen) ?? subjectOf(openDialog()) ?? openedBy.get(shown);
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
    // The first screen is read together with the page.
    if (shown && shown !== currentKey()) isAnnounced = false;
    shown = currentKey();
    if (!openedBy.has(shown)) openedBy.set(shown, lastPressed);
    for (const key of openedBy.keys()) {
      if (key === shown || document.getElementById(key)) continue;
      // What was pressed there would keep the whole closed screen in memory.
      pressed.delete(key);
      openedBy.delete(key);
    }
    follow();
  }

  const stopFollowing = navigation.addListener('state', change);
  const changes = new MutationObserver(() => (shown ? follow() : change()));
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
