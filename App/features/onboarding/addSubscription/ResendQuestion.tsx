import { useStrings } from '../../../localization';
import { InfoModal } from '../../../ui/sheet/InfoModal';

type ResendQuestionProps = { msisdn: string; isVisible: boolean; onDismiss: () => void; onConfirm: () => void };

export function ResendQuestion({ msisdn, onConfirm, ...rest }: ResendQuestionProps) {
  const { title, message, button_title } = useStrings().AddSubscriptionVerify.alert;
  return (
    <InfoModal
      {...rest}
      title={title}
      message={`${message.before} ${msisdn}${message.end}`}
      renderButton
      buttonTitle={button_title}
      onButtonTap={onConfirm}
      renderCloseButton={false}
    />
  );
}
