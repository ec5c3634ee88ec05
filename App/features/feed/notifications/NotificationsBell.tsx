import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import type { BellNews } from '@/artwork/bells';
import { RingingBell } from '@/artwork/RingingBell';
import { useStrings } from '@/localization';
import { giveHaptic } from '@/platform/haptics';
import {
  getHightestNotificationPriority,
  hasNotificationBeenRead,
  type NotificationItem,
  NotificationPriority,
} from '@/session/state/notifications';
import { hasUserNotificationBeenRead } from '@/session/state/userNotifications';
import { useAppSelector } from '@/session/store/store';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { BubbleTreeAnimation } from './BubbleTreeAnimation';
import type { ToggleIsOpen } from './WithNotificationOpenToggle';

const isUnread = ({ isRead }: { isRead?: boolean }): boolean => !isRead;

/** The bell looks as the most urgent unread notice demands. The operator's notices for the user have no urgency. */
export function bellNewsOf(notices: readonly NotificationItem[]): BellNews {
  const highest = getHightestNotificationPriority(notices.filter(isUnread));
  if (highest === NotificationPriority.Warning) return 'warning';
  return highest === NotificationPriority.Happy ? 'happy' : 'info';
}

type NotificationsBellProps = {
  isOpen: boolean;
  /** The feed's first load is under way. */
  isParentLoading: boolean;
  toggleIsOpen: ToggleIsOpen;
  style?: StyleProp<ViewStyle>;
};

export function NotificationsBell({ isOpen, isParentLoading, toggleIsOpen, style }: NotificationsBellProps) {
  const { bellAccessibilityLabel } = useStrings().Notification;
  const notices = useAppSelector(
    (state) => state.notifications.notificationList,
    (before, now) => !hasNotificationBeenRead(before, now),
  );
  const { notifications: userNotices } = useAppSelector(
    (state) => state.userNotifications,
    (before, now) => !hasUserNotificationBeenRead(before, now),
  );
  // At 1 the bell rests and has no badge, as it should when nothing is new.
  const progress = useSharedValue(1);

  useEffect(() => {
    if ([...notices, ...userNotices].some(isUnread)) {
      giveHaptic('impactMedium');
      toggleIsOpen(true);
      progress.set(0);
      progress.set(withTiming(0.5, { duration: 2200 }));
    } else {
      progress.set(withTiming(1, { duration: 2000 }));
    }
    // The user may close the card again: it opens by itself only when there is something new.
  }, [notices, userNotices, isParentLoading]);

  if (isParentLoading || notices.length + userNotices.length === 0) return null;
  return (
    <View style={style}>
      <BubbleTreeAnimation isVisible={isOpen} />
      <AnimatedTapView
        increasedScaling
        onPress={() => toggleIsOpen()}
        accessibilityLabel={bellAccessibilityLabel}
        accessibilityState={{ expanded: isOpen }}
        testID="toggleNotificationCardButton"
      >
        <RingingBell news={bellNewsOf(notices)} progress={progress} />
      </AnimatedTapView>
    </View>
  );
}
