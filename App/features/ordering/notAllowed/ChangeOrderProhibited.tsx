import type { StyleProp, ViewStyle } from 'react-native';
import { joinStrings } from '../../../foundation/formatting';
import { VarededuMood } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { api } from '../../../session/endpoints';
import { useGetRequest } from '../../../session/requestHooks';
import { SectionInfoBox } from '../../../ui/InfoBox';
import { ErrorMessage } from '../../../ui/InfoMessage';
import type { NotAllowedReason } from './reasons';

type Administrator = { name?: string | null };

type ChangeOrderProhibitedProps = Partial<NotAllowedReason> & {
  message: string;
  /** Names the subscription's administrators. Given only when the reason asks for them. */
  subscriptionId?: number | null;
  administrators?: readonly Administrator[];
  overrideStrings?: { ownerHelp?: string; contactCs?: string; separator?: string };
  withBackButton?: boolean;
  hideVarededu?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Tells why something can't be ordered or changed; a reason can be spread into it. */
export function ChangeOrderProhibited({ subscriptionId, ...message }: ChangeOrderProhibitedProps) {
  if (subscriptionId == null) return <Message {...message} />;
  return <MessageWithAdministrators key={subscriptionId} {...message} subscriptionId={subscriptionId} />;
}

type MessageProps = Omit<ChangeOrderProhibitedProps, 'subscriptionId'>;

/** Without an answer the message stands alone. */
function MessageWithAdministrators({ subscriptionId, ...message }: MessageProps & { subscriptionId: number }) {
  const [{ data }] = useGetRequest<Administrator[]>(api.subscriptionAdmins(subscriptionId).url, { isList: true });
  return <Message {...message} administrators={data ?? message.administrators} />;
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
