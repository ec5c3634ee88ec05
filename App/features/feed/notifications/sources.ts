import { logger } from '@/foundation/logger';
import { USER_NOTIFICATION, USER_NOTIFICATION_DISMISS } from '@/session/requests/actionTypes';
import { ApiRequestDispatcherAction } from '@/session/requests/dispatcher';
import { api, apiUrls } from '@/session/requests/endpoints';
import { NotificationPriority } from '@/session/state/notifications';
import type { UserNotificationType } from '@/session/state/userNotifications';
import { palette } from '@/ui/base/tokens';

const shouldLogError = () => false;

/** What the operator has to tell the signed-in user, in one of the app's languages. */
export function getUserNotifications(language: string): ApiRequestDispatcherAction {
  logger.breadcrumb('get_user_notification');
  return new ApiRequestDispatcherAction({
    ...api.userNotifications(language).asRequest('GET'),
    actionType: USER_NOTIFICATION,
    shouldLogError,
  });
}

/** The notice is gone from the phone at once; the operator brings it up again after a time of its own choosing. */
export function dismissUserNotification(
  notificationId: string | undefined,
  notificationType: UserNotificationType,
): ApiRequestDispatcherAction {
  logger.breadcrumb('dismiss_user_notification');
  return new ApiRequestDispatcherAction({
    actionType: USER_NOTIFICATION_DISMISS,
    options: {
      url: apiUrls.dismissUserNotification,
      method: 'POST',
      data: { notificationType, notificationIds: [notificationId], dismissType: 'hideUntil' },
    },
    secure: true,
    shouldLogError,
    customValues: { notificationId },
  });
}

const colors: Partial<Record<NotificationPriority, readonly [light: string, dark: string]>> = {
  [NotificationPriority.Warning]: [palette.red40, palette.red50],
  [NotificationPriority.Happy]: [palette.green30, palette.green50],
  [NotificationPriority.Info]: [palette.yellow30, palette.yellow50],
};

export function getNotificationColor(priority: NotificationPriority | undefined, useDarkMode: boolean): string {
  return colors[priority ?? NotificationPriority.Unknown]?.[useDarkMode ? 1 : 0] ?? palette.grey50;
}
