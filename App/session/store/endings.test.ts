import '../testServer';
import { configureStore } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { noteChange, onRenewTags } from '../requests/changes';
import { addPendingChange } from '../state/pendingChanges';
import { followEndings } from './endings';
import { rootReducer } from './store';

const minute = 60_000;
const day = 24 * 60 * minute;

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 4, 12) }));
afterEach(() => jest.useRealTimers());

it('forgets what is over and has everything asked for again, also when the device has slept over the end', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const store = configureStore({ reducer: rootReducer });
  followEndings(store);
  for (const [id, interval] of Object.entries({ name: 300, address: 300, payment: day / 1000 })) {
    store.dispatch(addPendingChange('7', { id, interval, timeOfLastOrder: Date.now() }));
  }
  const renew = jest.fn();
  const forget = onRenewTags(renew);

  jest.setSystemTime(Date.now() + 10 * minute);
  listen.mock.calls.at(-1)?.[1]('active');
  expect(store.getState().pendingChanges).toMatchObject({ 7: [{ id: 'payment' }] });
  jest.advanceTimersByTime(minute);
  expect(renew).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(day);
  expect(store.getState().pendingChanges).toEqual({});
  expect(renew).toHaveBeenCalledTimes(4);
  forget();
});

it('spares the screen that has sent a change only until shortly before the end', () => {
  const spared: unknown[] = [];
  const forget = onRenewTags((_tags, change) => spared.push(change?.sentFrom));
  noteChange('subscriptions/7/topups/12', { sentFrom: 'here', sentAt: 0 });
  jest.advanceTimersByTime(4 * minute);
  expect(new Set(spared)).toEqual(new Set(['here']));
  jest.advanceTimersByTime(minute);
  expect(spared.at(-1)).toBeUndefined();
  forget();
});
