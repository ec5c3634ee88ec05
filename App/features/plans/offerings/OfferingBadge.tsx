import type { StringTypes } from '@/localization';
import { Badge, type BadgeTheme } from '@/ui/rows/Badge';
import { BadgeLevel, type Offering } from './offering';

type OfferingBadgeProps = { label: string; colorTheme: BadgeTheme };

export const OfferingBadge = ({ label, colorTheme }: OfferingBadgeProps) => <Badge label={label} theme={colorTheme} />;

/** The editors' badge wins over that of a campaign. */
export function badgeOf(
  { enrichment, campaignInfo }: Offering,
  { OrderSubscription, Commons }: StringTypes,
): OfferingBadgeProps | undefined {
  const texts = OrderSubscription.offeringList.badge;
  switch (enrichment?.badge || undefined) {
    case undefined:
      return campaignInfo?.isCampaign ? { label: Commons.campaign, colorTheme: 'soothing' } : undefined;
    case BadgeLevel.New:
      return { label: texts.new, colorTheme: 'sincere' };
    case BadgeLevel.BestSeller:
      return { label: texts.bestSeller, colorTheme: 'soothing' };
    default:
      return { label: texts.campaign, colorTheme: 'soothing' };
  }
}
