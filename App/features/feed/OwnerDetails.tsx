import type { CallbackRegistry } from '../../foundation/callbackRegistry';
import { InfoBoxType, VarededuMood } from '../../foundation/vocabulary';
import { useStrings } from '../../localization';
import { useGetCustomerQuery } from '../../session/api/generated/customer';
import { paddingAndMargin } from '../../ui/base/tokens';
import { InfoBox } from '../../ui/infoBox';
import { Place } from './places';

/** What somebody who pays for others sees in place of a subscription. */
export function OwnerDetails({ refreshRegistry }: { refreshRegistry: CallbackRegistry }) {
  const { data: customer } = useGetCustomerQuery();
  return (
    <>
      <InfoBox
        type={InfoBoxType.White}
        varededuMood={VarededuMood.Smiling}
        text={useStrings().OwnerDetails.infoBox}
        style={{ marginBottom: paddingAndMargin.md }}
      />
      <Place name="VasCard" isOwner customerNumber={customer?.customerNumber} refreshRegistry={refreshRegistry} />
      <Place name="FamilyCard" />
    </>
  );
}
