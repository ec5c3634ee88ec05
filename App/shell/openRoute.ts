import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { navigationRef } from '@/foundation/navigation';
import { SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { localizedStrings } from '@/localization';
import { hasOtpLogin } from '@/session/login/login';
import { store } from '@/session/store/store';
import { flows, getAppRoutes, holds, isBuilt, type RouteTable, type StackName, type TabName, tabs } from './routes';

type State = NavigationState | PartialState<NavigationState>;

const focusedRoute = ({ routes, index }: State) => routes[index ?? routes.length - 1];

/** The navigators that the user is in, the outermost first. */
function focusedStates(root: State): State[] {
  const inner = focusedRoute(root)?.state;
  return inner ? [root, ...focusedStates(inner)] : [root];
}

const knows = (state: State, name: string) => Boolean(state.routeNames?.includes(name));

/** The tabs and flows that this user can get to, the tab in use first. */
function stacksWithinReach(root: State): StackName[] {
  const bar = root.routes.find(({ name }) => name === 'Tabs')?.state;
  const inUse = bar && focusedRoute(bar)?.name;
  const shown = tabs.filter((tab) => knows(root, 'Tabs') && (!bar || knows(bar, tab)));
  return [
    ...shown.filter((tab) => tab === inUse),
    ...shown.filter((tab) => tab !== inUse),
    ...flows.filter((flow) => knows(root, flow)),
  ];
}

const isTab = (stack: StackName) => tabs.includes(stack as TabName);

interface Target {
  name: string;
  params?: object;
}

/** The way to a screen in a stack, where it opens on top of the stack's first one. */
function within(stack: StackName, name: string, params?: object): Target {
  const inner = { screen: name, params, initial: false, pop: true, merge: !params };
  return isTab(stack) ? { name: 'Tabs', params: { screen: stack, params: inner } } : { name: stack, params: inner };
}

/** What the root has to open to get to a screen; nothing when no stack within reach holds it. */
function findTarget(root: State, routes: RouteTable, name: string, params?: object): Target | undefined {
  if (focusedStates(root).some((state) => knows(state, name))) return { name, params };
  const route = routes[name];
  const stack = route && stacksWithinReach(root).find((candidate) => holds(route, candidate));
  return stack && within(stack, name, params);
}

export const showUnsupported = (text = localizedStrings.Commons.unsupported): void =>
  showSnackbar(text, SnackbarStatus.Information);

function open(findIn: (root: State) => Target | undefined, refusal?: string): boolean {
  const root = navigationRef.getRootState();
  const target = root && findIn(root);
  if (!target) {
    showUnsupported(refusal);
    return false;
  }
  // Goes back to the screen if it is open already. Without new parameters it keeps its own.
  navigationRef.dispatch(CommonActions.navigate(target.name, target.params, { pop: true, merge: !target.params }));
  return true;
}

export const openAppRoute = (name: string, params?: object): boolean =>
  open((root) => findTarget(root, getAppRoutes(), name, params));

/** The tab or flow in front, unless something lies over it. */
function stackInUse(root: State): string | undefined {
  const front = focusedRoute(root);
  return front?.name === 'Tabs' ? front.state && focusedRoute(front.state)?.name : front?.name;
}

/** For links, which name the stack that they open in. */
export function openInStack(stack: StackName, name: string, params?: object): boolean {
  const routes = getAppRoutes();
  const route = routes[name];
  const isThere = isBuilt(routes, stack) && route !== undefined && holds(route, stack);
  const isLoginTooWeak = route?.link?.needsFullLogin && hasOtpLogin(store.getState().login);
  const findIn = (root: State) => {
    if (!isThere || isLoginTooWeak || !stacksWithinReach(root).includes(stack)) return undefined;
    // Within its own stack the screen is opened directly: by way of the root, a screen that holds the customer would be
    // closed without being asked.
    const isOpen = stackInUse(root) === stack && focusedStates(root).some((state) => knows(state, name));
    return isOpen ? { name, params } : within(stack, name, params);
  };
  return open(findIn, isThere ? localizedStrings.OTP.link_restriction : undefined);
}
