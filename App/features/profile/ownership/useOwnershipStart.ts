import {
  type SubscriptionDetails,
  useGetSubscriptionsBySubscriptionIdDetailsQuery,
} from '../../../session/api/generated/subscriptions';
import { api } from '../../../session/endpoints';
import { usePromise } from '../../../session/requestHooks';
import { useAccepted } from '../../../session/useAccepted';
import { whyMissing } from '../../../session/whyMissing';
import type { OwnershipTransfer, TransferType } from './transfer';

type OwnershipStart =
  | { step: 'loading' }
  | { step: 'inProgress'; type?: TransferType }
  | { step: 'failed'; error: unknown; refetch: () => unknown }
  | { step: 'ready'; details: SubscriptionDetails };

/** Whether somebody has been asked, which counts before the operator shows it: nobody else can be. */
export const useIsTransferInProgress = (subscriptionId: number, shown: boolean | undefined) =>
  useAccepted(`change of owner ${subscriptionId}`, shown);

/** What both parties need to know before they ask for a change of owner. The subscription stays the same. */
export function useOwnershipStart(subscriptionId: number): OwnershipStart {
  const { state, error, busy, refresh } = usePromise(async () => {
    const transfer = await api.changeOwnershipBySubscriptionId(subscriptionId, true).GET<OwnershipTransfer>();
    return { isInProgress: Boolean(transfer?.isInProgress), type: transfer?.type };
  });
  const { value: isInProgress } = useIsTransferInProgress(subscriptionId, state?.isInProgress);
  const details = useGetSubscriptionsBySubscriptionIdDetailsQuery(subscriptionId, {
    skip: isInProgress !== false,
    refetchOnMountOrArgChange: true,
  });
  if (!state) return busy ? { step: 'loading' } : { step: 'failed', error, refetch: refresh };
  if (isInProgress) return { step: 'inProgress', type: state.isInProgress ? state.type : undefined };
  if (details.data) return { step: 'ready', details: details.data };
  const failure = whyMissing(details);
  return failure ? { step: 'failed', error: failure, refetch: details.refetch } : { step: 'loading' };
}
