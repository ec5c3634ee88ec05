import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MissingPerson } from '@/artwork/MissingPerson';
import { ThemedSanityImage } from '@/cms/images';
import { ActionButtonType } from '@/foundation/vocabulary';
import { useLocalized, useStrings } from '@/localization';
import { keyOfPlanOrder, type PlanOrder } from '@/session/accepted/planOrder';
import { useAccepted } from '@/session/accepted/useAccepted';
import { watchSession } from '@/session/currentSession';
import { api, apiUrls } from '@/session/requests/endpoints';
import { FetchContainer, type FetchResult } from '@/session/requests/FetchContainer';
import { AlwaysLightMode } from '@/ui/base/appearance';
import { Body, Subtitle } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { usePressOnce } from '@/ui/changes/usePressOnce';
import { Button, ButtonType, ExitButton } from '@/ui/controls/Button';
import { ExternalLinkButton } from '@/ui/controls/links';
import {
  getNotificationAction,
  NotificationAction,
  type SubscriptionNotification,
  trackNotification,
} from './noticeActions';
import { idOfNotice, isPutAway, notePutAway } from './noticesPutAway';

/** The server's notices about one subscription. Without any, nothing is drawn. */
export function SubscriptionNotifications({ subscriptionId }: { subscriptionId: number }) {
  const { strings, getLanguage } = useLocalized();
  const [notices, setNotices] = useState<SubscriptionNotification[]>([]);
  const pressOnce = usePressOnce();
  // When the annual agreement has been renewed, the operator may go on listing the notice that asks for that.
  const isRenewed = useAccepted<PlanOrder | undefined>(keyOfPlanOrder(subscriptionId), undefined).value === 'renewal';
  const shown = notices.filter(({ action }) => !isRenewed || action !== NotificationAction.RebindSimAgreement);

  const show = ({ data }: FetchResult<SubscriptionNotification[] | null>, isRenewal: boolean) => {
    const received = (data || []).filter((notice) => !isPutAway(subscriptionId, notice));
    if (!isRenewal) for (const notice of received) trackNotification('GotNotification', notice);
    setNotices(received);
  };
  const idOf = (notice: SubscriptionNotification) => idOfNotice(subscriptionId, notice);
  const remove = (gone: SubscriptionNotification) =>
    setNotices((held) => held.filter((notice) => idOf(notice) !== idOf(gone)));
  /**
   * Called once a notice is done with, by its dismissal or its button. A load may have brought it back before the
   * operator had answered, so it is removed again.
   */
  const putAway = (notice: SubscriptionNotification) => {
    notePutAway(subscriptionId, notice);
    remove(notice);
  };
  const dismiss = async (notice: SubscriptionNotification) => {
    const isSameSession = watchSession();
    trackNotification('DismissedNotification', notice);
    remove(notice);
    try {
      await sendDismissal(subscriptionId, notice);
    } catch {
      // The notice comes back with a later load.
      return;
    }
    if (isSameSession()) putAway(notice);
  };

  return (
    <FetchContainer<FetchResult<SubscriptionNotification[]>>
      fetch={{ url: apiUrls.unreadNotifications(subscriptionId, getLanguage()), isList: true }}
      onSuccess={show}
    >
      {({ isLoading, error }) =>
        !isLoading &&
        !error &&
        shown.map((notice) => {
          const action = getNotificationAction(notice, {
            subscriptionId,
            texts: strings.SubscriptionNotifications.actions,
            remove: () => putAway(notice),
          });
          return (
            <SubscriptionNotificationBox
              key={idOf(notice)}
              title={notice.heading}
              text={notice.text}
              buttonText={action?.label}
              buttonType={action?.type}
              onPressButton={action?.onPress}
              graphic={getNotificationGraphic(notice)}
              // Not awaited, so that the next notice can be put away before the operator has answered.
              onDismiss={() => pressOnce(() => void dismiss(notice))}
              style={styles.notice}
            />
          );
        })
      }
    </FetchContainer>
  );
}

function sendDismissal(subscriptionId: number, { id, personalizationNotificationId }: SubscriptionNotification) {
  const dismissal = personalizationNotificationId
    ? api.dismissPersonalizationNotification(subscriptionId, personalizationNotificationId)
    : api.dismissNotification(subscriptionId, id);
  return dismissal.POST();
}

function getNotificationGraphic({ id, icon }: SubscriptionNotification): ReactNode {
  if (id === 'USERROLE_NOTIFICATION') return <MissingPerson />;
  return icon ? <ThemedSanityImage image={icon} width={61} height={61} /> : null;
}

type SubscriptionNotificationBoxProps = {
  title?: string;
  text?: string;
  buttonText?: string;
  buttonType?: ActionButtonType;
  graphic?: ReactNode;
  onDismiss?: () => void;
  onPressButton?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function SubscriptionNotificationBox({
  title,
  text,
  buttonText,
  buttonType = ActionButtonType.Regular,
  graphic,
  onDismiss,
  onPressButton,
  style,
}: SubscriptionNotificationBoxProps) {
  const { closeButton } = useStrings().SnackBar;
  const NoticeButton = buttonType === ActionButtonType.Link ? ExternalLinkButton : Button;
  return (
    <AlwaysLightMode>
      <View style={[styles.box, style]}>
        <View style={[styles.header, onDismiss && styles.besideCross]}>
          {graphic}
          <Subtitle style={styles.title}>{title}</Subtitle>
        </View>
        <Body>{text}</Body>
        {onPressButton && buttonText ? (
          <NoticeButton
            type={ButtonType.Secondary}
            fullWidth
            label={buttonText}
            onPress={onPressButton}
            style={styles.button}
          />
        ) : null}
        {onDismiss && <ExitButton accessibilityLabel={closeButton} onPress={onDismiss} style={styles.cross} />}
      </View>
    </AlwaysLightMode>
  );
}

const { sm, md, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  notice: { marginBottom: md },
  box: { backgroundColor: palette.yellow90, borderRadius: 4, padding: md },
  header: { flexDirection: 'row', alignItems: 'center', gap: sm, marginBottom: sm },
  besideCross: { marginRight: xl },
  title: { flex: 1 },
  button: { marginTop: md },
  cross: { position: 'absolute', top: md, right: md },
});
