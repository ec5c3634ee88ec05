import '../testServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { selfServiceApi } from '../queries/endpointApi';
import { addPendingOrder, PENDING_ORDER_KEY } from '../state/pendingOrders';
import { addNewUnfreezeOrder } from '../state/subscriptionList';
import { answerWith, signIn } from '../testServer';
import {
  useEmojiFromUserSettings,
  useIsB2B,
  useIsInUnfreezeOrder,
  useIsSubscriptionOwner,
  useIsTavikJunior,
  usePendingChanges,
  usePendingEsimOrders,
  useSubscriptionById,
} from './hooks';
import { dispatch, store } from './store';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

afterAll(() => dispatch(selfServiceApi.util.resetApiState()));

it('answers the common questions from the subscription list and the settings', async () => {
  await signIn();
  answerWith(({ url }) => ({
    body: url.endsWith('settings')
      ? { subscriptions: [{ subscriptionId: 1, emoji: '🦊' }] }
      : [{ id: 1, subscriptionType: 'nubo', isSubscriptionOwner: true }, { id: 2 }],
  }));
  const { result } = renderHook(
    () => ({
      second: useSubscriptionById(2)?.id,
      unknown: useSubscriptionById(3),
      emojis: [useEmojiFromUserSettings(1), useEmojiFromUserSettings(2)],
      isOwner: useIsSubscriptionOwner(),
      isB2B: useIsB2B(),
      isJunior: useIsTavikJunior(),
      esimOrders: usePendingEsimOrders(1),
    }),
    { wrapper },
  );
  expect(result.current).toMatchObject({ second: undefined, emojis: ['', ''], isOwner: false });
  await waitFor(() =>
    expect(result.current).toEqual({
      second: 2,
      unknown: undefined,
      emojis: ['🦊', ''],
      isOwner: true,
      isB2B: false,
      isJunior: true,
      esimOrders: undefined,
    }),
  );
});

it.each([
  [59_000, true],
  [61_000, false],
])('a service ordered %d ms ago is under way: %s', (age, isPending) => {
  const item = { id: `service ${age}` };
  dispatch(addPendingOrder({ name: PENDING_ORDER_KEY, id: item.id, orderTime: Date.now() - age }));
  const { result } = renderHook(() => [usePendingChanges(item), usePendingChanges(null)], { wrapper });
  expect(result.current.map(({ havePendingChange }) => havePendingChange)).toEqual([isPending, false]);
});

it('stops telling of a reopening after five minutes, not with the next full one', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 12, 0, 30) });
  dispatch(addNewUnfreezeOrder(1));
  const { result } = renderHook(() => useIsInUnfreezeOrder(1), { wrapper });
  act(() => jest.advanceTimersByTime(299_000));
  expect(result.current).toBe(true);
  act(() => jest.advanceTimersByTime(2_000));
  expect(result.current).toBe(false);
  jest.useRealTimers();
});
