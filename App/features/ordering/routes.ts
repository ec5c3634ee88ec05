import type { RouteTable } from '../../shell/routes';

const stacks = ['FeedTab', 'ShopTab'] as const;

export const orderingRoutes: RouteTable = {
  ChangeSubscription: {
    getComponent: async () => (await import('./changePlan/ChangeSubscriptionScreen')).ChangeSubscriptionScreen,
    stacks,
  },
  ChangeSubscriptionDetail: {
    getComponent: async () =>
      (await import('./changePlan/ChangeSubscriptionDetailScreen')).ChangeSubscriptionDetailScreen,
    stacks,
  },
  ChangeSubscriptionSelectTierScreen: {
    getComponent: async () =>
      (await import('./changePlan/ChangeSubscriptionSelectTierScreen')).ChangeSubscriptionSelectTierScreen,
    stacks,
  },
  ChangeSubscriptionConfirm: {
    getComponent: async () =>
      (await import('./changePlan/ChangeSubscriptionConfirmScreen')).ChangeSubscriptionConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
};
