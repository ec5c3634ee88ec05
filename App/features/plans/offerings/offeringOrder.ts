import { Permission } from '@/foundation/vocabulary';
import type { Offering } from './offering';

const volumeOf = ({ dataVolumeInfo }: Offering) => dataVolumeInfo?.dataVolumeInBytes ?? 0;
const isOnCampaign = ({ campaignInfo }: Offering) => Boolean(campaignInfo?.isCampaign);

/** The cheaper one first, then the one on campaign. */
function byPrice(one: Offering, other: Offering): number {
  const difference = one.price && other.price ? one.price.excludingVAT - other.price.excludingVAT : 0;
  return difference || Number(isOnCampaign(other)) - Number(isOnCampaign(one));
}

export const byAscendingDataVolume = (one: Offering, other: Offering): number =>
  volumeOf(one) - volumeOf(other) || byPrice(one, other);

export const byDescendingDataVolume = (one: Offering, other: Offering): number =>
  volumeOf(other) - volumeOf(one) || byPrice(one, other);

export const getUpgradableOfferings = (offerings: readonly Offering[]): Offering[] =>
  offerings.filter((offering) => volumeOf(offering) !== 0);

export const getRecommendedOfferings = (offerings: readonly Offering[]): Offering[] =>
  offerings.filter(({ isRecommended }) => isRecommended);

export const getNotChangeableOfferings = (offerings: readonly Offering[]): Offering[] =>
  offerings.filter(({ changeInfo }) => changeInfo?.canChange !== Permission.allowed);

export interface OfferingGroups {
  recommendedOfferings: Offering[];
  similarOfferings: Offering[];
  otherOfferings: Offering[];
}

/** Up to two plans with more data than now, and one with less. */
function findSimilar(candidates: Offering[], current = 0): Offering[] {
  if (current <= 0) return [];
  const larger = candidates.filter((offering) => volumeOf(offering) > current).sort(byAscendingDataVolume);
  const smaller = candidates.filter((offering) => volumeOf(offering) < current).sort(byDescendingDataVolume);
  return [...larger.slice(0, 2), ...smaller.slice(0, 1)].sort(byDescendingDataVolume);
}

/** Each offering ends up in one group. */
export function splitOfferingsIntoGroups(
  offerings: readonly Offering[],
  subscription: { dataPackageSize?: number | null },
): OfferingGroups {
  const rest = offerings.filter(({ isRecommended }) => !isRecommended);
  const candidates = getUpgradableOfferings(rest);
  const similarOfferings = findSimilar(candidates, subscription.dataPackageSize ?? 0);
  const isOther = (offering: Offering) => !similarOfferings.includes(offering);
  return {
    recommendedOfferings: getRecommendedOfferings(offerings),
    similarOfferings,
    otherOfferings: [
      ...candidates.filter(isOther).sort(byDescendingDataVolume),
      ...rest.filter((offering) => !candidates.includes(offering)),
    ],
  };
}
