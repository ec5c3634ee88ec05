import type { RouteTable } from '@/shell/routes';
import type { UsageScreens } from './screens';

export const usageRoutes: RouteTable<UsageScreens> = {
  UsageDetails: {
    getComponent: async () => (await import('./quota/SubscriptionUsageDetails')).SubscriptionUsageDetails,
    stacks: ['FeedTab'],
    link: { path: 'usage/widget/subscription' },
  },
  DetailedUsageScreen: {
    getComponent: async () => (await import('./DetailedUsageScreen')).DetailedUsageScreen,
    stacks: ['FeedTab'],
  },
  'Subscription.Details.Costs': {
    getComponent: async () => (await import('./costs/SubscriptionCostDetailsScreen')).SubscriptionCostDetailsScreen,
    stacks: ['FeedTab'],
  },
  CostDetails: {
    getComponent: async () => (await import('./totalCosts/TotalCostsDetailsScreen')).TotalCostsDetailsScreen,
    stacks: ['InvoicesTab'],
  },
};
