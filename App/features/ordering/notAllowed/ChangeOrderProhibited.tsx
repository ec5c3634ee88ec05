import type { StyleProp, ViewStyle } from 'react-native';
import { joinStrings } from '@/foundation/formatting';
import type { SubscriptionFields } from '@/foundation/subscriptions';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { SectionInfoBox } from '@/ui/boxes/InfoBox';
import { ErrorMessage } from '@/ui/boxes/InfoMessage';
import { useFrozenNotice } from '@/ui/boxes/useStatusNotice';
import type { NotAllowedReason } from './reasons';

type Administrator = { name?: string | null };

type ChangeOrderProhibitedProps = Partial<NotAllowedReason> & {
  message: string;
  /** Needed to name its administrators. If it is frozen, the customer is told who can reopen it, and nothing else. */
  subscription?: SubscriptionFields;
  administrators?: readonly Administrator[];
  overrideStrings?: { ownerHelp?: string; contactCs?: string; separator?: string };
  withBackButton?: boolean;
  hideVarededu?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Tells why something can't be ordered or changed; a reason can be spread into it. */
export function ChangeOrderProhibited({ subscription, ...message }: ChangeOrderProhibitedProps) {
  const frozenNotice = useFrozenNotice(subscription);
  if (frozenNotice) return <SectionInfoBox text={frozenNotice} />;
  const { id } = subscription ?? {};
  if (!message.showAdministrators || id === undefined) return <Message {...message} />;
  return <MessageWithAdministrators key={id} {...message} subscriptionId={id} />;
}

type MessageProps = Omit<ChangeOrderProhibitedProps, 'subscription'>;

/** The message stands without names until they are loaded, and if that fails. */
function MessageWithAdministrators({ subscriptionId, ...message }: MessageProps & { subscriptionId: number }) {
  const { state: administrators = message.administrators } = api.subscriptionAdmins(subscriptionId).useGet();
  return <Message {...message} administrators={administrators} />;
}

function Message({
  message,
  administrators = [],
  showSetOwnerHelp,
  showContactCustomerService,
  overrideStrings,
  withBackButton,
  hideVarededu = false,
  testID,
  style,
}: MessageProps) {
  const { ownerHelp, contactCs, separator } = { ...useStrings().Errors.prohibitReasons, ...overrideStrings };
  const names = joinStrings(
    administrators.map(({ name }) => name),
    ', ',
    separator,
  );
  const text = [message, names && `(${names})`, showSetOwnerHelp && ownerHelp, showContactCustomerService && contactCs]
    .filter(Boolean)
    .join(' ');

  if (hideVarededu) return <SectionInfoBox text={text} testID={testID} style={style} />;
  return (
    <ErrorMessage
      message={text}
      varededuMood={VarededuMood.Nervous}
      withBackButton={withBackButton}
      testID={testID}
      style={style}
    />
  );
}
