import type { RouteTable } from '../../shell/routes';

export const onboardingRoutes: RouteTable = {
  Welcome: {
    getComponent: async () => (await import('./WelcomeScreen')).WelcomeScreen,
    stacks: ['Welcome'],
    isFirst: true,
  },
  'Subscription.Add': {
    getComponent: async () => (await import('./addSubscription/AddSubscriptionScreen')).AddSubscriptionScreen,
    stacks: ['FeedTab', 'ProfileTab', 'Onboarding'],
  },
  'Subscription.AddVerify': {
    getComponent: async () =>
      (await import('./addSubscription/AddSubscriptionVerifyScreen')).AddSubscriptionVerifyScreen,
    stacks: ['FeedTab', 'ProfileTab', 'Onboarding'],
  },
  BankIDScreen: {
    getComponent: async () => (await import('./bankId/BankIDScreen')).BankIDScreen,
    stacks: ['FeedTab', 'ProfileTab', 'ShopTab'],
  },
};
