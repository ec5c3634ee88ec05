import type { SubscriptionListItem } from '@/foundation/records';
import { getLandingPlace, isOrderOf, moveEntry } from './subscriptionOrder';

it.each([
  [0, 0, 0],
  [0, 0.4, 0],
  [0, 0.5, 1],
  [0, 1.4, 1],
  [0, 50, 2],
  [2, -0.4, 2],
  [2, -0.5, 1],
  [2, -50, 0],
])('row %i of three dragged over %d rows lands in place %i', (from, rows, place) => {
  expect(getLandingPlace(3, from, rows)).toBe(place);
});

it.each([
  [0, 2, 'bca'],
  [2, 0, 'cab'],
  [1, 1, 'abc'],
])('moves entry %i to place %i', (from, to, moved) => {
  expect(moveEntry([...'abc'], from, to).join('')).toBe(moved);
});

it.each([
  [[2, 1], true],
  [[2, 1, 3], false],
  [[2, 3], false],
])('the order %j still fits the subscriptions 1 and 2: %s', (order, fits) => {
  expect(isOrderOf(order, [{ id: 1 }, { id: 2 }] as SubscriptionListItem[])).toBe(fits);
});
