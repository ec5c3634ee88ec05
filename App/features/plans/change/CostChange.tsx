import { InfoList } from '@/cms/InfoList';
import { useStrings } from '@/localization';
import { getCampaignDisclaimer } from '../offerings/campaignDisclaimers';
import type { Offering } from '../offerings/offering';
import { getOfferingFlags, hasCampaignDiscount } from '../offerings/offeringRules';

type CostChangeProps = {
  plan: Offering;
  /** What the new plan costs a month, with the agreement if that is chosen. */
  price: number;
  /** What the current plan costs a month. Null when there is nothing to compare with. */
  currentPrice: number | null;
};

/** What another plan does to the monthly costs, at first and after a campaign. */
export function CostChange({ plan, price, currentPrice }: CostChangeProps) {
  const { ChangeSubscriptionDetails, OrderSubscription } = useStrings();
  return (
    <>
      {currentPrice !== null &&
        getOfferingFlags(plan).isRegular &&
        ChangeSubscriptionDetails.changeToText(plan.name, currentPrice < price, Math.abs(price - currentPrice))}
      {hasCampaignDiscount(plan) && (
        <InfoList listItems={[getCampaignDisclaimer(plan, OrderSubscription.confirm.disclaimers)]} />
      )}
    </>
  );
}
