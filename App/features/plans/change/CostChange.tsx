import { InfoList } from '@/cms/InfoList';
import { useStrings } from '@/localization';
import { getCampaignDisclaimer } from '../offerings/campaignDisclaimers';
import type { Offering } from '../offerings/offering';
import { getOfferingFlags, hasCampaignDiscount } from '../offerings/offeringRules';

type CostChangeProps = {
  plan: Offering;
  /** What the plan costs a month as it is chosen. */
  price: number;
  /** What it is compared with; null when that isn't known. */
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
