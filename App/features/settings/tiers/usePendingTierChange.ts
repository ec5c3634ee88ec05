import { useEffect, useReducer } from 'react';
import { intervalTimer } from '../../../foundation/timers';
import { usePendingChanges } from '../../../session/hooks';

/** A change of tier that was ordered a moment ago. Other subscriptions may have the same service. */
export function usePendingTierChange(subscriptionId: number, serviceId: string) {
  const { havePendingChange, addPendingChange } = usePendingChanges({ id: `${subscriptionId}/${serviceId}` });
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  useEffect(() => {
    if (!havePendingChange) return;
    return intervalTimer(() => {
      lookAgain();
      return true;
    }, 5_000);
  }, [havePendingChange]);
  return { havePendingChange, addPendingChange };
}
