import { provideRouteOpener } from '@/foundation/navigation';
import { lazyScreen } from './lazyScreen';
import { openAppRoute } from './openRoute';
import {
  firstScreens,
  flows,
  getAppRoutes,
  isBuilt,
  type NavigationGroup,
  type Route,
  type RouteTable,
  type StackName,
  setAppRoutes,
} from './routes';
import { ScreenStack } from './ScreenStack';

const tabBar: Route = {
  async getComponent() {
    const feed = getAppRoutes()[firstScreens.FeedTab];
    // Opened in one go, the two share what they load. The feed's own place tells when its code can't be had.
    const [{ TabNavigator }] = await Promise.all([
      import('./TabNavigator'),
      feed &&
        lazyScreen(feed)
          .load()
          .catch(() => {}),
    ]);
    return TabNavigator;
  },
  stacks: ['Main'],
};

/** Loads the code of a group's first screen ahead of its drawing. */
export function loadFirstScreen(group: NavigationGroup): void {
  const route = getAppRoutes()[firstScreens[group]];
  // Whoever draws the screen tries again and tells when it fails.
  if (route)
    lazyScreen(route)
      .load()
      .catch(() => {});
}

/** Starts the data of the first tab while the app still waits for its configuration. */
export function loadFirstTab(): void {
  // The screen itself asks again.
  getAppRoutes()
    [firstScreens.FeedTab]?.loadAhead?.()
    .catch(() => {});
}

function flow(name: StackName): Route {
  // biome-ignore lint/correctness/noComponentHookFactories: called once, when the app starts.
  const Flow = () => <ScreenStack name={name} />;
  return { getComponent: async () => Flow, stacks: ['Main'] };
}

/** Takes the screens that the features bring, once, before anything is drawn. */
export function provideRoutes(routes: RouteTable): void {
  const builtFlows = flows.filter((name) => isBuilt(routes, name)).map((name) => [name, flow(name)]);
  setAppRoutes({ Tabs: tabBar, ...Object.fromEntries(builtFlows), ...routes });
  provideRouteOpener(openAppRoute, async (name) => {
    const route = getAppRoutes()[name];
    if (route) await lazyScreen(route).load();
  });
}
