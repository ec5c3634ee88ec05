import { isDigits } from '../../../foundation/formatting';
import { openRoute, type ScreenFor } from '../../../foundation/navigation';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import {
  UserNotificationAction,
  type UserNotificationItem,
  type UserNotificationType,
} from '../../../session/state/userNotifications';
import type { AppDispatch } from '../../../session/store';
import { dismissUserNotification } from './sources';

const trackPerformed = (description: string) =>
  telemetry.trackPerformed({
    featureCategory: FeatureCategory.UserNotification,
    feature: 'UserNotification',
    description,
  });

export const trackDismissUserNotification = (type: UserNotificationType) => trackPerformed(`Dismiss :${type}`);
export const trackPerformUserNotificationAction = (type: UserNotificationType) =>
  trackPerformed(`Perform action :${type}`);

/** Notices about a change of ownership are named after the subscription. */
function openForSubscription(route: ScreenFor<{ subscriptionId: number }>, [id = '']: readonly string[]): void {
  if (id && isDigits(id)) openRoute(route, { subscriptionId: Number(id) });
}

/** Carries out what the button of a notice promises. */
export function handleAction(notice: UserNotificationItem, dispatch: AppDispatch): void {
  const { action, notificationIds, notificationType } = notice;
  switch (action) {
    case UserNotificationAction.UpdateConsents:
      if (openRoute('Consents')) dispatch(dismissUserNotification(notificationIds[0], notificationType));
      break;
    case UserNotificationAction.ChangeOwnershipCurrentOwner:
      openForSubscription('Subscription.OwnerApproveChangeOwnership', notificationIds);
      break;
    case UserNotificationAction.ChangeOwnershipNewOwner:
      openForSubscription('Subscription.NewOwnerApproveChangeOwnership', notificationIds);
      break;
    case UserNotificationAction.PilvoGift:
      openRoute('PilvoGiftingScreen');
  }
}
