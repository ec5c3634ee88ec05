import type { SubscriptionOrder } from '@/session/state/subscriptionList';
import { getCurrentSubscriptionId, getFeedContentDisplayParts, getUserRoles, OWNER_WITHOUT_SUB_ID } from './selection';

const owned = {
  isSubscriptionOwner: true,
  isSubscriptionUser: false,
  productType: 'voice',
  isBusinessSubscription: false,
};
const used = { ...owned, isSubscriptionUser: true };
const orders = [{ id: 1 }, { id: 2 }] as SubscriptionOrder[];
const places = (...ids: number[]) => ids.map((subscriptionId, order) => ({ subscriptionId, order }));

describe('what the feed shows', () => {
  const both = [
    { ...used, id: 10 },
    { ...used, id: 11 },
  ];
  const others = both.map((subscription) => ({ ...subscription, ...owned }));
  const companys = others.map((subscription) => ({ ...subscription, isBusinessSubscription: true }));

  it.each([
    { when: 'there is nothing', subscriptions: [], shown: null },
    { when: 'only orders wait', subscriptions: [], orders, shown: 1 },
    { when: 'only orders wait, and the second was chosen', subscriptions: [], orders, storedId: 2, shown: 2 },
    { when: 'an order was chosen', subscriptions: both, orders, storedId: 2, shown: 2 },
    { when: 'a subscription was chosen', subscriptions: both, settings: places(10, 11), storedId: 11, shown: 11 },
    { when: 'the chosen one has gone', subscriptions: both, storedId: 99, shown: 10 },
    { when: 'the user has sorted them', subscriptions: both, settings: places(11, 10), shown: 11 },
    { when: 'the first place belongs to one that has gone', subscriptions: both, settings: places(99, 11), shown: 11 },
    { when: 'others use them all', subscriptions: others, settings: places(10), shown: OWNER_WITHOUT_SUB_ID },
    { when: 'others use them all, and one was chosen', subscriptions: others, storedId: 11, shown: 11 },
    { when: 'the overview was chosen, and one is used by now', subscriptions: both, storedId: -1, shown: 10 },
    { when: 'others use them all at a company', subscriptions: companys, shown: 10 },
  ])(
    '$shown when $when',
    ({ subscriptions, orders: subscriptionOrders = null, settings = [], storedId = null, shown }) => {
      const roles = getUserRoles(subscriptions);
      expect(getCurrentSubscriptionId({ ...roles, subscriptions, subscriptionOrders, settings, storedId })).toBe(shown);
    },
  );
});

it.each([
  { list: [], waiting: null, id: null, parts: ['emptyList', true, false] },
  { list: [], waiting: orders.slice(0, 1), id: 1, parts: ['pendingSubscriptionOrder', false, false] },
  { list: [], waiting: orders, id: 1, parts: ['pendingSubscriptionOrder', false, true] },
  { list: [10], waiting: orders, id: 2, parts: ['pendingSubscriptionOrder', false, true] },
  { list: [10], waiting: orders, id: 10, parts: ['subscriptionDetails', true, true] },
  { list: [10], waiting: null, id: OWNER_WITHOUT_SUB_ID, parts: ['ownerDetails', true, true] },
  { list: [10], waiting: null, id: 10, isOtpLogin: true, parts: ['subscriptionDetails', false, false] },
])('the list $list with $id chosen shows $parts', ({ list, waiting, id, isOtpLogin = false, parts }) => {
  const subscriptions = list.map((one) => ({ id: one }));
  expect(Object.values(getFeedContentDisplayParts(isOtpLogin, id, subscriptions, waiting))).toEqual(parts);
});
