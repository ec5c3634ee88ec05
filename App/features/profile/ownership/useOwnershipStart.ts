import {
  type SubscriptionDetails,
  useGetSubscriptionsBySubscriptionIdDetailsQuery,
} from '@/session/queries/generated/subscriptions';
import { usePromise } from '@/session/requests/requestHooks';
import { whyMissing } from '@/session/requests/whyMissing';
import { useKeptQuery } from '@/ui/forms/useKeptRecord';
import { useKnownStage } from './knownStage';
import { type OwnershipTransfer, type Stage, stageOf } from './transfer';
import { loadTransfer } from './useOwnershipTransfer';

type OwnershipStart =
  | { step: 'loading' }
  | { step: 'inProgress'; stage: Stage; transfer: OwnershipTransfer | null }
  | { step: 'failed'; error: unknown; refetch: () => unknown }
  | { step: 'ready'; details: SubscriptionDetails };

/**
 * What either party needs to know before asking for a change of owner. It is loaded for the first subscription alone,
 * so the component needs a key where another can be chosen.
 */
export function useOwnershipStart(subscriptionId: number): OwnershipStart {
  const { state, error, busy, refresh } = usePromise(async () => ({
    transfer: await loadTransfer({ subscriptionId }),
  }));
  const transfer = state?.transfer ?? null;
  const stage = useKnownStage(subscriptionId, transfer?.isInProgress ? stageOf(transfer) : 'none');
  const details = useKeptQuery(
    useGetSubscriptionsBySubscriptionIdDetailsQuery(subscriptionId, {
      skip: !state || stage !== 'none',
      refetchOnMountOrArgChange: true,
    }),
  );
  if (!state) return busy ? { step: 'loading' } : { step: 'failed', error, refetch: refresh };
  if (stage !== 'none') return { step: 'inProgress', stage, transfer };
  if (details.data) return { step: 'ready', details: details.data };
  const failure = whyMissing(details);
  return failure ? { step: 'failed', error: failure, refetch: details.refetch } : { step: 'loading' };
}
