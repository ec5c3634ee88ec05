import { InfoBoxType, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Cards } from './Cards';
import { Place } from './places';

/** What somebody who pays for others sees in place of a subscription. */
export function OwnerDetails() {
  return (
    <Cards>
      <InfoBox
        type={InfoBoxType.White}
        varededuMood={VarededuMood.Smiling}
        text={useStrings().OwnerDetails.infoBox}
        style={{ marginBottom: paddingAndMargin.md }}
      />
      <Place name="VasCard" isOwner />
      <Place name="FamilyCard" />
    </Cards>
  );
}
