import { valueAt } from './AmountSelector';

it.each([
  [0, 100],
  [0.4, 200],
  [1, 200],
])('at %s of a track that ends between two steps stands %i', (place, expected) => {
  expect(valueAt(place, { minimumValue: 100, maximumValue: 250, step: 100 })).toBe(expected);
});
