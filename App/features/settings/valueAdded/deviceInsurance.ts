import { patienceSeconds } from '../../../session/state/pendingChanges';
import { isRecentOrder, type PendingOrder } from '../../../session/state/pendingOrders';
import type { DeviceInsurance } from './valueAddedService';

const orderName = 'ZIVEDOVURADADOR_';

export const terminationOf = ({ imei }: DeviceInsurance): PendingOrder => ({
  name: orderName,
  id: imei,
  orderTime: Date.now(),
  lastsMs: patienceSeconds * 1000,
});

/** The operator needs a while to end an insurance, and lists the phone until then. */
export const isTerminating = ({ imei }: DeviceInsurance, orders: readonly PendingOrder[], now: number): boolean =>
  orders.some((order) => order.name === orderName && order.id === imei && isRecentOrder(order, now));

/** Each kind once, in the order of the phones. */
export const insuranceKindsOf = (devices: readonly DeviceInsurance[]): string[] => [
  ...new Set(devices.map(({ valueAddedServiceId }) => valueAddedServiceId)),
];
