import type { RouteTable } from '@/shell/routes';
import type { SubscriptionUserScreens } from './screens';

export const subscriptionUserRoutes: RouteTable<SubscriptionUserScreens> = {
  'Subscription.ChangeUser': {
    getComponent: async () => (await import('./ChangeSubscriptionUserScreen')).ChangeSubscriptionUserScreen,
    stacks: ['FeedTab', 'Onboarding'],
  },
  'Subscription.ChangeUserConfirm': {
    getComponent: async () => (await import('./ChangeUserConfirmScreen')).ChangeUserConfirmScreen,
    stacks: ['Main', 'Onboarding'],
    presentation: 'transparentModal',
  },
  'Subscription.ChangeUserAddress': {
    getComponent: async () =>
      (await import('./ChangeSubscriptionUserAddressScreen')).ChangeSubscriptionUserAddressScreen,
    stacks: ['FeedTab'],
  },
  'Subscription.ChangeUserAddressConfirm': {
    getComponent: async () => (await import('./ChangeUserAddressConfirmScreen')).ChangeUserAddressConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
};
