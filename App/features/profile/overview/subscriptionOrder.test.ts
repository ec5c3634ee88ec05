import type { SubscriptionListItem } from '../../../foundation/records';
import { getLandingPlace, isOrderOf, moveEntry } from './subscriptionOrder';

const heights = [60, 60, 100];

it.each([
  [0, 0, 0],
  [0, 29, 0],
  [0, 30, 1],
  [0, 109, 1],
  [0, 110, 2],
  [0, 5000, 2],
  [2, -29, 2],
  [2, -91, 0],
  [2, -5000, 0],
])('row %i dragged by %i lands in place %i', (from, distance, place) => {
  expect(getLandingPlace(heights, from, distance)).toBe(place);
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
