import { isDigits } from '@/foundation/formatting';
import { openRoute, type ScreenFor } from '@/foundation/navigation';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import {
  UserNotificationAction,
  type UserNotificationItem,
  type UserNotificationType,
} from '@/session/state/userNotifications';
import type { AppDispatch } from '@/session/store/store';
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

/** The id of a notice about a change of ownership is that of the subscription. */
function openForSubscription(route: ScreenFor<{ subscriptionId: number }>, [id = '']: readonly string[]): void {
  if (id && isDigits(id)) openRoute(route, { subscriptionId: Number(id) });
}

type Perform = (notice: UserNotificationItem, dispatch: AppDispatch) => unknown;

/** Feedback is given in the notice itself, which then has no such button. */
const performers: Record<Exclude<UserNotificationAction, typeof UserNotificationAction.Feedback>, Perform> = {
  updateConsents: ({ notificationIds, notificationType }, dispatch) =>
    openRoute('Consents') && dispatch(dismissUserNotification(notificationIds[0], notificationType)),
  changeOwnershipCurrentOwner: ({ notificationIds }) =>
    openForSubscription('Subscription.OwnerApproveChangeOwnership', notificationIds),
  changeOwnershipNewOwner: ({ notificationIds }) =>
    openForSubscription('Subscription.NewOwnerApproveChangeOwnership', notificationIds),
  pilvoGift: () => openRoute('PilvoGiftingScreen'),
};

/** Carries out what the button of a notice promises. */
export function handleAction(notice: UserNotificationItem, dispatch: AppDispatch): void {
  const { action } = notice;
  if (action && action !== UserNotificationAction.Feedback) performers[action](notice, dispatch);
}
