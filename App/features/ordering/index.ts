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
} from './confirm/OrderSuccessHeader';
export { getOrderConfirmMontlyCost, getOrderConfirmOneTimeCost, type OrderCost, totalOf } from './confirm/orderCosts';
export type { OrderFailureBody } from './confirm/orderFailure';
export { useAgreement } from './confirm/useAgreement';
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
