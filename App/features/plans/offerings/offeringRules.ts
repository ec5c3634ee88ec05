import type { OrderCost } from '@/features/ordering';
import { getYearsSince } from '@/foundation/dates';
import { getPrice } from '@/foundation/prices';
import type { Price, SubscriptionServiceOffering, SubscriptionServiceOfferingItem } from '@/foundation/records';
import { getSimBindingCapability, getSimBindingDiscountDirectly } from '@/foundation/subscriptions';
import { OfferingType, SubscriptionServiceType } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { Offering } from './offering';

// What kind of plan it is

export function getOfferingFlags(offering: Offering) {
  const { offeringType } = offering;
  return {
    isRegular: offeringType === OfferingType.Regular,
    isTavikLite: offeringType === OfferingType.TavikLite,
    isTavikPlus: offeringType === OfferingType.TavikPluss,
    isAgeRestricted: isAgeRestrictedOffering(offering),
    isTavikJunior: offeringType === OfferingType.Nubo || offeringType === OfferingType.NuboPluss,
    isTavikJuniorPluss: offeringType === OfferingType.NuboPluss,
    isTavikJuniorPremium: offeringType === OfferingType.TavikJuniorPremium,
    isTavikUng: offeringType === OfferingType.Varo,
    isCampaignPrice: hasCampaignDiscount(offering),
    isNesto: offeringType === OfferingType.Nesto,
  };
}

export const isAgeRestrictedOffering = ({ eligibilityInfo }: Offering): boolean =>
  (eligibilityInfo?.upperAgeLimit ?? 0) > 0;

export const isTooOld = (age: number, upperAgeLimit?: number | null): boolean =>
  !!upperAgeLimit && age >= upperAgeLimit;

export const isUserTooOld = (offering: Offering, birthDate: Date | string | null | undefined): boolean =>
  isAgeRestrictedOffering(offering) && isTooOld(getYearsSince(birthDate), offering.eligibilityInfo?.upperAgeLimit);

// What it costs

const isSamePrice = (one: Price, other: Price | undefined) =>
  one.includingVAT === other?.includingVAT &&
  one.excludingVAT === other.excludingVAT &&
  one.vatPercentage === other.vatPercentage;

/** Whether the price may change after the campaign. As long as the later price isn't known, it may. */
export const mayCostElseAfterCampaign = ({ campaignInfo, price }: Offering): boolean =>
  !campaignInfo?.monthlyFeeAfterCampaign || !isSamePrice(campaignInfo.monthlyFeeAfterCampaign, price);

export const hasCampaignDiscount = (offering: Offering): boolean =>
  getPriceAfterCampaign(offering) !== undefined && mayCostElseAfterCampaign(offering);

/** With VAT for everybody. */
export function getPriceAfterCampaign({ campaignInfo }: Offering): number | undefined {
  if (!campaignInfo?.isCampaign || !campaignInfo.monthlyFeeAfterCampaign) return undefined;
  return getPrice(campaignInfo.monthlyFeeAfterCampaign);
}

/** Nothing when the change is free of charge. */
export const getTerminationFee = (offering: Offering | undefined, excludeVat: boolean): number | undefined =>
  getPrice(offering?.terminationInfo?.terminationFee, excludeVat) || undefined;

/** The annual agreement that an offering can be taken with, unless the server leaves out what it saves. */
export function getSimBindingOffer({ capabilitiesInfo }: Offering) {
  const capability = getSimBindingCapability(capabilitiesInfo?.offeringCapabilities);
  const discount = getSimBindingDiscountDirectly(capability);
  return capability && !Number.isNaN(discount) ? { capability, discount } : undefined;
}

/** What an order costs on top of the offering. */
export function getAdditionalCosts(
  { arsavtale }: Pick<StringTypes['OrderSubscription']['confirm'], 'arsavtale'>,
  simBindingDiscount: number,
  tierItem?: SubscriptionServiceOfferingItem | null,
  excludeVat = false,
): OrderCost[] {
  const costs: OrderCost[] = [];
  if (simBindingDiscount > 0) costs.push({ name: arsavtale, price: -simBindingDiscount });
  if (tierItem) costs.push({ name: tierItem.name, price: getPrice(tierItem.priceInformation?.price, excludeVat) });
  return costs;
}

// Tiers and ids

/** The plan as its details describe it. What they leave out comes from the list: a breakage fee, for example. */
export const addDetails = (offering: Offering, details: Offering): Offering => ({
  ...offering,
  ...Object.fromEntries(Object.entries(details).filter(([, value]) => value !== null)),
});

export const getTieredSubscriptionServiceOffering = (
  offering: Offering | null | undefined,
): SubscriptionServiceOffering | undefined =>
  offering?.bundleInfo?.subscriptionServiceOfferings?.find(({ type }) => type === SubscriptionServiceType.Tiered);

export const hasTieredSubscriptionServiceOffering = (offering: Offering): boolean =>
  getTieredSubscriptionServiceOffering(offering) !== undefined;

export const findTier = (offering: Offering, id: string | undefined): SubscriptionServiceOfferingItem | undefined =>
  getTieredSubscriptionServiceOffering(offering)?.subscriptionServiceOfferings?.find((tier) => tier.id === id);

export const getOfferingById = (id: string, offerings: readonly Offering[]): Offering | undefined =>
  offerings.find((offering) => offering.id === id);

type Choice = {
  offering: Offering;
  serviceOfferingItem?: SubscriptionServiceOfferingItem | null;
  simBinding: boolean;
};

/** The id to order by. Undefined if the agreement was chosen and the offering doesn't come with it. */
export function getOfferingId({ offering, serviceOfferingItem, simBinding }: Choice): string | undefined {
  if (simBinding) return getSimBindingOffer(offering)?.capability.activationId;
  return serviceOfferingItem?.id || offering.id;
}
