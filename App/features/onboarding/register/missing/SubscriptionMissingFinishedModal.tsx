import { useStrings } from '@/localization';
import { LastDialog } from '../LastDialog';

export function SubscriptionMissingFinishedModal({ onDismiss }: { onDismiss: () => void }) {
  const texts = useStrings().AppIntroWizard.screens.subscriptionMissingFinishedModal;
  return <LastDialog {...texts} onDismiss={onDismiss} />;
}
