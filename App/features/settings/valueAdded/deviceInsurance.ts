import type { PendingOrder } from '../../../session/state/pendingOrders';
import type { DeviceInsurance } from './valueAddedService';

const orderName = 'ZIVEDOVURADADOR_';
const terminationMs = 180_000;

export const terminationOf = ({ imei }: DeviceInsurance): PendingOrder => ({
  name: orderName,
  id: imei,
  orderTime: Date.now(),
});

/** The operator needs a while to end an insurance, and lists the phone until then. */
export const isTerminating = ({ imei }: DeviceInsurance, orders: readonly PendingOrder[], now: number): boolean =>
  orders.some(({ name, id, orderTime }) => name === orderName && id === imei && now - orderTime < terminationMs);

/** Each kind once, in the order of the phones. */
export const insuranceKindsOf = (devices: readonly DeviceInsurance[]): string[] => [
  ...new Set(devices.map(({ valueAddedServiceId }) => valueAddedServiceId)),
];
