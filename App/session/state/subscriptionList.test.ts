import '../testServer';
import type { SubscriptionListItem } from '@/foundation/records';
import { SUBSCRIPTIONS_LIST } from '../requests/actionTypes';
import {
  addPendingSubscriptionOrder,
  pruneSubscriptionOrders,
  setCurrentSubscriptionId,
  sortForDisplay,
  subscriptionList,
} from './subscriptionList';

const subscription = (username: string, isSubscriptionUser = true, msisdn = '90000000') =>
  ({ username, msisdn, isSubscriptionUser }) as SubscriptionListItem;

it.each([
  [
    'used ones first, digits before letters',
    [subscription('Bob', false), subscription('Anna'), subscription('')],
    ['', 'Anna', 'Bob'],
  ],
  ['by code units', [subscription('Åse'), subscription('Zara'), subscription('alf')], ['alf', 'Zara', 'Åse']],
  ['the order of equal names stays', [subscription('ANNA'), subscription('anna')], ['ANNA', 'anna']],
])('shows %s', (_rule, list, names) => {
  expect(sortForDisplay(list).map(({ username }) => username)).toEqual(names);
});

describe('orders that the server does not list yet', () => {
  const order = { productName: 'Fri', isEsim: false, isPortin: false };
  const listOf = (count: number) => ({
    type: SUBSCRIPTIONS_LIST.successType,
    payload: Array.from({ length: count }, (_, index) => subscription(`${index}`)),
  });
  const ids = (state: ReturnType<typeof subscriptionList>) => state.subscriptionOrders?.map(({ id }) => id) ?? null;

  it('drop out one by one as the list grows', () => {
    let state = subscriptionList(undefined, listOf(3));
    state = subscriptionList(state, addPendingSubscriptionOrder(order));
    state = subscriptionList(state, addPendingSubscriptionOrder(order));
    expect(state.currentSubscriptionId).toBe(2);
    expect(ids(subscriptionList(state, listOf(3)))).toEqual([1, 2]);
    state = subscriptionList(state, listOf(4));
    expect(ids(state)).toEqual([2]);
    state = subscriptionList(state, listOf(5));
    expect(ids(state)).toBeNull();
    expect(ids(subscriptionList(state, addPendingSubscriptionOrder(order)))).toEqual([1]);
    expect(subscriptionList(state, { ...listOf(0), payload: null }).subscriptions).toEqual([]);
  });

  it('leave the feed to what has become of them, and only where it shows them', () => {
    const listed = [{ ...subscription('Anna'), id: 1001 }];
    const grown = [{ ...subscription('Aksel'), id: 3001 }, ...listed];
    const answer = (payload: SubscriptionListItem[]) => ({ type: SUBSCRIPTIONS_LIST.successType, payload });
    const ordered = [answer(listed), addPendingSubscriptionOrder(order)].reduce(subscriptionList, undefined);
    expect(subscriptionList(ordered, answer(grown)).currentSubscriptionId).toBe(3001);
    const elsewhere = subscriptionList(ordered, setCurrentSubscriptionId(1001));
    expect(subscriptionList(elsewhere, answer(grown)).currentSubscriptionId).toBe(1001);
    const orderedTwice = subscriptionList(ordered, addPendingSubscriptionOrder(order));
    const both = [...grown, { ...subscription('Berit'), id: 3002 }];
    expect(subscriptionList(orderedTwice, answer(both)).currentSubscriptionId).toBe(3002);
  });

  it('stay when the first list comes only after the order', () => {
    const state = subscriptionList(subscriptionList(undefined, addPendingSubscriptionOrder(order)), listOf(3));
    expect(ids(state)).toEqual([1]);
    expect(ids(subscriptionList(state, listOf(4)))).toBeNull();
  });

  it('are given up after a day', () => {
    const day = 86_400_000;
    const waiting = [{ ...order, id: 1, timestampInMs: 0, subscriptionAndPendingOrderLengthWhenOrdered: 1 }];
    expect(pruneSubscriptionOrders(1, waiting, day)).toEqual(waiting);
    expect(pruneSubscriptionOrders(1, waiting, day + 1)).toBeNull();
  });
});
