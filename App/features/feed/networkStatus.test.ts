import { shownNetworkStatus } from './networkStatus';

const list = [
  { subscriptionId: 1, networkStatus: 'offNet' as const },
  { subscriptionId: 2, networkStatus: 'onNet' as const },
];

it.each([
  ['the chosen subscription', list, 2, 'onNet'],
  ['the first one while none is chosen', list, null, 'offNet'],
  ['the first one when the chosen one is gone', list, 3, 'offNet'],
  ['nothing without a list', undefined, 2, undefined],
  ['nothing with an empty one', [], null, undefined],
])('shows the status of %s', (_whose, statuses, chosenId, expected) => {
  expect(shownNetworkStatus(statuses, chosenId)).toBe(expected);
});
