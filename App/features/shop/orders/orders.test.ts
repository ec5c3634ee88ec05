import type { LogisticsOrder } from '@/session/queries/generated/logistics';
import { sortOrders } from './orders';

const numberMoved = { name: 'Tavik 10 GB', isPortIn: true, subscriptionId: 1 };
const phone = { name: 'Phone', isPortIn: false, subscriptionId: 1 };
const order = (orderId: string, status: string, orderItems?: LogisticsOrder['orderItems']) =>
  ({ orderId, orderDate: '2026-03-01', status, orderItems }) as LogisticsOrder;

it('tells orders with a number on its way, other active ones and finished ones apart', () => {
  const { activePortIns, otherActive, finished } = sortOrders([
    order('cancelled number', 'isCancelled', [numberMoved]),
    order('phone', 'isSent', [phone]),
    order('number and phone', 'isProcessing', [phone, numberMoved]),
    order('delivered', 'isComplete', [phone]),
    order('later status', 'isLostAtSea'),
  ]);
  const ids = (orders: LogisticsOrder[]) => orders.map(({ orderId }) => orderId);
  expect(ids(activePortIns)).toEqual(['number and phone']);
  expect(ids(otherActive)).toEqual(['phone', 'later status']);
  expect(ids(finished)).toEqual(['cancelled number', 'delivered']);
});
