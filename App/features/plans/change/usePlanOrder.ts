import { useGetSubscriptionsBySubscriptionIdZurezeradaQuery as useAgreement } from '../../../session/api/generated/subscriptions';
import { useChangeNote, useIsOtpLogin } from '../../../session/hooks';
import { acceptancesKey } from '../../../session/state/acceptances';
import { useAccepted } from '../../../session/useAccepted';

type PlanOrder = 'change of plan' | 'renewal';

/**
 * The last order about a subscription's plan or its annual agreement, until the operator shows it. Each decides what the
 * other one orders and costs, so that has to wait.
 */
export function usePlanOrder(subscriptionId: number) {
  const id = `agreement ${subscriptionId}`;
  const { currentData: agreement, isLoading } = useAgreement(subscriptionId, { skip: useIsOtpLogin() });
  const shown = agreement && { offeringId: agreement.rebindOfferingId, endsOn: agreement.bindingExpirationDate };
  const { value, accept } = useAccepted<typeof shown | PlanOrder>(id, shown);
  const hasOrdered = useChangeNote(acceptancesKey, id) !== undefined;
  return {
    pending: typeof value === 'string' ? value : undefined,
    /** Something was ordered, and it isn't known yet whether the operator shows it. */
    isLoading: hasOrdered && isLoading,
    accept,
  };
}
