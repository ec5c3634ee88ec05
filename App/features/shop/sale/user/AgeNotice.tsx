import { useStrings } from '../../../../localization';
import { InfoBox } from '../../../../ui/InfoBox';
import type { Offering } from '../../../plans';

export function AgeNotice({ offering }: { offering: Offering }) {
  const { ageRestricted } = useStrings().OrderSubscription.offeringDetails;
  return <InfoBox testID="ageError" text={ageRestricted(offering.eligibilityInfo?.upperAgeLimit ?? 0)} />;
}
