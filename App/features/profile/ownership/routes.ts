import type { RouteTable } from '@/shell/routes';
import type { OwnershipScreens } from './screens';

const stacks = ['FeedTab'] as const;
const sheet = { stacks: ['Main'], presentation: 'transparentModal' } as const;

export const ownershipRoutes: RouteTable<OwnershipScreens> = {
  'Subscription.NewOwnerInitChangeOwnership': {
    getComponent: async () => (await import('./NewOwnerInitChangeOwnershipScreen')).NewOwnerInitChangeOwnershipScreen,
    stacks,
    link: { path: 'subscriptions/change-ownership/split', needsFullLogin: true },
  },
  'Subscription.NewOwnerApproveChangeOwnership': {
    getComponent: async () =>
      (await import('./NewOwnerApproveChangeOwnershipScreen')).NewOwnerApproveChangeOwnershipScreen,
    stacks,
    link: { path: 'subscriptions/change-ownership', withoutSubscription: true },
  },
  'Subscription.OwnerInitChangeOwnership': {
    getComponent: async () => (await import('./OwnerInitChangeOwnershipScreen')).OwnerInitChangeOwnershipScreen,
    stacks,
    link: { path: 'subscriptions/change-ownership/merge', needsFullLogin: true },
  },
  'Subscription.OwnerApproveChangeOwnership': {
    getComponent: async () => (await import('./OwnerApproveChangeOwnershipScreen')).OwnerApproveChangeOwnershipScreen,
    stacks,
  },
  'Subscription.NewOwnerChangeOwnershipConfirm': {
    getComponent: async () =>
      (await import('./confirm/NewOwnerChangeOwnershipConfirmScreen')).NewOwnerChangeOwnershipConfirmScreen,
    ...sheet,
  },
  'Subscription.OwnerInitChangeOwnershipConfirm': {
    getComponent: async () =>
      (await import('./confirm/OwnerInitChangeOwnershipConfirmScreen')).OwnerInitChangeOwnershipConfirmScreen,
    ...sheet,
  },
  'Subscription.OwnerApproveChangeOwnershipConfirm': {
    getComponent: async () =>
      (await import('./confirm/ApproveChangeOwnershipConfirmScreen')).ApproveChangeOwnershipConfirmScreen,
    ...sheet,
  },
  'Subscription.DeclineChangeOwnershipConfirm': {
    getComponent: async () =>
      (await import('./confirm/DeclineChangeOwnershipConfirmScreen')).DeclineChangeOwnershipConfirmScreen,
    ...sheet,
  },
};
