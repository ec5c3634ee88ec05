import { offsetForItem } from './useScrollItemIntoView';

// The view is 300 wide and stands at 200.
it.each([
  ['left of the view', { x: 20, width: 100 }, 0],
  ['right of the view', { x: 600, width: 100 }, 500],
  ['half in sight at the left', { x: 150, width: 100 }, undefined],
  ['half in sight at the right', { x: 450, width: 100 }, undefined],
  ['in full sight', { x: 250, width: 100 }, undefined],
])('an item %s', (_place, item, expected) => {
  expect(offsetForItem(item, 200, 300)).toBe(expected);
});
