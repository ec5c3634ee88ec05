import { useStrings } from '@/localization';
import { InfoBox } from '@/ui/boxes/InfoBox';

/** The numbers that the customer has reported as missing, and that customer service is looking for. */
export function ReportedNumbers({ numbers }: { numbers: readonly string[] }) {
  const { subFakeMessage, csInformed } = useStrings().AppIntroWizard.screens.subscriptionListing;
  const last = numbers.at(-1);
  if (!last) return null;
  const rest = numbers.slice(0, -1).join(', ');
  return <InfoBox text={rest ? csInformed({ rest, last }) : subFakeMessage(last)} />;
}
