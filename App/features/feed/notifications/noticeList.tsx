import { useState } from 'react';
import { openRoute } from '@/foundation/navigation';
import { type NotificationItem, readNotification } from '@/session/state/notifications';
import { readUserNotification, type UserNotificationItem } from '@/session/state/userNotifications';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { Notification, UserNotification } from './rows';
import { UserNotificationAlert } from './UserNotificationAlert';

export const useNotices = () => ({
  notices: useAppSelector((state) => state.notifications.notificationList),
  userNotices: useAppSelector((state) => state.userNotifications.notifications),
});

/** What a tap on a notice does: it counts as read, and a sheet shows the whole of it. */
export function useNoticeOpener(onOpen?: (notice: NotificationItem) => void) {
  const dispatch = useAppDispatch();
  const [selected, setSelected] = useState<UserNotificationItem>();
  return {
    openNotice(notice: NotificationItem) {
      dispatch(readNotification(notice.id));
      onOpen?.(notice);
      openRoute('NotificationAlert', { notification: notice });
    },
    openUserNotice(notice: UserNotificationItem) {
      setSelected(notice);
      dispatch(readUserNotification(notice.notificationIds[0] ?? ''));
    },
    /** The operator's notice for the user that is open in a sheet. */
    selected,
    deselect: () => setSelected(undefined),
  };
}

type NoticeListProps = { opener: ReturnType<typeof useNoticeOpener> };

export function NoticeRows({ opener }: NoticeListProps) {
  const { notices, userNotices } = useNotices();
  return (
    <>
      {notices.map((notice) => (
        <Notification key={notice.id} notification={notice} onPress={() => opener.openNotice(notice)} />
      ))}
      {userNotices.map((notice) => (
        <UserNotification
          key={notice.notificationIds[0]}
          notification={notice}
          onPress={() => opener.openUserNotice(notice)}
        />
      ))}
    </>
  );
}

/** Drawn beside the rows and not within one: the notice may leave the list while its sheet is open. */
export const SelectedNotice = ({ opener: { selected, deselect } }: NoticeListProps) =>
  selected && <UserNotificationAlert userNotification={selected} onClose={deselect} onDismiss={deselect} />;
