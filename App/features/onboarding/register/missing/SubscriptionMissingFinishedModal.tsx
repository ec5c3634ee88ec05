import { VarededuMood } from '../../../../foundation/vocabulary';
import { useStrings } from '../../../../localization';
import { InfoModal } from '../../../../ui/sheet/InfoModal';

export function SubscriptionMissingFinishedModal({ onDismiss }: { onDismiss: () => void }) {
  const { title, message, buttonTitle } = useStrings().AppIntroWizard.screens.subscriptionMissingFinishedModal;
  return (
    <InfoModal
      isVisible
      varededuMood={VarededuMood.Blink}
      title={title}
      message={message}
      renderButton
      buttonTitle={buttonTitle}
      onButtonTap={onDismiss}
      onDismiss={onDismiss}
      renderCloseButton={false}
    />
  );
}
