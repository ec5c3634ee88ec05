import { createStrayPressCheck } from './strayPress';

const first = { target: 'ok', timestamp: 1000, pageX: 100, pageY: 100 };

it.each([
  ['on what the first has uncovered', { target: 'delete', timestamp: 1200 }, true],
  ['on the same button', { timestamp: 1200 }, false],
  ['after a while', { target: 'delete', timestamp: 1400 }, false],
  ['somewhere else', { target: 'delete', timestamp: 1200, pageY: 200 }, false],
])('a second press %s', (_where, second, isStray) => {
  const check = createStrayPressCheck();
  expect([check(first), check({ ...first, ...second })]).toEqual([false, isStray]);
});
