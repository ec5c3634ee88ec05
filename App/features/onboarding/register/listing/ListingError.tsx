import { useStrings } from '@/localization';
import { InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { finishedNavigation } from '../finishedNavigation';

/** Whoever can't see the list still has a way on. */
export function ListingError({ onRetry }: { onRetry: () => void }) {
  const texts = useStrings().AppIntroWizard.screens.emptySubscriptions;
  return (
    <>
      <InfoBoxWithRetryButton
        strings={{ title: texts.fetchErrorTitle, text: texts.fetchErrorBody, retryButton: texts.retry }}
        onRetry={onRetry}
      />
      <Button type={ButtonType.Outline} fullWidth label={texts.goToApp} onPress={finishedNavigation} />
    </>
  );
}
