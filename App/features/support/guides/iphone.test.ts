import { hasNewSettings, needsUpgradeForVolte } from './iphone';

it.each([
  ['iPhone14,5', true],
  ['iPhone7,2', true],
  ['iPhone6,1', false],
  ['iPad13,4', false],
  ['arm64', false],
  [null, false],
])('%s has the new settings: %s', (modelId, expected) => {
  expect(hasNewSettings(modelId)).toBe(expected);
});

it.each([
  ['13.7', true],
  ['14.0', false],
  ['26.1.2', false],
  ['', false],
])('iOS %s must be renewed for 4G calls: %s', (version, expected) => {
  expect(needsUpgradeForVolte(version)).toBe(expected);
});
