import { type RouteTable, tabs } from '@/shell/routes';
import type { SupportScreens } from './screens';

export const supportRoutes: RouteTable<SupportScreens> = {
  CustomerService: {
    getComponent: async () => (await import('./SupportScreen')).SupportScreen,
    stacks: ['SupportTab', 'Welcome', 'Onboarding'],
  },
  DataSettingsGuideScreen: {
    getComponent: async () => (await import('./guides/DataSettingsGuideScreen')).DataSettingsGuideScreen,
    stacks: ['FeedTab', 'SupportTab', 'Welcome', 'Onboarding'],
  },
  FaqScreen: {
    getComponent: async () => (await import('./faq/FaqScreen')).FaqScreen,
    stacks: ['FeedTab', 'SupportTab', 'NewSubSaleStack', 'Welcome', 'Onboarding'],
    link: { path: 'products/offerings/faq', stack: 'NewSubSaleStack' },
  },
  GiveFeedbackScreen: {
    getComponent: async () => (await import('./feedback/GiveFeedbackScreen')).GiveFeedbackScreen,
    // Also opened from the question whether the customer likes the app, which may follow a change on any page.
    stacks: [...tabs, 'Welcome', 'Onboarding'],
  },
  'Subscription.CancelSubscription': {
    getComponent: async () => (await import('./CancelSubscriptionScreen')).CancelSubscriptionScreen,
    stacks: ['FeedTab'],
  },
  CustomerAppInformation: {
    getComponent: async () => (await import('./CustomerAppInformationScreen')).CustomerAppInformationScreen,
    stacks: ['Welcome', 'Onboarding', 'Main'],
    presentation: 'transparentModal',
  },
  CustomerSatisfactionModal: {
    getComponent: async () => (await import('./feedback/CustomerHappinessModalScreen')).CustomerHappinessModalScreen,
    stacks: ['Onboarding', 'Main'],
    presentation: 'transparentModal',
    pushedIn: ['NewSubSaleStack'],
  },
};
