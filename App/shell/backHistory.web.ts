import type { NavigationContainerRef, NavigationState, ParamListBase, PartialState } from '@react-navigation/native';
import { openLayers } from '@/ui/sheet/openLayers.web';

/** A browser's back button leads through the tabs in the order in which they were seen. */
export const tabBackBehavior = 'fullHistory';

type State = NavigationState | PartialState<NavigationState>;

/** How often the user can step back without leaving the app. */
export function countStepsBack({ routes, index = routes.length - 1, history }: State): number {
  const keys = history?.map((entry) => (entry as { key?: string }).key);
  // The screens within a tab count once, however often the tab was seen.
  const behind = keys ? routes.filter(({ key }) => keys.includes(key)) : routes.slice(0, index + 1);
  const inner = behind.reduce((steps, { state }) => steps + (state ? countStepsBack(state) : 0), 0);
  return (keys ?? behind).length - 1 + inner;
}

const position = (): number => window.history.state?.stepsBack ?? 0;

/**
 * There are never more entries than this. Browsers drop the oldest ones of a long history, and a step to one of those
 * leads nowhere.
 */
const mostSteps = 30;

/** In milliseconds, longer than a browser takes for a step unless it is very busy. */
const longestStep = 1000;

/** The events by which a customer may change a screen or fill in something. */
const changingEvents = ['click', 'keydown', 'input'] as const;

/** Keys that only move the focus, and those of the browser itself, change nothing. */
const isChange = (event: Event) =>
  !(event instanceof KeyboardEvent) ||
  !(event.altKey || event.ctrlKey || event.metaKey || /^(Tab|Browser)/.test(event.key));

/** Whether the browser takes this for a sign of somebody who uses the page; see `mayAdd`. */
const isPress = (event: Event) =>
  event instanceof KeyboardEvent ? !/^(Escape|Shift)$/.test(event.key) : event.type === 'click';

/**
 * After a step the browser shows the title that this entry was left with, until it is given another one. It ignores one
 * that is the same, hence the empty one in between.
 */
function renewTitle(): void {
  const { title } = document;
  document.title = '';
  document.title = title;
}

/**
 * Gives the browser one entry for every step back that the app has, so that its buttons and those of the screens do the
 * same. An open sheet or dialog is a step as well. The address stays as it is.
 */
export function followHistory(navigation: NavigationContainerRef<ParamListBase>): () => void {
  /** What was open at each number of steps back, for the Forward button. */
  let seen: NavigationState[] = [];
  let rootScreens = '';
  let isMoving = false;
  let timeLimit: ReturnType<typeof setTimeout> | undefined;
  let lastEntry = position();
  /**
   * Whether entries may be added. The browser's Back button skips those that were added without a press since it was
   * last used, and would leave the app. So after a step by that button, the next press has to come first.
   */
  let mayAdd = false;

  const screensBack = () => {
    const state = navigation.getRootState();
    return state ? countStepsBack(state) : 0;
  };
  const steps = () => Math.min(screensBack() + openLayers.count(), mostSteps);
  /** How many entries the browser has to move to stand where the app does. */
  const wayToGo = () => Math.min(steps(), lastEntry) - position();

  /** Once the customer has changed something, Forward no longer leads to what she had left before. */
  const forgetAhead = () => {
    seen.length = Math.min(seen.length, screensBack() + 1);
  };

  function follow() {
    const state = navigation.isReady() && navigation.getRootState();
    if (isMoving || !state) return;
    // Other root screens come with a login or logout: the next customer must not go forward to what the one before has
    // seen.
    if (rootScreens !== state.routeNames.join()) seen = [];
    rootScreens = state.routeNames.join();
    seen[screensBack()] = state;
    // Forward must not lead to what the app itself has closed, such as a finished order.
    if (steps() < position() || openLayers.count()) forgetAhead();
    while (mayAdd && steps() > position()) {
      lastEntry = position() + 1;
      window.history.pushState({ stepsBack: lastEntry }, '');
    }
    if (wayToGo()) travel(wayToGo());
  }

  /** By its key an entry is reached exactly, even if the browser is slow and the customer steps on meanwhile. */
  function travel(way: number) {
    isMoving = true;
    const browser = window.navigation;
    const entry = browser?.entries()[(browser.currentEntry?.index ?? 0) + way];
    if (entry) return void browser.traverseTo(entry.key);
    // Browsers from before 2026 can only count steps. A frame that has gone leaves entries behind; a step to one of
    // them leads nowhere and causes no event, so a timer ends the wait.
    timeLimit = setTimeout(arrive, longestStep);
    window.history.go(way);
  }

  function arrive() {
    clearTimeout(timeLimit);
    isMoving = false;
    renewTitle();
    follow();
  }

  function move() {
    if (isMoving) return arrive();
    mayAdd = false;
    if (!navigation.isReady()) return;
    const back = wayToGo();
    const ahead = seen[position()];
    if (back < 0 && ahead) navigation.resetRoot(ahead);
    else if (back > 0 && openLayers.count()) openLayers.closeNewest();
    else for (let step = 0; step < back && navigation.canGoBack(); step++) navigation.goBack();
    // A moment later, when closing sheets and screens have gone.
    setTimeout(follow);
  }

  const stops = [navigation.addListener('state', follow), openLayers.follow(follow)];
  const note = (event: Event) => {
    if (!isChange(event)) return;
    forgetAhead();
    if (!isPress(event)) return;
    mayAdd = true;
    // Only when the press has taken effect.
    setTimeout(follow);
  };
  window.addEventListener('popstate', move);
  for (const change of changingEvents) document.addEventListener(change, note, true);
  follow();
  return () => {
    clearTimeout(timeLimit);
    for (const stop of stops) stop();
    window.removeEventListener('popstate', move);
    for (const change of changingEvents) document.removeEventListener(change, note, true);
  };
}
