import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { formatDate } from '@/foundation/dates';
import { upperFirst } from '@/foundation/formatting';
import { DateFormatType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import {
  getNotificationData,
  type NotificationItem,
  NotificationPriority,
  NotificationType,
} from '@/session/state/notifications';
import type { UserNotificationItem } from '@/session/state/userNotifications';
import { useColors, useDarkMode } from '@/ui/base/appearance';
import { Body, Caption, Label } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { Icon } from '@/ui/icons/Icon';
import { RowLayout } from '@/ui/rows/RowLayout';
import { getNotificationColor } from './sources';

type RowProps<Notice> = { notification: Notice; onPress: () => void };

export function Notification({ notification, onPress }: RowProps<NotificationItem>) {
  const { type, priority, timestamp } = notification;
  const { Description, FinalText, title, shortBody } = getNotificationData(notification);
  const isOperational = type === NotificationType.EAPMessage;
  const heading = isOperational ? Description : title;
  return (
    <NoticeRow
      priority={priority}
      isRead={notification.isRead}
      heading={heading}
      headingLines={isOperational ? 3 : undefined}
      date={upperFirst(formatDate(timestamp, hasTime(timestamp) ? DateFormatType.DayWithTime : DateFormatType.Day))}
      spokenAs={[heading, formatDate(timestamp, DateFormatType.Day)].filter(Boolean).join('. ')}
      onPress={onPress}
    >
      {isOperational ? (
        <Body numberOfLines={2}>{FinalText}</Body>
      ) : (
        <RowLayout trailing={<Icon type="Arrow" />}>
          <Body numberOfLines={2}>{shortBody}</Body>
        </RowLayout>
      )}
    </NoticeRow>
  );
}

/** Our own notices are dated by the day alone. */
const hasTime = (timestamp: string) => timestamp?.length > '2027-01-31'.length;

export const UserNotification = ({ notification, onPress }: RowProps<UserNotificationItem>) => (
  <NoticeRow
    priority={NotificationPriority.Info}
    isRead={notification.isRead}
    heading={notification.heading}
    spokenAs={[notification.heading, notification.information, notification.text].filter(Boolean).join('. ')}
    onPress={onPress}
  >
    {notification.information ? <Body>{notification.information}</Body> : null}
    <Body numberOfLines={2}>{notification.text}</Body>
  </NoticeRow>
);

type NoticeRowProps = {
  priority: NotificationPriority;
  isRead?: boolean;
  heading?: string;
  headingLines?: number;
  date?: string;
  spokenAs: string;
  onPress: () => void;
  children: ReactNode;
};

function NoticeRow({
  priority,
  isRead = false,
  heading,
  headingLines,
  date,
  spokenAs,
  onPress,
  children,
}: NoticeRowProps) {
  const { surface, divider } = useColors();
  const { notificationAccessiblityHint, unread } = useStrings().Notification;
  const color = getNotificationColor(priority, useDarkMode());
  const { hole, markAsRead } = useReadMark(isRead);
  const press = () => {
    markAsRead();
    onPress();
  };
  return (
    <AnimatedTapView
      accessibilityLabel={isRead ? spokenAs : `${unread}. ${spokenAs}`}
      accessibilityHint={notificationAccessiblityHint}
      testID="notificationInfo"
      onPress={press}
      style={[styles.row, { backgroundColor: surface, borderBottomColor: divider }]}
    >
      <View style={styles.header}>
        <View style={[styles.dot, { backgroundColor: color }]}>
          <Animated.View style={[styles.hole, { backgroundColor: surface }, hole]} />
        </View>
        <View style={styles.texts}>
          <Label numberOfLines={headingLines} style={styles.heading}>
            {heading}
          </Label>
          {date ? <Caption style={styles.date}>{date}</Caption> : null}
        </View>
      </View>
      {children}
    </AnimatedTapView>
  );
}

/** A full dot for what is new, a ring for what has been read. */
function useReadMark(isRead: boolean) {
  const scale = useSharedValue(isRead ? 1 : 0.01);
  const turnInto = (size: number) => scale.set(withTiming(size, { easing: Easing.bezier(0.19, 1, 0.22, 1) }));
  useEffect(() => turnInto(isRead ? 1 : 0), [isRead]);
  const hole = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return { hole, markAsRead: () => turnInto(1) };
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  row: { paddingHorizontal: lg, paddingVertical: md, borderBottomWidth: 1, gap: sm },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: sm },
  dot: { width: 12, height: 12, borderRadius: 6, marginTop: 7, alignItems: 'center', justifyContent: 'center' },
  hole: { width: 6, height: 6, borderRadius: 3 },
  // Where both don't fit side by side, the date stands below.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: sm },
  heading: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
  date: { fontWeight: FontWeight.Bold, marginTop: 3 },
});
