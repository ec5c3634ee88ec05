import { Event, eventTracker } from '@/foundation/analytics';
import { logger } from '@/foundation/logger';
import { showSnackbar } from '@/foundation/snackbar';
import { useStrings } from '@/localization';
import { shareLink } from '@/platform/shareLink';
import { Card } from '@/ui/boxes/cards';
import { TapNavigationButton } from '@/ui/rows/navigationRow';

/** Lets the person tell others about the app, in their own name. */
export function ShareAppCard({ givenName }: { givenName?: string }) {
  const { Commons, ShareAppCard: texts } = useStrings();
  if (!givenName) return null;

  const shareApp = async () => {
    const { url, title } = texts;
    const outcome = await shareLink({ message: texts.message(givenName), url, title });
    if (outcome === 'copied') showSnackbar(Commons.text_copied_message);
    if (outcome === 'shared') eventTracker.track(Event.share, { item_id: 'GENERAL_SHARE', content_type: 'Text' });
  };
  return (
    <Card>
      <TapNavigationButton
        hideBorder
        label={texts.label}
        rightIcon="Share"
        testID="navigateToShareApp"
        onPress={() => shareApp().catch((error) => logger.info(error))}
      />
    </Card>
  );
}
