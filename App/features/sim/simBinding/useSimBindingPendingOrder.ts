import { useGetSubscriptionsBySubscriptionIdZurezeradaQuery as useAgreement } from '../../../session/api/generated/subscriptions';
import { useAccepted } from '../../../session/useAccepted';

/** A renewed agreement must not be renewed again while the operator still shows when the old one ends. */
export function useSimBindingPendingOrder(subscriptionId: number) {
  const { currentData: agreement } = useAgreement(subscriptionId);
  const shown = agreement && { endsOn: agreement.bindingExpirationDate };
  const { value, accept } = useAccepted<typeof shown | 'renewed'>(`agreement ${subscriptionId}`, shown);
  return { havePendingOrder: value === 'renewed', addPendingOrder: () => accept('renewed') };
}
