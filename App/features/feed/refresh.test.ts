import '@/session/testServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { addSnackbarListener } from '@/foundation/snackbar';
import { Languages } from '@/foundation/vocabulary';
import { localizedStrings as strings } from '@/localization';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { useGetSubscriptionsBySubscriptionIdCostsQuery } from '@/session/queries/generated/subscriptions';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, signIn } from '@/session/testServer';
import { isRefreshDue, useLoadFeedData } from './refresh';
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

const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children });

it.each([
  [
    'tells the customer who has asked for it that the costs are old',
    'refreshForUser',
    ['costs'],
    [strings.Errors.unknown_error],
  ],
  ['is silent when it comes by itself', 'refreshData', ['costs'], []],
  ['adds nothing to the failure that the feed itself shows', 'refreshForUser', ['costs', 'subscriptionlist'], []],
] as const)('a refresh %s', async (_what, way, failing, texts) => {
  await persistor.restored;
  await signIn();
  const told = jest.fn();
  const stopListening = addSnackbarListener((message) => told(message?.message));
  answerWith(() => ({ body: [] }));
  const { result } = renderHook(
    () => ({ feed: useLoadFeedData(Languages.en), costs: useGetSubscriptionsBySubscriptionIdCostsQuery(7) }),
    { wrapper },
  );
  await waitFor(() => expect(result.current).toMatchObject({ feed: { hasContent: true }, costs: { isSuccess: true } }));
  // The first load, which renews nothing.
  await act(async () => void (await result.current.feed.refreshData()));

  let answerCosts: (answer: Answer) => void = () => {};
  const lateCosts = new Promise<Answer>((resolve) => {
    answerCosts = resolve;
  });
  answerWith(({ url }) => {
    const part = failing.find((name) => url.endsWith(name));
    return part === 'costs' ? lateCosts : { status: part ? 500 : 200, body: [] };
  });
  // The refresh doesn't wait for the costs.
  await act(async () => void (await result.current.feed[way]()));
  expect(told).not.toHaveBeenCalled();
  await act(async () => answerCosts({ status: 500 }));
  await waitFor(() => expect(result.current.costs.isFetching).toBe(false));
  await act(() => new Promise(requestAnimationFrame));
  expect(told.mock.calls.flat()).toEqual(texts);
  stopListening();
  act(() => void store.dispatch(selfServiceApi.util.resetApiState()));
});
