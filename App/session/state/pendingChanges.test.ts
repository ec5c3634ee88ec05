import '../testServer';
import { store } from '../store/store';
import {
  addPendingChange,
  deletePendingChange,
  getAndCleanupPendingChangeForKeyByItemId,
  type PendingChange,
  pendingChanges,
  shouldCleanUpPendingChange,
} from './pendingChanges';
import { addPendingOrder, pendingOrders } from './pendingOrders';

const now = Date.now();

beforeAll(() => jest.useFakeTimers({ now, doNotFake: ['queueMicrotask'] }));
afterAll(() => jest.useRealTimers());

const change = (id: string, fields?: Partial<PendingChange>): PendingChange => ({
  id,
  timeOfLastOrder: now,
  ...fields,
});

it.each<[string, PendingChange, unknown, boolean]>([
  ['ordered 59.9 s ago', change('1', { timeOfLastOrder: now - 59_900, value: 'on' }), 'off', false],
  ['ordered 60 s ago', change('1', { timeOfLastOrder: now - 60_000, value: 'on' }), 'off', true],
  ['with an interval of its own', change('1', { timeOfLastOrder: now - 60_000, value: 1, interval: 240 }), 2, false],
  ['of a time that cannot be read', change('1', { timeOfLastOrder: Number.NaN, value: 1 }), 2, true],
  ['ordered in the future', change('1', { timeOfLastOrder: now + 600_000, value: 1 }), 2, false],
  ['that the server shows', change('1', { value: { method: 'paper', to: [1] } }), { method: 'paper', to: [1] }, true],
  ['without a value, like the server', change('1'), undefined, true],
])('a change %s', (_name, pendingChange, currentValue, isOver) => {
  expect(shouldCleanUpPendingChange(pendingChange, currentValue)).toBe(isOver);
});

it('keeps the changes of other ids under the same key', () => {
  const actions = [
    addPendingChange('7', change('OVRIN_ORDER')),
    addPendingChange('7', change('phoneBookVisibility', { value: 'hidden' })),
    addPendingChange('7', change('phoneBookVisibility', { value: 'visible' })),
  ];
  const state = actions.reduce(pendingChanges, {});
  expect(state).toEqual({ 7: [change('OVRIN_ORDER'), change('phoneBookVisibility', { value: 'visible' })] });
  const rest = pendingChanges(state, deletePendingChange('7', 'OVRIN_ORDER'));
  expect(pendingChanges(rest, deletePendingChange('7', 'phoneBookVisibility'))).toEqual({});
  expect(pendingChanges(rest, deletePendingChange('8', 'OVRIN_ORDER'))).toEqual(rest);
});

it('removes a stale change when a screen comes upon it', async () => {
  store.dispatch(addPendingChange('7', change('old', { value: 'hidden' })));
  store.dispatch(addPendingChange('7', change('new', { value: 'hidden' })));
  const read = (id: string, value: string) =>
    getAndCleanupPendingChangeForKeyByItemId('7', id, store.getState().pendingChanges['7'], value);
  expect(read('new', 'visible')).toMatchObject({ id: 'new' });
  expect(read('old', 'hidden')).toBeUndefined();
  await Promise.resolve();
  expect(store.getState().pendingChanges['7']).toMatchObject([{ id: 'new' }]);
});

it('forgets orders a minute old when the next one comes', () => {
  const order = (age: number) => ({ name: 'GIFT_DATA', orderTime: now - age });
  const orderItems = [order(90_000), order(60_000), order(59_999)];
  expect(pendingOrders({ orderItems }, addPendingOrder(order(0))).orderItems).toEqual([order(59_999), order(0)]);
});
