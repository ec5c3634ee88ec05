import { api } from '../../../session/endpoints';
import { usePromise } from '../../../session/requestHooks';
import { noteAccepted, useAccepted } from '../../../session/useAccepted';
import type { OwnershipTransfer } from './transfer';

export type TransferKey = { subscriptionId?: number; encodedid?: string };

const keyOf = (subscriptionId: number | undefined) => `approved change of owner ${subscriptionId}`;

/** Notes somebody's yes: the operator may go on asking for a while. A no may be followed by another request at once. */
export const noteApproved = (subscriptionId: number): void => noteAccepted(keyOf(subscriptionId), false, true);

/** The change of owner that somebody has to answer; without a failure there is none. */
export function useOwnershipTransfer({ subscriptionId, encodedid }: TransferKey) {
  const { state, error, busy, refresh } = usePromise(
    () => load({ subscriptionId, encodedid }),
    [subscriptionId, encodedid],
  );
  const { value: isApproved } = useAccepted(
    keyOf(state?.subscriptionId ?? subscriptionId),
    state && state.status === 'approved',
  );
  const data = state && isApproved ? { ...state, status: 'approved' } : state;
  return { data, error, isLoading: busy, refetch: refresh };
}

function load({ subscriptionId, encodedid }: TransferKey): Promise<OwnershipTransfer | null> | null {
  if (encodedid) return api.changeOwnershipByEncodedId(encodedid).GET<OwnershipTransfer>();
  return subscriptionId === undefined
    ? null
    : api.changeOwnershipBySubscriptionId(subscriptionId, true).GET<OwnershipTransfer>();
}
