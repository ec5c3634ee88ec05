import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { InfoBox } from '@/ui/boxes/InfoBox';

/** Tells a child without any allowed numbers whom to ask. */
export function NobodyToCall({ ownername }: { ownername?: string | null }) {
  const { no_phones_added } = useStrings().TavikJunior.user;
  return <InfoBox varededuMood={VarededuMood.Nervous} text={no_phones_added(ownername)} />;
}
