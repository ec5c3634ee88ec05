import { api } from '../../../session/endpoints';
import { usePromise } from '../../../session/requestHooks';
import type { OwnershipTransfer } from './transfer';

export type TransferKey = { subscriptionId?: number; encodedid?: string };

/** The change of owner that somebody has to answer; nothing when there is none or it could not be loaded. */
export function useOwnershipTransfer({ subscriptionId, encodedid }: TransferKey) {
  const { state: transfer, busy } = usePromise(() => load({ subscriptionId, encodedid }), [subscriptionId, encodedid]);
  return { transfer, isLoading: busy };
}

function load({ subscriptionId, encodedid }: TransferKey): Promise<OwnershipTransfer | null> | null {
  if (encodedid) return api.changeOwnershipByEncodedId(encodedid).GET<OwnershipTransfer>();
  return subscriptionId === undefined
    ? null
    : api.changeOwnershipBySubscriptionId(subscriptionId, true).GET<OwnershipTransfer | null>();
}
