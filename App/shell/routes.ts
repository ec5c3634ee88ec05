import type { FunctionComponent } from 'react';

/** All stacks, each with its first screen: the three groups of the root, the tabs, and two flows. */
export const firstScreens = {
  Welcome: 'Welcome',
  Onboarding: 'Onboarding.Register.AppIntroWizard',
  Main: 'Tabs',
  FeedTab: 'Feed',
  InvoicesTab: 'Invoices',
  ProfileTab: 'Profile',
  SupportTab: 'CustomerService',
  ShopTab: 'Shop',
  NewSubSaleStack: 'New.Subscription.Sale.OfferingListScreen',
  KycStack: 'KycDialogScreen',
} as const;
export type StackName = keyof typeof firstScreens;

export type NavigationGroup = 'Welcome' | 'Onboarding' | 'Main';
export const tabs = ['FeedTab', 'InvoicesTab', 'ProfileTab', 'SupportTab', 'ShopTab'] as const;
export type TabName = (typeof tabs)[number];
export const flows = ['NewSubSaleStack', 'KycStack'] as const;

export type Presentation = 'transparentModal' | 'fullScreenModal';

/** The address by which links from outside open a screen. */
export interface Link {
  /** A segment that begins with ":" is the parameter of that name; others come from the query. */
  path: string;
  /** Where it opens, when that is not the first stack of the route. */
  stack?: StackName;
  /** Parameters are texts unless they are read here; `subscriptionId` is always a number. */
  parse?: Record<string, (text: string) => unknown>;
  /** Opens for somebody without an active subscription, too. */
  withoutSubscription?: boolean;
  /** Shows personal data, which a login with a one-time code doesn't open. */
  needsFullLogin?: boolean;
}

/** `Params` is what the screen is told. */
export interface Route<Params = never> {
  /** Loads the screen with all that only it needs; called when the screen is first opened. */
  getComponent: () => Promise<
    FunctionComponent<{ navigation: never; route: { key: string; name: never; params: Params } }>
  >;
  /** Asks for the data of a tab's first screen ahead of its drawing, as soon as there is a login to ask with. */
  loadAhead?: () => Promise<void>;
  /** The stacks that can open it. Modals belong to the groups of the root, where they cover the tab bar. */
  stacks: readonly StackName[];
  link?: Link;
  /** Without one the screen is pushed. */
  presentation?: Presentation;
  /** Further stacks, which push it whatever its presentation. */
  pushedIn?: readonly StackName[];
}

/** What a feature brings: a route for each of its screens. */
export type RouteTable<Screens = Record<string, never>> = { readonly [Name in keyof Screens]: Route<Screens[Name]> };

interface StackEntry {
  name: string;
  route: Route;
  presentation?: Presentation;
}

export const holds = ({ stacks, pushedIn }: Route, stack: StackName): boolean =>
  stacks.includes(stack) || Boolean(pushedIn?.includes(stack));

/** The screens that a stack registers, its first one leading. */
export function entriesOf(routes: RouteTable, stack: StackName): StackEntry[] {
  const entries = Object.entries(routes)
    .filter(([, route]) => holds(route, stack))
    .map(([name, route]) => ({
      name,
      route,
      presentation: route.pushedIn?.includes(stack) ? undefined : route.presentation,
    }));
  const isFirst = ({ name }: StackEntry) => name === firstScreens[stack];
  return [...entries.filter(isFirst), ...entries.filter((entry) => !isFirst(entry))];
}

/** Whether a stack can be opened: some feature has to bring its first screen. */
export const isBuilt = (routes: RouteTable, stack: StackName): boolean => {
  const first = routes[firstScreens[stack]];
  return first !== undefined && holds(first, stack);
};

let appRoutes: RouteTable = {};

/** Every screen that can be opened in this app. */
export const getAppRoutes = (): RouteTable => appRoutes;

export function setAppRoutes(routes: RouteTable): void {
  appRoutes = routes;
}
