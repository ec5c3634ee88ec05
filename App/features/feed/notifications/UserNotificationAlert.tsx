import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logger } from '@/foundation/logger';
import { trackScreen } from '@/foundation/screenTracking';
import { useStrings } from '@/localization';
import { NotificationPriority } from '@/session/state/notifications';
import { isFeedbackAction, isValidAction, type UserNotificationItem } from '@/session/state/userNotifications';
import { useAppDispatch } from '@/session/store/store';
import { useDarkMode } from '@/ui/base/appearance';
import { isIos, paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { useLeaveSheet } from '@/ui/sheet/useLeaveSheet';
import { getFeedPlaces } from '../places';
import { Notice, SheetContent } from './sheetContent';
import { dismissUserNotification, getNotificationColor } from './sources';
import {
  handleAction,
  trackDismissUserNotification,
  trackPerformUserNotificationAction,
} from './userNotificationActions';

type UserNotificationAlertProps = {
  userNotification: UserNotificationItem;
  onClose: () => void;
  onDismiss: () => void;
};

/** One of the operator's notices for the user. Closed, it stays in the list, unless she has given a rating in it. */
export function UserNotificationAlert({ userNotification: notice, onClose, onDismiss }: UserNotificationAlertProps) {
  const { action, actionText, notificationType, notificationIds, heading, information, text } = notice;
  const { remindMeLater, dontShowAgain } = useStrings().Notification;
  const { FeatureFeedback, trackFeedbackDismissed } = getFeedPlaces();
  const tag = isFeedbackAction(action) ? notice.auxiliaryData?.tag : undefined;
  const [hasRated, setHasRated] = useState(false);
  const [fullScreen, setFullScreen] = useState(false);
  const { sheet, leave } = useLeaveSheet();
  const dispatch = useAppDispatch();
  const color = getNotificationColor(NotificationPriority.Info, useDarkMode());

  useEffect(() => {
    trackScreen('UserNotificationAlert').catch((error) => logger.error(error));
  }, []);

  const dismiss = () => {
    dispatch(dismissUserNotification(notificationIds[0], notificationType));
    trackDismissUserNotification(notificationType);
    onDismiss();
  };
  const close = () =>
    leave(() => {
      if (hasRated) dismiss();
      onClose();
    });
  const putAway = () =>
    leave(() => {
      if (tag) trackFeedbackDismissed?.(tag);
      dismiss();
    });
  const act = () => {
    trackPerformUserNotificationAction(notificationType);
    onClose();
    handleAction(notice, dispatch);
  };

  return (
    <BottomSheet ref={sheet} showCloseButton fullScreen={fullScreen} noBottomInsets={fullScreen} onRequestClose={close}>
      <SheetContent>
        {tag && FeatureFeedback ? (
          <FeatureFeedback
            tag={tag}
            title={heading}
            icon="User"
            iconSize={1.5}
            onRatingChanged={() => setHasRated(true)}
            onInputFocus={() => setFullScreen(isIos)}
          />
        ) : (
          <Notice color={color} heading={heading} information={information} text={text} />
        )}
        <View style={styles.buttons}>
          {isValidAction(action) && <Button type={ButtonType.Secondary} fullWidth label={actionText} onPress={act} />}
          {!hasRated && (
            <Button
              type={ButtonType.Outline}
              fullWidth
              label={isFeedbackAction(action) ? dontShowAgain : remindMeLater}
              onPress={putAway}
            />
          )}
        </View>
      </SheetContent>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ buttons: { gap: paddingAndMargin.md } });
