/*
 * Checks the pure helpers that turn the family, the subscription list and the settings into what
 * the rows and the wizard show. Tables cover sums and data left, with undefined input among them,
 * and a larger case joins three sources whose ids overlap only in part.
 */
import type { SubscriptionListItem } from '@/foundation/records';
import { getFamilyMembers, getIndividualCosts, getIndividualUsage } from './members';
import { getFamilyEmojis } from './wizard/emojiCircle';

const GB = 1024 ** 3;
/**
 * The percentage follows from the other two: 3.25 left of 10 gives 32.5.
 */
const quota = (total: number, remaining: number) => ({
  totalInitialData: total * GB,
  totalRemainingData: remaining * GB,
  totalRemainingDataPercentage: (100 * remaining) / total,
});

it.each([
  [[{ price: 199 }, { price: 50.5 }], '249,50\u00a0kr'],
  [[], '0,00\u00a0kr'],
  [undefined, '0,00\u00a0kr'],
])('%j cost a member %s', (costs, cost) => {
  // The sum 199 + 50.5 is expected with a decimal comma, two decimals and a non-breaking space.
  expect(getIndividualCosts([{ subscriptionId: 1, costs }])).toEqual([{ subscriptionId: 1, cost }]);
});

// One decimal at most: 3.25 becomes 3.3, while 4 stays without one. The percentage is passed on
// unrounded.
it.each([
  [quota(10, 3.25), [{ subscriptionId: 1, remaining: '3.3', total: '10 GB', remainingPercentage: 32.5 }]],
  [quota(4, 4), [{ subscriptionId: 1, remaining: '4', total: '4 GB', remainingPercentage: 100 }]],
  [undefined, []],
])('of %j a member has %j', (dataQuota, usage) => {
  expect(getIndividualUsage([{ subscriptionId: 1, dataQuota }])).toEqual(usage);
});

it("names the members that are in the user's own list, in its order", () => {
  const subscription = (id: number, username: string | null, isSubscriptionUser = false) =>
    ({
      id,
      username,
      name: 'Plan',
      msisdn: '40000001',
      isSubscriptionOwner: true,
      isSubscriptionUser,
    }) as SubscriptionListItem;
  // Id 9 is in the family only and id 5 in the list only, so both drop out.
  const members = getFamilyMembers({
    family: [1, 2, 3, 4, 9].map((subscriptionId) => ({ subscriptionId })),
    list: [
      subscription(3, 'Ella'),
      subscription(5, 'Nobody'),
      subscription(1, 'Ingrid', true),
      subscription(2, 'Magnus'),
      subscription(4, null),
    ],
    settings: [
      { subscriptionId: 2, nickname: 'Mags', emoji: '🚲' },
      { subscriptionId: 3, nickname: '', emoji: null },
    ],
  });
  // An empty nickname gives way to the username, and with neither the phone number is shown in
  // groups.
  expect(members.map(({ name, emoji, isAdmin }) => [name, emoji, isAdmin])).toEqual([
    ['Ella', '', false],
    ['Ingrid', '', true],
    ['Mags', '🚲', false],
    ['400\u00a000\u00a0001', '', false],
  ]);
});

it('pictures the first five members that have an emoji', () => {
  // The empty string and the null take up no place, so 6 is the sixth emoji and is cut.
  const settings = ['', '1', null, '2', '3', '4', '5', '6'].map((emoji, subscriptionId) => ({ subscriptionId, emoji }));
  expect(getFamilyEmojis(settings)).toEqual(['1', '2', '3', '4', '5']);
});
