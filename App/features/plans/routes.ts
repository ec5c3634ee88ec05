import type { RouteTable } from '@/shell/routes';
import type { ChangePlanScreens } from './change/screens';

const stacks = ['FeedTab', 'ShopTab'] as const;

export const planRoutes: RouteTable<ChangePlanScreens> = {
  ChangeSubscription: {
    getComponent: async () => (await import('./change/ChangeSubscriptionScreen')).ChangeSubscriptionScreen,
    stacks,
    link: { path: 'products/offerings/change' },
  },
  ChangeSubscriptionDetail: {
    getComponent: async () => (await import('./change/ChangeSubscriptionDetailScreen')).ChangeSubscriptionDetailScreen,
    stacks,
  },
  ChangeSubscriptionSelectTierScreen: {
    getComponent: async () =>
      (await import('./change/ChangeSubscriptionSelectTierScreen')).ChangeSubscriptionSelectTierScreen,
    stacks,
  },
  ChangeSubscriptionConfirm: {
    getComponent: async () =>
      (await import('./change/ChangeSubscriptionConfirmScreen')).ChangeSubscriptionConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
};
