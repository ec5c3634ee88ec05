import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import type { SubscriptionListItem } from '@/foundation/records';
import { CREATE_PENDING_ESIM_ORDER, ESIM_ORDERS } from '@/session/requests/actionTypes';
import { store } from '@/session/store/store';
import { statusesCustomer } from '../../../../operator/customers/statuses';
import { calendarOf } from '../../../../operator/dates';
import { useEsimOrders } from './useEsimOrders';

const [active] = statusesCustomer(calendarOf(new Date())).subscriptions.map(({ record }) => record) as [
  SubscriptionListItem,
];

it('asks for the orders every 15 seconds while one is pending and the app is in front', async () => {
  jest.useFakeTimers();
  const follow = jest.spyOn(AppState, 'addEventListener');
  const bring = (state: AppStateStatus) =>
    act(async () => {
      AppState.currentState = state;
      const calls: unknown[][] = follow.mock.calls;
      for (const [, tell] of calls) (tell as (state: AppStateStatus) => void)(state);
    });
  AppState.currentState = 'active';
  const dispatch = jest.fn();
  renderHook(() => useEsimOrders(active), {
    wrapper: ({ children }) => <Provider store={{ ...store, dispatch }}>{children}</Provider>,
  });
  const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

  await pass(40);
  expect(dispatch).toHaveBeenCalledTimes(1);
  await act(async () => {
    const order = { type: 'mainSim', subscriptionId: 1100, orderedAt: Date.now() };
    store.dispatch({ type: CREATE_PENDING_ESIM_ORDER, payload: order });
  });
  await pass(14);
  expect(dispatch).toHaveBeenCalledTimes(1);
  await pass(17);
  expect(dispatch).toHaveBeenCalledTimes(3);

  await bring('background');
  await pass(60);
  expect(dispatch).toHaveBeenCalledTimes(3);
  await bring('active');
  await pass(14);
  expect(dispatch).toHaveBeenCalledTimes(3);
  await pass(1);
  expect(dispatch).toHaveBeenCalledTimes(4);
});

it('asks again after another screen has asked for those of another subscription', () => {
  const dispatch = jest.fn();
  renderHook(() => useEsimOrders(active), {
    wrapper: ({ children }) => <Provider store={{ ...store, dispatch }}>{children}</Provider>,
  });
  const another = { subscriptionId: active.id + 1, payload: [] };
  act(() => void store.dispatch({ type: ESIM_ORDERS.requestType, ...another }));
  expect(dispatch).toHaveBeenCalledTimes(1);
  act(() => void store.dispatch({ type: ESIM_ORDERS.successType, ...another }));
  expect(dispatch).toHaveBeenCalledTimes(2);
});
