import { addPendingChange, deletePendingChange, patienceSeconds } from '@/session/state/pendingChanges';
import { useChangeNote } from '@/session/store/hooks';
import { useAppDispatch } from '@/session/store/store';

/**
 * A change of tier that was ordered and that the operator doesn't show yet. Noted for each subscription, as several may
 * have the same service.
 */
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
    /** Takes the tier that the operator shows. If that is the one ordered, the change has gone through. */
    noteTier: (tierId: string | undefined) => {
      if (change && change.value === tierId) dispatch(deletePendingChange(key, id));
    },
  };
}
