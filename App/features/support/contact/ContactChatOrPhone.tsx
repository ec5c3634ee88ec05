import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDateInNorway } from '@/foundation/dates';
import { logger } from '@/foundation/logger';
import { openUrl } from '@/foundation/openUrl';
import { useNow } from '@/foundation/useNow';
import type { ContactPoint } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { chat } from '@/platform/chat';
import { Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, ErrorCard, LoaderView } from '@/ui/boxes/cards';
import { usePressOnce } from '@/ui/changes/usePressOnce';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ListRow } from '@/ui/rows/ListRow';
import { InfoModal } from '@/ui/sheet/InfoModal';
import { ContactHeader } from './ContactSupportCard';
import { type ContactInformation, useFetchContactInfo, useRefetchInForeground } from './contactInformation';
import { NumberToDial } from './NumberToDial';
import {
  getClosedAlertMessage,
  getOpeningHoursString,
  isOpen,
  listOpeningHours,
  type OpeningHours,
} from './openingHours';
import { openFreshchat } from './startChat';

export type ContactChatOrPhoneProps = {
  contactPoint: ContactPoint;
  title?: string;
  subtitle?: string;
  phoneButtonLabel?: string;
  isLoggedIn?: boolean;
  /** Tells customer care who writes in the chat. */
  introducesUser?: boolean;
  /** Whether a press outside the opening hours shows those, in place of calling or opening the chat. */
  showClosedAlert?: boolean;
  customChatTags?: readonly string[];
  trackContactByPhone?: () => unknown;
  trackContactByPhoneWhenClosed?: () => unknown;
  trackContactByChat?: () => unknown;
  trackContactByChatWhenClosed?: () => unknown;
};

/** The ways to talk to customer care, with the hours in which somebody answers. */
export function ContactChatOrPhone(props: ContactChatOrPhoneProps) {
  const { Commons, CustomerService } = useStrings();
  const { data, isLoading, refetch } = useFetchContactInfo(props.contactPoint);
  useRefetchInForeground(refetch);

  if (!data) {
    if (isLoading) return <LoaderView />;
    return <ErrorCard title={Commons.errorTitle} message={CustomerService.errorDataFetchMessage} refetch={refetch} />;
  }
  // Browsers have no chat, nor has an app that was built without the chat's own kit.
  const information = chat() ? data : { ...data, openingHoursChat: null };
  if (!information.openingHoursChat && !information.openingHoursPhone) return null;
  return <ContactSection {...props} information={information} />;
}

type Alert = { title: string; message: string };

function ContactSection({ information, ...props }: ContactChatOrPhoneProps & { information: ContactInformation }) {
  const { openingHoursPhone: phoneHours, openingHoursChat: chatHours, phoneNumber } = information;
  const { title, subtitle, phoneButtonLabel } = props;
  const { chat: chatTexts, phone: phoneTexts } = useStrings().CustomerService;
  const [alert, setAlert] = useState<Alert & { isVisible: boolean }>({ title: '', message: '', isVisible: false });
  const show = (texts: Alert) => setAlert({ ...texts, isVisible: true });
  const { isStarting, startChat } = useChatStart(props, chatHours, show);
  const call = useCall(props, phoneHours, phoneNumber, show);
  const areSeparate = !isEqual(phoneHours, chatHours);

  return (
    <Card testID="contactChatOrPhoneSection" style={styles.card}>
      {title ? <ContactHeader title={title} subtitle={subtitle} /> : null}
      {chatHours && (
        <>
          <Hours heading={areSeparate && phoneHours ? chatTexts.title : undefined} hours={chatHours} />
          <Button
            type={ButtonType.Tertiary}
            fullWidth
            leftIcon="Chat"
            label={chatTexts.buttonLabel}
            accessibilityHint={chatTexts.accessibilityHint}
            loading={isStarting}
            onPress={startChat}
            testID="customerServiceChat"
          />
        </>
      )}
      {phoneHours && (
        <>
          {areSeparate && <Hours heading={chatHours ? phoneTexts.title : undefined} hours={phoneHours} />}
          <NumberToDial number={phoneNumber} />
          <Button
            type={ButtonType.Tertiary}
            fullWidth
            leftIcon="Phone"
            label={phoneButtonLabel || phoneTexts.buttonLabel}
            onPress={call}
            testID="customerServicePhone"
          />
        </>
      )}
      <InfoModal {...alert} onDismiss={() => setAlert({ ...alert, isVisible: false })} />
    </Card>
  );
}

function Hours({ heading, hours }: { heading?: string; hours: OpeningHours }) {
  const strings = useStrings();
  const now = getDateInNorway(useNow());
  return (
    <View>
      {heading ? <Heading style={styles.heading}>{heading}</Heading> : null}
      {listOpeningHours(hours, strings, now).map((day) => (
        <OpeningHoursRow key={day.label} {...day} />
      ))}
    </View>
  );
}

type OpeningHoursRowProps = { label: string; openingTime?: string | null; closingTime?: string | null };

export const OpeningHoursRow = ({ label, openingTime, closingTime }: OpeningHoursRowProps) => (
  <ListRow showValueBelow label={label} value={getOpeningHoursString(openingTime, closingTime, useStrings().Commons)} />
);

type Hours = OpeningHours | null | undefined;

function useCall(
  { showClosedAlert = true, trackContactByPhone, trackContactByPhoneWhenClosed }: ContactChatOrPhoneProps,
  hours: Hours,
  phoneNumber: string | null | undefined,
  show: (alert: Alert) => void,
) {
  const strings = useStrings();
  const { closedTitle, phone } = strings.CustomerService;
  return async () => {
    trackContactByPhone?.();
    if (hours && showClosedAlert && !isOpen(hours)) {
      trackContactByPhoneWhenClosed?.();
      show({ title: closedTitle, message: getClosedAlertMessage(hours, strings) });
      return;
    }
    const isTaken = phoneNumber && (await openUrl(`tel:${phoneNumber}`, { counted: false }));
    if (!isTaken) show({ title: phone.errorTitle, message: phone.errorMessage });
  };
}

const chatRestMs = 1000;

function useChatStart(props: ContactChatOrPhoneProps, hours: Hours, show: (alert: Alert) => void) {
  const { showClosedAlert = true, isLoggedIn = true, introducesUser = false, customChatTags } = props;
  const strings = useStrings();
  const { closedTitle, chat: texts } = strings.CustomerService;
  const [isStarting, setIsStarting] = useState(false);
  const pressOnce = usePressOnce();

  const startChat = async () => {
    if (hours && showClosedAlert && !isOpen(hours)) {
      props.trackContactByChatWhenClosed?.();
      show({ title: closedTitle, message: getClosedAlertMessage(hours, strings) });
      return;
    }
    setIsStarting(true);
    props.trackContactByChat?.();
    try {
      await openFreshchat({ isLoggedIn, introducesUser, customChatTags, strings });
    } catch (error) {
      logger.error(error);
      show({ title: texts.errorTitle, message: texts.chat_failed });
    }
    // The chat takes a moment to cover the button.
    setTimeout(() => setIsStarting(false), chatRestMs);
  };
  return { isStarting, startChat: () => pressOnce(startChat) };
}

const styles = StyleSheet.create({
  card: { padding: paddingAndMargin.lg, gap: paddingAndMargin.md },
  heading: { fontSize: 18 },
});
