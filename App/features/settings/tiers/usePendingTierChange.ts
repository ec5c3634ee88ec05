import { addPendingChange, deletePendingChange, patienceSeconds } from '@/session/state/pendingChanges';
import { useChangeNote } from '@/session/store/hooks';
import { useAppDispatch } from '@/session/store/store';

/** A change of tier that was ordered and that the tiers don't show yet. Other subscriptions may have the same service. */
export function usePendingTierChange(subscriptionId: number, serviceId: string) {
  const dispatch = useAppDispatch();
  const key = String(subscriptionId);
  const id = `TIER_OF_${serviceId}`;
  const change = useChangeNote(key, id);
  return {
    havePendingChange: change !== undefined,
    noteOrder: (tierId: string) => {
      const order = { id, value: tierId, timeOfLastOrder: Date.now(), interval: patienceSeconds };
      dispatch(addPendingChange(key, order));
    },
    /** To be told which tier the operator shows. */
    noteTier: (tierId: string | undefined) => {
      if (change && change.value === tierId) dispatch(deletePendingChange(key, id));
    },
  };
}
