import { forgetOvrinOrder, usePendingOvrinState } from '@/features/dataproducts';
import { keyOfPlanOrder, type PlanOrder } from '@/session/accepted/planOrder';
import { noteAccepted, useAllAccepted } from '@/session/accepted/useAccepted';
import { useGetSubscriptionsBySubscriptionIdZurezeradaQuery as useAnnualAgreement } from '@/session/queries/generated/subscriptions';
import { useIsOtpLogin } from '@/session/store/hooks';

/**
 * The last order about a subscription's plan or its annual agreement, until the operator shows it. Either changes
 * what an order of the other would bring and cost, so the other has to wait until then.
 */
export function usePlanOrder(subscriptionId: number) {
  const id = keyOfPlanOrder(subscriptionId);
  const { currentData: agreement } = useAnnualAgreement(subscriptionId, { skip: useIsOtpLogin() });
  const shown = agreement && { offeringId: agreement.rebindOfferingId, endsOn: agreement.bindingExpirationDate };
  // Without an agreement, nothing that the operator shows tells that the order is through. The note stays until its
  // time is up then.
  const value = useAllAccepted()<typeof shown | PlanOrder>(id, shown ?? undefined);
  const ovrinOrder = usePendingOvrinState(subscriptionId, undefined);
  return {
    pending: typeof value === 'string' ? value : undefined,
    /** Set `isOtherPlan` for a renewal, too, if the agreement is renewed with another plan. */
    accept(order: PlanOrder, isOtherPlan = order === 'change of plan') {
      noteAccepted<typeof shown | PlanOrder>(id, shown, order);
      // Another plan comes without Ovrin, even if that has just been ordered.
      if (isOtherPlan && ovrinOrder === 'assigning') forgetOvrinOrder(subscriptionId);
    },
  };
}
