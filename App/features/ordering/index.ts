export { AgreementBox, type AgreementBoxProps } from './confirm/AgreementBox';
export { Confetti } from './confirm/Confetti';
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
export { TextWithIcon, type TextWithIconProps } from './confirm/TextWithIcon';
export { useOrderConfirmTerms } from './confirm/useOrderConfirmTerms';
export { ChangeOrderProhibited, type ChangeOrderProhibitedProps } from './notAllowed/ChangeOrderProhibited';
export {
  cannotChangeDueToInvalidSubscriptionStatusReason,
  cannotChangeDueToPrioritySubscriptionReason,
  defaultNotAllowedReasonValues,
  getCommonIOrderableChangeNotAllowedReason,
  isReason,
  NotAllowedCheck,
  type NotAllowedOptions,
  type NotAllowedReason,
  type OrderableItem,
} from './notAllowed/reasons';
