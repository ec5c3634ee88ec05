import { useStrings } from '@/localization';
import { InfoBox } from '@/ui/boxes/InfoBox';

/** What customer service has been told about already. */
export function ReportedNumbers({ numbers }: { numbers: readonly string[] }) {
  const { subFakeMessage, csInformed } = useStrings().AppIntroWizard.screens.subscriptionListing;
  const last = numbers.at(-1);
  if (!last) return null;
  const rest = numbers.slice(0, -1).join(', ');
  return <InfoBox text={rest ? csInformed({ rest, last }) : subFakeMessage(last)} />;
}
