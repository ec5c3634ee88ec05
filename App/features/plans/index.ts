export { getChangeSubscriptionDisclaimers } from './change/changeDisclaimers';
export { hasCustomerInvoiceAddress, hasTavikAddress } from './change/customerAddress';
export { FamilyStateChange, type FamilyStateChangeProps } from './change/FamilyStateChange';
export { trackChangeSubscriptionImpression } from './change/tracking';
export { getBuyNewSubscriptionDisclaimers } from './offerings/campaignDisclaimers';
export { getHardcodedFeaturesAndLimitations } from './offerings/features';
export { OfferingDetails, type OfferingDetailsProps } from './offerings/OfferingDetails';
export { OfferingItem, type OfferingItemProps } from './offerings/OfferingItem';
export { OfferingList, type OfferingListProps } from './offerings/OfferingList';
export type { Offering } from './offerings/offering';
export { byAscendingDataVolume } from './offerings/offeringOrder';
export {
  getAdditionalCosts,
  getOfferingFlags,
  getOfferingId,
  getSimBindingOffer,
  getTieredSubscriptionServiceOffering,
  hasTieredSubscriptionServiceOffering,
  isTooOld,
  isUserTooOld,
} from './offerings/offeringRules';
export { RecommendedOffering, type RecommendedOfferingProps } from './offerings/RecommendedOffering';
export {
  TierSelector,
  type TierSelectorProps,
  TierSelectorRadioGroup,
  type TierSelectorRadioGroupProps,
} from './offerings/TierSelector';
export { ToggleButtons, type ToggleButtonsProps } from './offerings/ToggleButtons';
