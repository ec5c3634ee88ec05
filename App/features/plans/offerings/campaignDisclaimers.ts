import type { InfoListItem } from '@/cms/InfoList';
import { getPrice } from '@/foundation/prices';
import type { StringTypes } from '@/localization';
import { IconScale } from '@/ui/icons/Icon';
import type { Offering } from './offering';
import { getOfferingFlags, hasCampaignDiscount } from './offeringRules';

type OrderDisclaimerTexts = StringTypes['OrderSubscription']['confirm']['disclaimers'];

const info = (textContent: InfoListItem['textContent']): InfoListItem => ({
  icon: 'Info',
  iconScale: IconScale.Medium,
  textContent,
});

export function getCampaignDisclaimer({ price, campaignInfo }: Offering, texts: OrderDisclaimerTexts): InfoListItem {
  const after = getPrice(campaignInfo?.monthlyFeeAfterCampaign);
  const increase = Math.max(after - getPrice(price), 0);
  return info(() => texts.campaign(campaignInfo?.campaignPeriodMonths ?? 0, after, increase));
}

/** What to note before ordering an offering as a new subscription. */
export function getBuyNewSubscriptionDisclaimers(offering: Offering, texts: OrderDisclaimerTexts): InfoListItem[] {
  const disclaimers: InfoListItem[] = [];
  if (hasCampaignDiscount(offering)) disclaimers.push(getCampaignDisclaimer(offering, texts));
  if (getOfferingFlags(offering).isTavikJuniorPremium) disclaimers.push(info(() => texts.tavikJuniorPremium()));
  return disclaimers;
}
