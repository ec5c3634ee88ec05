import type { NotificationItem } from '@/session/state/notifications';

/** The feed and what opens from it, with what each screen is told. */
export type FeedScreens = {
  Feed: { scrollToTop?: boolean } | undefined;
  AddSubscriptionScreen: undefined;
  Notifications: undefined;
  VolteGuideScreen:
    | { subscriptionId?: number; previousPageLabel?: string; hasAnySubscriptionsThatNeedOsUpgrade?: boolean }
    | undefined;
  NotificationAlert: { notification: NotificationItem };
  TavikNetworkInformationModal: undefined;
};
