import type { NavigationContainerRef, NavigationState, ParamListBase, PartialState } from '@react-navigation/native';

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

/**
 * Gives the browser one entry for every step back that the app has, so that its buttons and those of the screens do
 * the same. The address stays as it is.
 */
export function followHistory(navigation: NavigationContainerRef<ParamListBase>): () => void {
  let seen: NavigationState[] = [];
  let screens = '';
  let isMoving = false;

  function follow() {
    const state = navigation.isReady() && navigation.getRootState();
    if (isMoving || !state) return;
    // What one user has seen is nothing for the next one to go forward to.
    if (screens !== state.routeNames.join()) seen = [];
    screens = state.routeNames.join();
    const steps = countStepsBack(state);
    seen[steps] = state;
    if (steps < position()) {
      // What the app itself has closed, such as a finished order, is nothing to go forward to.
      seen.length = steps + 1;
      isMoving = true;
      window.history.go(steps - position());
    }
    while (steps > position()) window.history.pushState({ stepsBack: position() + 1 }, '');
  }

  function move() {
    const state = navigation.getRootState();
    if (!isMoving && state) {
      const steps = position() - countStepsBack(state);
      const ahead = seen[position()];
      if (steps > 0 && ahead) navigation.resetRoot(ahead);
      for (let step = steps; step < 0 && navigation.canGoBack(); step++) navigation.goBack();
    }
    isMoving = false;
    follow();
  }

  const stopFollowing = navigation.addListener('state', follow);
  window.addEventListener('popstate', move);
  follow();
  return () => {
    stopFollowing();
    window.removeEventListener('popstate', move);
  };
}
