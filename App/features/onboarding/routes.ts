/*
 * Collects the routes of onboarding: the stacks that a screen is listed for and how its component
 * is obtained. The entries with `import()` load their module on demand. The table of the
 * registration wizard is spread in last, so its entry would win if a name occurred in both.
 */
import type { RouteTable } from '@/shell/routes';
import { registerRoutes } from './register/routes';
import type { OnboardingScreens } from './screens';
import { WelcomeScreen } from './WelcomeScreen';

export const onboardingRoutes: RouteTable<OnboardingScreens> = {
  // Not loaded on demand like the others: it is the first page that is seen without a login.
  Welcome: { getComponent: async () => WelcomeScreen, stacks: ['Welcome'] },
  'Subscription.Add': {
    getComponent: async () => (await import('./addSubscription/AddByNumberScreen')).AddByNumberScreen,
    stacks: ['FeedTab', 'ProfileTab', 'Onboarding'],
  },
  'Subscription.AddVerify': {
    getComponent: async () =>
      (await import('./addSubscription/AddSubscriptionVerifyScreen')).AddSubscriptionVerifyScreen,
    stacks: ['FeedTab', 'ProfileTab', 'Onboarding'],
  },
  BankIDScreen: {
    getComponent: async () => (await import('./bankId/BankIDScreen')).BankIDScreen,
    stacks: ['FeedTab', 'ProfileTab', 'ShopTab', 'KycStack'],
  },
  ...registerRoutes,
};
