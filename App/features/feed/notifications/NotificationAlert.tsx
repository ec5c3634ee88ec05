import { StyleSheet } from 'react-native';
import { eventTracker } from '@/foundation/analytics';
import { openRoute } from '@/foundation/navigation';
import { openUrl } from '@/foundation/openUrl';
import { useStrings } from '@/localization';
import {
  getNotificationData,
  type NotificationButton,
  NotificationButtonType,
  type NotificationItem,
  NotificationType,
} from '@/session/state/notifications';
import { useDarkMode } from '@/ui/base/appearance';
import { Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { TouchArea } from '@/ui/controls/TouchArea';
import { SectionBorder } from '@/ui/rows/sections';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { useLeaveSheet } from '@/ui/sheet/useLeaveSheet';
import { Notice, SheetContent } from './sheetContent';
import { getNotificationColor } from './sources';

type NotificationAlertProps = {
  route: { params: { notification: NotificationItem } };
  navigation: { goBack: () => void };
};

/** The sheet of one notice, a screen of its own over the current one. */
export function NotificationAlert({ route, navigation }: NotificationAlertProps) {
  const { sheet, leave } = useLeaveSheet();
  const close = () => leave(navigation.goBack);
  return (
    <BottomSheet ref={sheet} showCloseButton onRequestClose={close}>
      <NotificationAlertContent notification={route.params.notification} close={close} />
    </BottomSheet>
  );
}

type ContentProps = { notification: NotificationItem; close: () => unknown };

function NotificationAlertContent({ notification, close }: ContentProps) {
  const strings = useStrings().Notification;
  const color = getNotificationColor(notification.priority, useDarkMode());
  const { Description, FinalText, title, body } = getNotificationData(notification);
  const texts = {
    [NotificationType.EAPMessage]: { heading: Description, text: FinalText },
    [NotificationType.Regular]: { heading: title, text: body },
    [NotificationType.Unkown]: { information: strings.unknownNotification },
  };
  return (
    <SheetContent>
      <Notice color={color} {...(texts[notification.type] ?? texts[NotificationType.Unkown])} />
      {notification.buttons?.map((button, index) => (
        <NotificationAlertButton key={index} button={button} />
      ))}
      <Button type={ButtonType.Tertiary} fullWidth label={strings.close} onPress={close} />
    </SheetContent>
  );
}

function press({ type, tracking, screenWithData, url }: NotificationButton): void {
  if (type === NotificationButtonType.Navigation && screenWithData) {
    if (tracking) eventTracker.track(tracking.event);
    openRoute(screenWithData.routeName, screenWithData.params);
  } else if (type === NotificationButtonType.WebView) {
    openUrl(url);
  }
}

export const NotificationAlertButton = ({ button }: { button: NotificationButton }) => (
  <TouchArea accessibilityRole="button" accessibilityLabel={button.title} onPress={() => press(button)}>
    <SectionBorder />
    <Label style={styles.label}>{button.title}</Label>
  </TouchArea>
);

const styles = StyleSheet.create({
  label: { textAlign: 'center', paddingVertical: paddingAndMargin.lg },
});
