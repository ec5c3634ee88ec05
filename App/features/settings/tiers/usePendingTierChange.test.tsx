import '@/session/testServer';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/session/store/store';
import { usePendingTierChange } from './usePendingTierChange';

const follow = (subscriptionId: number) =>
  renderHook(() => usePendingTierChange(subscriptionId, 'netflix'), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  }).result;

it('locks the tiers until they show the new one, for five minutes at most', () => {
  jest.useFakeTimers();
  const [change, other] = [follow(7), follow(8)];
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const isLocked = () => change.current.havePendingChange;

  act(() => change.current.noteOrder('premium'));
  act(() => change.current.noteTier('basic'));
  pass(299);
  expect([isLocked(), other.current.havePendingChange]).toEqual([true, false]);
  pass(1);
  expect(isLocked()).toBe(false);

  act(() => change.current.noteOrder('premium'));
  expect(isLocked()).toBe(true);
  act(() => change.current.noteTier('premium'));
  expect(isLocked()).toBe(false);
});
