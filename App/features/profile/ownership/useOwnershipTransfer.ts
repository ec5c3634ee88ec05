import { api } from '@/session/requests/endpoints';
import { usePromise } from '@/session/requests/requestHooks';
import { noteShown, useKnownStage } from './knownStage';
import { type OwnershipTransfer, stageOf } from './transfer';

export type TransferKey = { subscriptionId?: number; encodedid?: string };

const liveStatuses = ['initialized', 'partiallyApproved', 'approved'];

/** The change of owner that somebody has to answer. If there is none, both `data` and `error` are missing. */
export function useOwnershipTransfer({ subscriptionId, encodedid }: TransferKey) {
  const { state, error, busy, refresh } = usePromise(
    () => loadTransfer({ subscriptionId, encodedid }),
    [subscriptionId, encodedid],
  );
  const stage = useKnownStage(
    state?.subscriptionId ?? subscriptionId,
    state && liveStatuses.includes(state.status) ? stageOf(state) : 'none',
    encodedid,
  );
  return { data: state && { ...state, stage }, error, isLoading: busy, refetch: refresh };
}

export async function loadTransfer(key: TransferKey): Promise<OwnershipTransfer | null> {
  const transfer = await load(key);
  noteShown(transfer?.subscriptionId ?? key.subscriptionId, transfer);
  return transfer;
}

function load({ subscriptionId, encodedid }: TransferKey): Promise<OwnershipTransfer | null> | null {
  if (encodedid) return api.changeOwnershipByEncodedId(encodedid).GET<OwnershipTransfer>();
  return subscriptionId === undefined
    ? null
    : api.changeOwnershipBySubscriptionId(subscriptionId).GET<OwnershipTransfer>();
}
