import { addPendingOrder, getPendingOrderForType, isRecentOrder } from '../../../session/state/pendingOrders';
import { useAppDispatch, useAppSelector } from '../../../session/store';

const PENDING_ORDER_KEY = 'SIM_BINDING_REBIND';

/** The server may show the old agreement for a while: a renewal accepted a moment ago must not be ordered again. */
export function useSimBindingPendingOrder(subscriptionId: number) {
  'use no memo'; // The clock decides, too.
  const dispatch = useAppDispatch();
  const orderItems = useAppSelector(({ pendingOrders }) => pendingOrders.orderItems);
  return {
    havePendingOrder: getPendingOrderForType(orderItems, PENDING_ORDER_KEY).some(
      (order) => order.id === subscriptionId && isRecentOrder(order),
    ),
    addPendingOrder: () => {
      dispatch(addPendingOrder({ name: PENDING_ORDER_KEY, id: subscriptionId, orderTime: Date.now() }));
    },
  };
}
