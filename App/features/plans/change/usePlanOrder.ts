import { forgetOvrinOrder, usePendingOvrinState } from '@/features/dataproducts';
import { keyOfPlanOrder, type PlanOrder } from '@/session/accepted/planOrder';
import { noteAccepted, useAllAccepted } from '@/session/accepted/useAccepted';
import { useGetSubscriptionsBySubscriptionIdZurezeradaQuery as useAnnualAgreement } from '@/session/api/generated/subscriptions';
import { useIsOtpLogin } from '@/session/store/hooks';

/**
 * The last order about a subscription's plan or its annual agreement, until the operator shows it. Each decides what the
 * other one orders and costs, so that has to wait.
 */
export function usePlanOrder(subscriptionId: number) {
  const id = keyOfPlanOrder(subscriptionId);
  const { currentData: agreement } = useAnnualAgreement(subscriptionId, { skip: useIsOtpLogin() });
  const shown = agreement && { offeringId: agreement.rebindOfferingId, endsOn: agreement.bindingExpirationDate };
  // Without an agreement nothing tells that the order is through.
  const value = useAllAccepted()<typeof shown | PlanOrder>(id, shown ?? undefined);
  const ovrinOrder = usePendingOvrinState(subscriptionId, undefined);
  return {
    pending: typeof value === 'string' ? value : undefined,
    /** An agreement can be renewed with another plan, too. */
    accept(order: PlanOrder, isOtherPlan = order === 'change of plan') {
      noteAccepted<typeof shown | PlanOrder>(id, shown, order);
      // Another plan comes without Ovrin, also where that has just been ordered.
      if (isOtherPlan && ovrinOrder === 'assigning') forgetOvrinOrder(subscriptionId);
    },
  };
}
