export { AgreementBox } from './confirm/AgreementBox';
export { OrderConfirm, type OrderConfirmProps } from './confirm/OrderConfirm';
export { BankIdViewWithErrorHandler } from './confirm/OrderConfirmBankId';
export { OrderConfirmContent } from './confirm/OrderConfirmContent';
export { OrderConfirmProductContent } from './confirm/OrderConfirmProductContent';
export { OrderSuccessHeader, OrderSuccessTitleAndDescription } from './confirm/OrderSuccessHeader';
export { getOrderConfirmMontlyCost, getOrderConfirmOneTimeCost, type OrderCost, totalOf } from './confirm/orderCosts';
export type { OrderFailureBody } from './confirm/orderFailure';
export { useOrderConfirmTerms } from './confirm/useOrderConfirmTerms';
export { useTermsCheck } from './confirm/useTermsCheck';
export { ChangeOrderProhibited } from './notAllowed/ChangeOrderProhibited';
export {
  cannotChangeDueToInvalidSubscriptionStatusReason,
  cannotChangeDueToPrioritySubscriptionReason,
  defaultNotAllowedReasonValues,
  getCommonIOrderableChangeNotAllowedReason,
  NotAllowedCheck,
  type NotAllowedReason,
} from './notAllowed/reasons';
