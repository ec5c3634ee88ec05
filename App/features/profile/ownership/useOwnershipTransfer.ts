import { api } from '../../../session/endpoints';
import { usePromise } from '../../../session/requestHooks';
import type { OwnershipTransfer } from './transfer';

export type TransferKey = { subscriptionId?: number; encodedid?: string };

/** The change of owner that somebody has to answer; without a failure there is none. */
export function useOwnershipTransfer({ subscriptionId, encodedid }: TransferKey) {
  const { state, error, busy, refresh } = usePromise(
    () => load({ subscriptionId, encodedid }),
    [subscriptionId, encodedid],
  );
  return { data: state, error, isLoading: busy, refetch: refresh };
}

function load({ subscriptionId, encodedid }: TransferKey): Promise<OwnershipTransfer | null> | null {
  if (encodedid) return api.changeOwnershipByEncodedId(encodedid).GET<OwnershipTransfer>();
  return subscriptionId === undefined
    ? null
    : api.changeOwnershipBySubscriptionId(subscriptionId, true).GET<OwnershipTransfer>();
}
