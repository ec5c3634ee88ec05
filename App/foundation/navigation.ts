import { createNavigationContainerRef, type ParamListBase, StackActions } from '@react-navigation/native';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Every screen with what it is told; `App/routes.ts` gathers them. */
type Screens = ReactNavigation.RootParamList;
type ScreenName = keyof Screens;
export type ParamsOf<Name extends ScreenName> = Screens[Name];

/** The argument after a screen's name: its params, which can be left out where the screen needs none. */
type Told<Params> = undefined extends Params ? [params?: Params] : [params: Params];

/** The names of the screens that can be opened with these params. */
export type ScreenFor<Params> = { [Name in ScreenName]-?: Params extends Screens[Name] ? Name : never }[ScreenName];

/** Answers whether the screen can be opened from where the user is. */
type RouteOpener = (name: string, params?: object) => boolean;

/** Fails when the code of a screen can't be had, as in a browser without a connection. */
type CodeLoader = (name: string) => Promise<unknown>;

let opener: RouteOpener | undefined;
let loadCode: CodeLoader | undefined;

/** The shell, which knows what stack holds which screen, hands its rules in here. */
export function provideRouteOpener(provided: RouteOpener, loader?: CodeLoader): void {
  opener = provided;
  loadCode = loader;
}

/**
 * The one way to a screen, from anywhere: it opens in the nearest stack that holds it, else in the tab that does. A
 * screen that is open already is returned to. Does nothing before the navigation is ready.
 */
export function openRoute<Name extends ScreenName>(name: Name, ...[params]: Told<ParamsOf<Name>>): boolean {
  return navigationRef.isReady() && (opener?.(name, params) ?? false);
}

/**
 * Opens a screen that the user hasn't asked for. If its code can't be loaded, nothing happens: the screen would only
 * tell her that it has failed.
 */
export async function offerRoute(name: ScreenFor<undefined>): Promise<void> {
  try {
    await loadCode?.(name);
  } catch {
    return;
  }
  openRoute(name);
}

/**
 * Opens a screen and calls `onLeave` once: when the user has left it, or at once when it can't be opened. Before the
 * navigation is ready nothing happens at all.
 */
export function navigate<Name extends ScreenName>(name: Name, params: ParamsOf<Name>, onLeave?: () => void): void {
  if (!navigationRef.isReady()) return;
  const isThere = () => navigationRef.getCurrentRoute()?.name === name;
  if (!openRoute(name, params)) {
    onLeave?.();
    return;
  }
  if (!onLeave) return;
  // A screen in another tab may take several changes of the navigation state to open. Only one after the arrival can
  // mean that the user has left it.
  let hasArrived = isThere();
  const stopListening = navigationRef.addListener('state', () => {
    if (isThere()) hasArrived = true;
    else if (hasArrived) {
      stopListening();
      onLeave();
    }
  });
}

type Screen = { isFocused(): boolean; goBack(): void };

/** Closes a screen whose work is done, unless the user has left it or gone on in the meantime. */
export function closeIfShown(screen: Screen): void {
  if (screen.isFocused()) screen.goBack();
}

/** Where a finished order ends: the feed shows what it has changed. */
export const popToFeed = (): boolean => openRoute('Feed', { scrollToTop: true });

/** Back to the first screen of the stack that the user is in, usually that of a tab. */
export function popToStart(): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.popToTop());
}
