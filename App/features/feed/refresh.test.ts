import { localizedStrings as strings } from '../../localization';
import { isRefreshDue } from './refresh';
import { getFeedSubTitle } from './subTitle';

it.each([
  { lastRefresh: 0, isRefreshing: false, now: 1e12, due: false },
  { lastRefresh: 1000, isRefreshing: false, now: 60_999, due: false },
  { lastRefresh: 1000, isRefreshing: false, now: 61_000, due: true },
  { lastRefresh: 1000, isRefreshing: true, now: 61_000, due: false },
])('a refresh at $now after one at $lastRefresh: $due', ({ now, due, ...state }) => {
  expect(isRefreshDue(state, now)).toBe(due);
});

it.each([
  ['2026-01-01', [1], null, '31 days left in this billing cycle'],
  ['2026-02-28', [1], null, '1 day left in this billing cycle'],
  ['2026-02-28', [], [1], 'Welcome to us at tavik'],
  ['2026-02-28', [], null, undefined],
])('%s, with the subscriptions %j and the orders %j: %s', (date, subscriptionList, subscriptionOrders, subTitle) => {
  const today = new Date(`${date}T12:00:00`);
  expect(getFeedSubTitle({ subscriptionList, subscriptionOrders, strings, today })).toBe(subTitle);
});
