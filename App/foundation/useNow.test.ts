import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useBriefWait } from './useBriefWait';
import { useDecisionWait } from './useDecisionWait';
import { useNow } from './useNow';

const noon = new Date(2026, 4, 4, 12).getTime();
const second = 1_000;

it('draws again at its end and with every minute, sleeps in the background and is right on return', () => {
  jest.useFakeTimers({ now: noon + 20 * second });
  const listen = jest.spyOn(AppState, 'addEventListener');
  const seen: number[] = [];
  const { result, unmount } = renderHook(() => {
    const now = useNow(noon + 30 * second);
    seen.push((now - noon) / second);
    return now;
  });
  renderHook(() => useNow());
  expect(jest.getTimerCount()).toBe(1);
  for (const seconds of [9, 1, 30, 60]) act(() => jest.advanceTimersByTime(seconds * second));
  expect(seen).toEqual([0, 30, 60, 120]);

  const turnTo = (state: 'background' | 'active') => {
    AppState.currentState = state;
    act(() => listen.mock.calls[0]?.[1](state));
  };
  turnTo('background');
  expect(jest.getTimerCount()).toBe(0);
  jest.setSystemTime(noon + 3_600 * second);
  turnTo('active');
  expect(result.current).toBe(noon + 3_600 * second);
  expect(jest.getTimerCount()).toBe(1);
  unmount();
});

it('waits for an extra until it is there, and never for long', () => {
  jest.useFakeTimers({ now: noon });
  const { result, rerender } = renderHook(useBriefWait, { initialProps: true });
  const seen = [result.current];
  rerender(false);
  seen.push(result.current);
  rerender(true);
  for (const seconds of [4, 1]) {
    act(() => jest.advanceTimersByTime(seconds * second));
    seen.push(result.current);
  }
  expect(seen).toEqual([true, false, true, false]);
});

it('lets a button wait ten seconds for each loading of what it depends on', () => {
  jest.useFakeTimers({ now: noon });
  const { result, rerender } = renderHook(useDecisionWait, { initialProps: true });
  const afterSeconds = (seconds: number) => {
    act(() => jest.advanceTimersByTime(seconds * second));
    return result.current;
  };
  expect([result.current, afterSeconds(9), afterSeconds(1)]).toEqual([true, true, false]);
  rerender(false);
  expect(result.current).toBe(false);
  rerender(true);
  expect([result.current, afterSeconds(9), afterSeconds(1)]).toEqual([true, true, false]);
});
