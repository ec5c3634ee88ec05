import type { LogisticsOrder } from '../../App/session/api/generated/logistics';
import { type Calendar, calendarOf } from '../dates';
import type { DemoCustomer } from './records';

export function sendParcel(customer: DemoCustomer, orderId: number, name: string, now: Date) {
  const parcel: LogisticsOrder = {
    orderId,
    orderDate: calendarOf(now).day(0),
    status: 'isProcessing',
    orderItems: [{ name, isPortIn: false }],
  };
  customer.parcels = [parcel, ...(customer.parcels ?? [])];
}

/** One parcel on its way, one being packed, and what came of earlier ones. */
export const parcelsOf = (calendar: Calendar): LogisticsOrder[] => [
  {
    orderId: 880412,
    orderDate: calendar.day(-2),
    status: 'isSent',
    trackingUrl: 'https://www.posten.example/sporing/370700000000880412',
    orderItems: [{ name: 'Fjellfon 12 128 GB', isPortIn: false }],
  },
  {
    orderId: 880467,
    orderDate: calendar.day(0),
    status: 'isProcessing',
    orderItems: [{ name: 'Bris Propper', isPortIn: false }],
  },
  {
    orderId: 871003,
    orderDate: calendar.day(-95),
    status: 'isComplete',
    orderItems: [{ name: 'SIM-kort', isPortIn: false }],
  },
  {
    orderId: 870518,
    orderDate: calendar.day(-120),
    status: 'isCancelled',
    orderItems: [{ name: 'Fyr Klokke eSIM', isPortIn: false }],
  },
];
