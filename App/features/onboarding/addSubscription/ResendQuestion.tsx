import { useStrings } from '@/localization';
import { InfoModal } from '@/ui/sheet/InfoModal';
import { trackStep } from './flow';

type ResendQuestionProps = { msisdn: string; isVisible: boolean; onDismiss: () => void; onConfirm: () => void };

export function ResendQuestion({ msisdn, onConfirm, ...rest }: ResendQuestionProps) {
  const { title, message, button_title } = useStrings().AddSubscriptionVerify.alert;
  const confirm = () => {
    onConfirm();
    trackStep('SentNewVerificationCodeForAddingSubscription');
  };
  return (
    <InfoModal
      {...rest}
      title={title}
      message={`${message.before} ${msisdn}${message.end}`}
      renderButton
      buttonTitle={button_title}
      onButtonTap={confirm}
      renderCloseButton={false}
    />
  );
}
