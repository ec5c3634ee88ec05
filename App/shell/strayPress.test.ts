import { createStrayPressCheck } from './strayPress';

const ok = { target: 'ok', timestamp: 1000, pageX: 100, pageY: 100 };
const uncovered = { ...ok, target: 'delete', timestamp: 1200 };

it.each([
  ['on what the first has uncovered', ok, uncovered, true],
  ['on the same button', ok, { ...uncovered, target: 'ok' }, false],
  ['after a while', ok, { ...uncovered, timestamp: 1400 }, false],
  ['somewhere else', ok, { ...uncovered, pageY: 200 }, false],
  ['that follows a flick from there', { ...ok, pageY: 20 }, uncovered, false],
])('a second press %s', (_where, end, second, isStray) => {
  const check = createStrayPressCheck();
  check.isStrayStart(ok);
  check.noteEnd(end);
  expect(check.isStrayStart(second)).toBe(isStray);
});

it('a third press on what the first has uncovered', () => {
  const check = createStrayPressCheck();
  check.noteEnd(ok);
  check.isStrayStart(uncovered);
  check.noteEnd(uncovered);
  expect(check.isStrayStart({ ...uncovered, timestamp: 1400 })).toBe(true);
});
