/*
 * Tells the customer about the offering's upper age limit, with 0 in the text when the offering
 * states none.
 */
import type { Offering } from '@/features/plans';
import { useStrings } from '@/localization';
import { InfoBox } from '@/ui/boxes/InfoBox';

export function AgeNotice({ offering }: { offering: Offering }) {
  const { ageRestricted } = useStrings().OrderSubscription.offeringDetails;
  return <InfoBox testID="ageError" text={ageRestricted(offering.eligibilityInfo?.upperAgeLimit ?? 0)} />;
}
