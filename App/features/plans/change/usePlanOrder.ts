import { useGetSubscriptionsBySubscriptionIdZurezeradaQuery as useAgreement } from '../../../session/api/generated/subscriptions';
import { useIsOtpLogin } from '../../../session/hooks';
import { forgetAccepted, noteAccepted, useAllAccepted } from '../../../session/useAccepted';

type PlanOrder = 'change of plan' | 'renewal';

/**
 * The last order about a subscription's plan or its annual agreement, until the operator shows it. Each decides what the
 * other one orders and costs, so that has to wait.
 */
export function usePlanOrder(subscriptionId: number) {
  const id = `agreement ${subscriptionId}`;
  const { currentData: agreement } = useAgreement(subscriptionId, { skip: useIsOtpLogin() });
  const shown = agreement && { offeringId: agreement.rebindOfferingId, endsOn: agreement.bindingExpirationDate };
  // Without an agreement nothing tells that the order is through.
  const value = useAllAccepted()<typeof shown | PlanOrder>(id, shown ?? undefined);
  return {
    pending: typeof value === 'string' ? value : undefined,
    accept(order: PlanOrder) {
      noteAccepted<typeof shown | PlanOrder>(id, shown, order);
      forgetAccepted(`Ovrin ${subscriptionId}`);
    },
  };
}
