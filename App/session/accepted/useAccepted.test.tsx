import '../testServer';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '../store/store';
import { useAccepted } from './useAccepted';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

interface Record {
  shown?: string;
}
const open = (key: string, initialProps: Record) =>
  renderHook(({ shown }: Record) => useAccepted(key, shown), { wrapper, initialProps });

/** Each step is what the operator shows, or with an exclamation mark what it accepts. */
it.each<[string, string[], string]>([
  ['the old value says nothing', ['old', 'new!', 'old'], 'new'],
  ['of two changes the first one shows before the second', ['old', 'new!', 'newer!', 'new'], 'newer'],
  ['somebody else has changed it', ['old', 'new!', "somebody's"], "somebody's"],
  ["one of the operator's machines knows it later than another", ['old', 'new!', 'new', 'old'], 'new'],
  ['changed and changed back, the change still shows', ['old', 'new!', 'old!', 'new'], 'old'],
  ['changed on top of what somebody else had changed', ['old', 'new!', "somebody's", 'newer!', "somebody's"], 'newer'],
  ['the operator says nothing more', ['old', 'new!', ''], 'new'],
  ['the operator had said nothing before', ['new!', 'old'], 'new'],
])('%s', (key, steps, expected) => {
  const { result, rerender } = open(key, {});
  for (const step of steps) {
    if (step.endsWith('!')) act(() => result.current.accept(step.slice(0, -1)));
    else rerender({ shown: step || undefined });
  }
  expect(result.current.value).toBe(expected);
});

it('knows the old record again after a restart, which keeps no fields without a value', () => {
  const load = () => ({ to: undefined, seconds: [20, undefined] }) as object;
  const { result, rerender } = renderHook(() => useAccepted('restarted', load()), { wrapper });
  act(() => result.current.accept({ to: '40000001' }));
  const pendingChanges = JSON.parse(JSON.stringify(store.getState().pendingChanges));
  act(() => void store.dispatch({ type: 'persist/restored', parts: { pendingChanges } }));
  rerender({});
  expect(result.current).toMatchObject({ value: { to: '40000001' }, isPending: true });
});

it('counts wherever the record is read, for five minutes', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 12) });
  const first = open('shared', { shown: 'old' });
  act(() => first.result.current.accept('new'));
  first.unmount();
  const second = open('shared', { shown: 'old' });
  expect(second.result.current.value).toBe('new');
  expect(open('another', { shown: 'old' }).result.current.value).toBe('old');
  act(() => jest.advanceTimersByTime(300_000));
  expect(second.result.current.value).toBe('old');
  jest.useRealTimers();
});

it('ends in time beside an older one that is over', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 12, 0, 30) });
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const older = open('older', { shown: 'old' });
  act(() => older.result.current.accept('new'));
  wait(310_000);
  const { result } = open('newer', { shown: 'old' });
  act(() => result.current.accept('new'));
  wait(299_000);
  expect(result.current.value).toBe('new');
  wait(1_000);
  expect(result.current.value).toBe('old');
  jest.useRealTimers();
});
