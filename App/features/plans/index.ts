export { getChangeSubscriptionDisclaimers } from './change/changeDisclaimers';
export { hasCustomerInvoiceAddress, hasTavikAddress } from './change/customerAddress';
export { fetchSubscriptionCost } from './change/planRequests';
export { trackChangeSubscriptionImpression } from './change/tracking';
export { useFamilyCheck } from './change/useFamilyCheck';
export { usePlanOrder } from './change/usePlanOrder';
export { getBuyNewSubscriptionDisclaimers } from './offerings/campaignDisclaimers';
export { getHardcodedFeaturesAndLimitations } from './offerings/features';
export { OfferingDetails } from './offerings/OfferingDetails';
export { OfferingItem } from './offerings/OfferingItem';
export { OfferingList } from './offerings/OfferingList';
export type { Offering } from './offerings/offering';
export { byAscendingDataVolume } from './offerings/offeringOrder';
export {
  findTier,
  getAdditionalCosts,
  getOfferingFlags,
  getOfferingId,
  getSimBindingOffer,
  hasTieredSubscriptionServiceOffering,
  isTooOld,
  isUserTooOld,
} from './offerings/offeringRules';
export { RecommendedOffering } from './offerings/RecommendedOffering';
export { SelectTierPage } from './offerings/SelectTierPage';
export { TierSelectorRadioGroup } from './offerings/TierSelector';
export { ToggleButtons } from './offerings/ToggleButtons';
