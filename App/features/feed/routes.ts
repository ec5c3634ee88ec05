import type { RouteTable } from '../../shell/routes';

export const feedRoutes: RouteTable = {
  Feed: { getComponent: async () => (await import('./FeedScreen')).FeedScreen, stacks: ['FeedTab'] },
  AddSubscriptionScreen: {
    getComponent: async () => (await import('./AddSubscriptionScreen')).AddSubscriptionScreen,
    stacks: ['FeedTab'],
  },
  Notifications: {
    getComponent: async () => (await import('./notifications/NotificationCentre')).Notifications,
    stacks: ['FeedTab'],
  },
  VolteGuideScreen: {
    getComponent: async () => (await import('./volte/VolteSetupGuideScreen')).VolteSetupGuideScreen,
    stacks: ['FeedTab'],
  },
  NotificationAlert: {
    getComponent: async () => (await import('./notifications/NotificationAlertSheet')).NotificationAlert,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  TavikNetworkInformationModal: {
    getComponent: async () => (await import('./header/NetworkInformationModal')).TavikNetworkInformationModal,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
};
