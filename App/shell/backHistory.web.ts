import type { NavigationContainerRef, NavigationState, ParamListBase, PartialState } from '@react-navigation/native';
import { openLayers } from '@/ui/sheet/openLayers.web';

/** A browser's back button leads through the tabs in the order in which they were seen. */
export const tabBackBehavior = 'fullHistory';

type State = NavigationState | PartialState<NavigationState>;

/** How often the user can step back without leaving the app. */
export function countStepsBack({ routes, index = routes.length - 1, history }: State): number {
  const keys = history?.map((entry) => (entry as { key?: string }).key);
  // What has been opened in a tab is left once, however often the tab was seen.
  const behind = keys ? routes.filter(({ key }) => keys.includes(key)) : routes.slice(0, index + 1);
  const inner = behind.reduce((steps, { state }) => steps + (state ? countStepsBack(state) : 0), 0);
  return (keys ?? behind).length - 1 + inner;
}

const position = (): number => window.history.state?.stepsBack ?? 0;

/** Browsers drop the oldest entries of a long history, and a step to one of those leads nowhere. */
const mostSteps = 30;

/** Longer than a browser takes to step within a page, unless it is very busy. */
const longestStep = 1000;

/** What may change a screen, or what it has been told. */
const changes = ['click', 'keydown', 'input'] as const;

/** The keys that lead through a page, or from one to the next, change nothing, nor do those of the browser itself. */
const isChange = (event: Event) =>
  !(event instanceof KeyboardEvent) ||
  !(event.altKey || event.ctrlKey || event.metaKey || /^(Tab|Browser)/.test(event.key));

/** What a browser, too, takes for a sign of somebody who uses the page. */
const isPress = (event: Event) =>
  event instanceof KeyboardEvent ? !/^(Escape|Shift)$/.test(event.key) : event.type === 'click';

/** A browser shows each entry under the title that it was left with, and hears only of another one. */
function renewTitle(): void {
  const { title } = document;
  document.title = '';
  document.title = title;
}

/**
 * Gives the browser one entry for every step back that the app has, so that its buttons and those of the screens do
 * the same. What lies on top of a screen is a step as well. The address stays as it is.
 */
export function followHistory(navigation: NavigationContainerRef<ParamListBase>): () => void {
  let seen: NavigationState[] = [];
  let screens = '';
  let isMoving = false;
  let limit: ReturnType<typeof setTimeout> | undefined;
  let lastEntry = position();
  /**
   * The browser's own button skips what was added without a press since it was last used, and so would leave the app.
   * Until the next press there are only the entries that there were.
   */
  let mayAdd = false;

  const screensBack = () => {
    const state = navigation.getRootState();
    return state ? countStepsBack(state) : 0;
  };
  const steps = () => Math.min(screensBack() + openLayers.count(), mostSteps);
  /** From where the browser stands to where it belongs. */
  const wayToGo = () => Math.min(steps(), lastEntry) - position();

  /** Forward leads only to what is still as the user has left it. */
  const forgetAhead = () => {
    seen.length = Math.min(seen.length, screensBack() + 1);
  };

  function follow() {
    const state = navigation.isReady() && navigation.getRootState();
    if (isMoving || !state) return;
    // What one user has seen is nothing for the next one to go forward to.
    if (screens !== state.routeNames.join()) seen = [];
    screens = state.routeNames.join();
    seen[screensBack()] = state;
    // What the app itself has closed, such as a finished order, is nothing to go forward to.
    if (steps() < position() || openLayers.count()) forgetAhead();
    while (mayAdd && steps() > position()) {
      lastEntry = position() + 1;
      window.history.pushState({ stepsBack: lastEntry }, '');
    }
    if (wayToGo()) travel(wayToGo());
  }

  /** An entry has a name: it is reached once, however slow the browser is and wherever the user steps meanwhile. */
  function travel(way: number) {
    isMoving = true;
    const browser = window.navigation;
    const entry = browser?.entries()[(browser.currentEntry?.index ?? 0) + way];
    if (entry) return void browser.traverseTo(entry.key);
    // Browsers from before 2026 only count steps. A frame that has gone leaves entries behind; a step to one of them
    // leads nowhere, and nothing tells of it.
    limit = setTimeout(arrive, longestStep);
    window.history.go(way);
  }

  function arrive() {
    clearTimeout(limit);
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
    // What closes has gone by then.
    setTimeout(follow);
  }

  const stops = [navigation.addListener('state', follow), openLayers.follow(follow)];
  const note = (event: Event) => {
    if (!isChange(event)) return;
    forgetAhead();
    if (!isPress(event)) return;
    mayAdd = true;
    // After what the press does.
    setTimeout(follow);
  };
  window.addEventListener('popstate', move);
  for (const change of changes) document.addEventListener(change, note, true);
  follow();
  return () => {
    clearTimeout(limit);
    for (const stop of stops) stop();
    window.removeEventListener('popstate', move);
    for (const change of changes) document.removeEventListener(change, note, true);
  };
}
