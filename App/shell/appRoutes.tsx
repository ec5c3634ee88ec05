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
    // Otherwise the feed's code would be asked for only once the tab bar is drawn. If it can't be loaded, the feed's
    // own screen tells.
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
  // When the screen is drawn, it tries again and tells if that fails.
  if (route)
    lazyScreen(route)
      .load()
      .catch(() => {});
}

/** Asks for the data of the first tab while the app still waits for its configuration. */
export function loadFirstTab(): void {
  // After a failure the screen itself asks again.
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
