import { useState } from 'react';
import { useNow } from '@/foundation/useNow';
import { useStrings } from '@/localization';
import { useGetUserQuery } from '@/session/queries/generated/user';
import { useIsOtpLogin } from '@/session/store/hooks';
import { useAppSelector } from '@/session/store/store';
import { AnimatedTitle } from './AnimatedTitle';
import { greeting } from './greeting';

type FeedTitleProps = {
  /** Replaces the greeting. */
  title?: string;
  /** The notices are unfolded. */
  isOpen: boolean;
  isParentLoading: boolean;
};

export function FeedTitle({ title, isOpen, isParentLoading }: FeedTitleProps) {
  const { Feed, Notification } = useStrings();
  const { data: user } = useGetUserQuery(undefined, { skip: useIsOtpLogin() });
  const count = useAppSelector(
    ({ notifications, userNotifications }) =>
      (notifications.notificationList?.length ?? 0) + (userNotifications.notifications?.length ?? 0),
  );

  // Keeps its last text while it disappears: without any notices left, that would otherwise be "0 notifications".
  const [message, setMessage] = useState('');
  const isVisible = isOpen && count > 0 && !isParentLoading;
  const newMessage = Notification.numNotifications(count);
  if (isVisible && message !== newMessage) setMessage(newMessage);

  const hour = new Date(useNow()).getHours();
  const shownTitle = title ?? greeting(hour, user?.firstName, Feed);
  return <AnimatedTitle title={shownTitle} message={message} isVisible={isVisible} />;
}
