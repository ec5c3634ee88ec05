import { TZDate } from '@date-fns/tz';
import { differenceInHours, differenceInMinutes } from 'date-fns';
import type { LogisticsOrder } from '../../App/session/queries/generated/logistics';
import type { AvailablePortingDate, PortingDates } from '../../App/session/queries/generated/subscriptions';
import { type Call, field, own, type Route, text } from '../call';
import { plans } from '../customers/offerings';
import { daysByPost } from '../customers/parcels';
import type { Subscription } from '../customers/records';
import { calendarOf } from '../dates';
import { both } from '../language';

// Moving a number here

const hours = ['07:00', '09:00', '11:00', '13:00'];
const offeredDays = 14;
/** On the first day only the last hour is still free. */
const hoursOf = (index: number) => (index ? hours : hours.slice(-1));

const portingDates = (now: Date, firstDay = 1): AvailablePortingDate[] =>
  Array.from({ length: offeredDays }, (_, index) => ({
    date: calendarOf(now).day(firstDay + index),
    availableTimes: hoursOf(index),
  }));

/** For a number that moves to a new subscription, whose SIM card has to come first. */
export const portingDatesOfOrder = (now: Date, isEsim: boolean) =>
  portingDates(now, isEsim ? undefined : daysByPost(now));

function offerChange(call: Call): PortingDates {
  const subscription = own(call);
  const { portingTimeUtc, status } = subscription.record;
  if (!portingTimeUtc || status !== 'assigning') return { response: 'subscriptionNotPortingIn' };
  if (differenceInHours(new Date(portingTimeUtc), call.now) < 12)
    return { response: 'currentPortingTimeTooCloseInTime' };
  const { portingChangedAt, simCardDay = '' } = subscription;
  if (portingChangedAt && differenceInMinutes(call.now, portingChangedAt) < 30)
    return { response: 'portingTimeRecentlyChanged' };
  return { response: 'ok', availablePortingDates: portingDates(call.now).filter(({ date }) => date >= simCardDay) };
}

const changePortingTime: Route = (call) => {
  const [date, time] = [text(field(call.body, 'portingDate')), text(field(call.body, 'portingTime'))];
  const isOffered = offerChange(call).availablePortingDates?.some(
    (day) => day.date === date && day.availableTimes.includes(time),
  );
  if (!isOffered) return 'notPossible';
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number);
  const instant = new TZDate(year, month - 1, day, Number(time.slice(0, 2)), 'Europe/Oslo');
  const subscription = own(call);
  subscription.record.portingTimeUtc = new Date(instant.getTime()).toISOString();
  subscription.portingChangedAt = call.now;
  return 'accepted';
};

// What is sent to the customer

const orderOfPortIn = (now: Date, { record }: Subscription): LogisticsOrder => ({
  orderId: 900000 + record.id,
  orderDate: calendarOf(now).day(0),
  status: 'isProcessing',
  orderItems: [{ name: record.name, isPortIn: true, subscriptionId: record.id, activationTime: record.portingTimeUtc }],
});

const listOrders: Route = ({ customer, now }) => [
  ...customer.subscriptions
    .filter(({ record }) => record.status === 'assigning' && record.portingTimeUtc)
    .map((subscription) => orderOfPortIn(now, subscription)),
  ...(customer.parcels ?? []),
];

const putForward = ['8102', '8105', '8106'];

export const shopRoutes: Record<string, Route> = {
  'GET shop/subscriptionofferings': () => ({
    image: { lightMode: { asset: { _ref: 'image-shop_hills-686x400-svg' } } },
    icon: { lightMode: { asset: { _ref: 'image-shop_sim-140x140-svg' } } },
    title: both('Bring your number', 'Ta med nummeret'),
    description: both('We move it for you, on the day you choose.', 'Vi flytter det for deg, den dagen du velger.'),
    offerings: plans.filter(({ id }) => putForward.includes(id)),
  }),
  'GET availableportingdates': ({ now, query }) => portingDatesOfOrder(now, query.get('useEsim') === 'true'),
  'GET v2/subscriptions/{id}/porting/availableportingdates': offerChange,
  'POST v2/subscriptions/{id}/porting/change': changePortingTime,
  'GET logistics': listOrders,
};
