import '@/session/testServer';
import type { SubscriptionListItem } from '@/foundation/records';
import { ESIM_ORDERS } from '@/session/requests/actionTypes';
import { store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn, until } from '@/session/testServer';
import { esimCustomer } from '../../../operator/customers/people';
import { calendarOf } from '../../../operator/dates';
import { findListedEsims } from './esimOrders';

const record = esimCustomer(calendarOf(new Date())).subscriptions[0]!.record as SubscriptionListItem;

it.each<[string, () => Answer | Promise<Answer>, number, string[]]>([
  ['the operator tells them', () => ({ body: [{ icc: 'new' }] }), record.id, ['new']],
  ['the operator fails', () => ({ status: 500 }), record.id, ['known']],
  ['nothing is known but of another subscription', () => ({ status: 500 }), record.id + 1, []],
  ['the operator takes too long', () => new Promise(() => {}), record.id, ['known']],
])('finds the eSIMs that there are before an order: %s', async (_case, answer, subscriptionId, found) => {
  await signIn();
  answerWith(answer);
  store.dispatch({ type: ESIM_ORDERS.requestType, subscriptionId });
  store.dispatch({ type: ESIM_ORDERS.successType, subscriptionId, payload: [{ icc: 'known' }] });
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const listed = findListedEsims(record);
  await until(() => requests.length > 0);
  if (answer() instanceof Promise) jest.advanceTimersByTime(5_000);
  expect(await listed).toEqual(found);
  jest.useRealTimers();
});
