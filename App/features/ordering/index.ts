export { getChangeSubscriptionDisclaimers } from './changePlan/changeDisclaimers';
export { hasCustomerInvoiceAddress, hasTavikAddress } from './changePlan/customerAddress';
export { FamilyStateChange, type FamilyStateChangeProps } from './changePlan/FamilyStateChange';
export { fetchSubscriptionCost } from './changePlan/planRequests';
export { trackChangeSubscriptionImpression } from './changePlan/tracking';
export { AgreementBox, type AgreementBoxProps } from './confirm/AgreementBox';
export { createListItem } from './confirm/disclaimers';
export { OrderConfirm, type OrderConfirmProps } from './confirm/OrderConfirm';
export { BankIdViewWithErrorHandler } from './confirm/OrderConfirmBankId';
export { OrderConfirmContent, type OrderConfirmContentProps } from './confirm/OrderConfirmContent';
export {
  OrderConfirmProductContent,
  type OrderConfirmProductContentProps,
} from './confirm/OrderConfirmProductContent';
export {
  OrderSuccessHeader,
  OrderSuccessTitleAndDescription,
  type OrderSuccessTitleAndDescriptionProps,
} from './confirm/OrderSuccess';
export { getOrderConfirmMontlyCost, getOrderConfirmOneTimeCost, type OrderCost } from './confirm/orderCosts';
export type { OrderFailureBody } from './confirm/orderFailure';
export { useOrderConfirmTerms } from './confirm/useOrderConfirmTerms';
export { ChangeOrderProhibited, type ChangeOrderProhibitedProps } from './notAllowed/ChangeOrderProhibited';
export {
  cannotChangeDueToInvalidSubscriptionStatusReason,
  cannotChangeDueToPrioritySubscriptionReason,
  defaultNotAllowedReasonValues,
  getCommonIOrderableChangeNotAllowedReason,
  NotAllowedCheck,
  type NotAllowedOptions,
  type NotAllowedReason,
  type OrderableItem,
} from './notAllowed/reasons';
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
