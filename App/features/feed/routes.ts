import type { RouteTable } from '@/shell/routes';
import type { FeedScreens } from './screens';

export const feedRoutes: RouteTable<FeedScreens> = {
  Feed: {
    getComponent: async () => (await import('./FeedScreen')).FeedScreen,
    loadAhead: async () => (await import('./FeedScreen')).loadAhead(),
    stacks: ['FeedTab'],
    link: { path: 'feed' },
  },
  AddSubscriptionScreen: {
    getComponent: async () => (await import('./AddSubscriptionScreen')).AddSubscriptionScreen,
    stacks: ['FeedTab'],
    link: { path: 'products/offerings' },
  },
  Notifications: {
    getComponent: async () => (await import('./notifications/Notifications')).Notifications,
    stacks: ['FeedTab'],
  },
  VolteGuideScreen: {
    getComponent: async () => (await import('./volte/VolteSetupGuideScreen')).VolteSetupGuideScreen,
    stacks: ['FeedTab'],
  },
  NotificationAlert: {
    getComponent: async () => (await import('./notifications/NotificationAlert')).NotificationAlert,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  TavikNetworkInformationModal: {
    getComponent: async () => (await import('./header/TavikNetworkInformationModal')).TavikNetworkInformationModal,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
};
