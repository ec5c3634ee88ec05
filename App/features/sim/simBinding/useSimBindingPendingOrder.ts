import { useHasRecentOrder } from '../../../session/hooks';
import { addPendingOrder } from '../../../session/state/pendingOrders';
import { useAppDispatch } from '../../../session/store';

const PENDING_ORDER_KEY = 'SIM_BINDING_REBIND';

/** The server may show the old agreement for a while: a renewal accepted a moment ago must not be ordered again. */
export function useSimBindingPendingOrder(subscriptionId: number) {
  const dispatch = useAppDispatch();
  return {
    havePendingOrder: useHasRecentOrder(PENDING_ORDER_KEY, subscriptionId),
    addPendingOrder: () => {
      dispatch(addPendingOrder({ name: PENDING_ORDER_KEY, id: subscriptionId, orderTime: Date.now() }));
    },
  };
}
