import {
  type SubscriptionDetails,
  useGetSubscriptionsBySubscriptionIdDetailsQuery,
} from '../../../session/api/generated/subscriptions';
import { failureText } from '../../../session/dispatcher';
import { api } from '../../../session/endpoints';
import { usePromise } from '../../../session/requestHooks';
import type { OwnershipTransfer } from './transfer';

type OwnershipStart =
  | { step: 'loading' }
  /** Without a text the details failed. */
  | { step: 'failed'; text?: string }
  | { step: 'inProgress' }
  | { step: 'ready'; details: SubscriptionDetails };

/** What both parties need to know before they ask for a change of owner. The subscription stays the same. */
export function useOwnershipStart(subscriptionId: number): OwnershipStart {
  const { state, error, isLoading } = usePromise(async () => {
    const transfer = await api.changeOwnershipBySubscriptionId(subscriptionId).GET<OwnershipTransfer | null>();
    return { isInProgress: Boolean(transfer?.isInProgress) };
  });
  const isFree = state?.isInProgress === false;
  const details = useGetSubscriptionsBySubscriptionIdDetailsQuery(subscriptionId, {
    skip: !isFree,
    refetchOnMountOrArgChange: true,
  });
  if (isLoading) return { step: 'loading' };
  if (!state) return { step: 'failed', text: failureText(error) };
  if (state.isInProgress) return { step: 'inProgress' };
  if (details.isSuccess) return { step: 'ready', details: details.data ?? {} };
  return details.isError ? { step: 'failed' } : { step: 'loading' };
}
