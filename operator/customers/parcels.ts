import { TZDate } from '@date-fns/tz';
import { addBusinessDays, differenceInCalendarDays } from 'date-fns';
import type { LogisticsOrder } from '../../App/session/queries/generated/logistics';
import type { Call } from '../call';
import { type Calendar, calendarOf } from '../dates';

/** Days until a parcel is certainly there: the post takes up to five working days. */
export function daysByPost(now: Date): number {
  const today = new TZDate(now, 'Europe/Oslo');
  return differenceInCalendarDays(addBusinessDays(today, 6), today);
}

export function sendSimCard({ customer, accounts, now }: Call, subscriptionId: number, receive?: () => void) {
  const parcel: LogisticsOrder = {
    orderId: accounts.newId(),
    orderDate: calendarOf(now).day(0),
    status: 'isProcessing',
    orderItems: [{ name: 'SIM-kort', isPortIn: false, subscriptionId }],
  };
  customer.parcels = [parcel, ...(customer.parcels ?? [])];
  accounts.later(daysByPost(now) * 86_400, () => {
    parcel.status = 'isComplete';
    receive?.();
  });
}

/** One parcel on its way, one being packed, and what came of earlier ones. */
export const parcelsOf = (calendar: Calendar, subscriptionId: number): LogisticsOrder[] => [
  {
    orderId: 880412,
    orderDate: calendar.day(-2),
    status: 'isSent',
    trackingUrl: 'https://www.posten.example/sporing/370700000000880412',
    orderItems: [{ name: 'Fjellfon 12 128 GB', isPortIn: false, subscriptionId }],
  },
  {
    orderId: 880467,
    orderDate: calendar.day(0),
    status: 'isProcessing',
    orderItems: [{ name: 'Bris Propper', isPortIn: false, subscriptionId }],
  },
  {
    orderId: 871003,
    orderDate: calendar.day(-95),
    status: 'isComplete',
    orderItems: [{ name: 'SIM-kort', isPortIn: false, subscriptionId }],
  },
  {
    orderId: 870518,
    orderDate: calendar.day(-120),
    status: 'isCancelled',
    orderItems: [{ name: 'Fyr Klokke eSIM', isPortIn: false, subscriptionId }],
  },
];
