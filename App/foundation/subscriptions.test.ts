import type { Capability } from './records';
import {
  canHaveVoiceRoamingPackage,
  canUnfreezeSubscription,
  filterValidGiftRecipients,
  findSubscriptionById,
  getCapabilityProperties,
  getCapabilityValue,
  getRoleString,
  getSimBindingDiscount,
  getSubscriptionDisplayName,
  getSubscriptionDisplayNameWithPhoneNumber,
  getSubscriptionsForSelector,
  isBarred,
  isMbbOnly,
  isSubscriptionActivating,
  isSubscriptionActive,
  isSubscriptionFrozen,
  isSubscriptionNew,
  isVoiceOnly,
  type SubscriptionFields,
  shouldDisplayClbs,
  shouldPresentUnfreezeOption,
  sortSubscriptions,
} from './subscriptions';
import { CapabilityType, SimBindingProperty, subscriptionStatuses } from './vocabulary';

it.each([
  [isSubscriptionActive, ['active', 'changePending', 'modifyPending']],
  [isSubscriptionActivating, ['assigning']],
  [isSubscriptionFrozen, ['frozen', 'lostStolenFrozen']],
  [isBarred, ['suspended', 'frozen', 'lostStolenFrozen']],
  [shouldPresentUnfreezeOption, ['frozen']],
])('%p holds for certain statuses only', (rule, statuses) => {
  expect(subscriptionStatuses.filter((status) => rule({ status }))).toEqual(statuses);
  expect(rule(undefined)).toBe(false);
});

it('answers for subscriptions and lists that are not there', () => {
  expect(canHaveVoiceRoamingPackage(undefined)).toBe(true);
  expect([isMbbOnly(undefined), isMbbOnly([]), isVoiceOnly(undefined), isVoiceOnly([])]).toEqual([
    false,
    true,
    false,
    true,
  ]);
  expect([findSubscriptionById(undefined, 1), sortSubscriptions(undefined, [])]).toEqual([undefined, []]);
});

it('lets only owners of private subscriptions unfreeze', () => {
  const frozen = { status: 'frozen', isSubscriptionOwner: true };
  expect(canUnfreezeSubscription(frozen)).toBe(true);
  for (const difference of [
    { isSubscriptionOwner: false },
    { isBusinessSubscription: true },
    { isPrioritySubscription: true },
  ]) {
    expect(canUnfreezeSubscription({ ...frozen, ...difference })).toBe(false);
  }
});

it.each([
  [{ upperAgeLimit: 28, subscriptionType: 'varo' }, true],
  [{ upperAgeLimit: 28, subscriptionType: 'nubo' }, false],
  [{ upperAgeLimit: 0, subscriptionType: 'varo' }, false],
  [{ subscriptionType: 'varo' }, false],
])('offers cost limits for %j: %p', (subscription, isOffered) => {
  expect(shouldDisplayClbs(subscription)).toBe(isOffered);
});

it('offers gifts to private, open, active subscriptions that can receive them', () => {
  const receiver = { id: 1, status: 'active', rolloverGiftingCapabilities: 'receiveOnly' };
  const others = [
    { isBusinessSubscription: true },
    { isSecret: true },
    { status: 'frozen' },
    { rolloverGiftingCapabilities: 'donateOnly' },
  ].map((difference) => ({ ...receiver, ...difference }));
  expect(filterValidGiftRecipients([...others, receiver])).toEqual([receiver]);
});

it.each([
  ['gaps in the order', { 1: 9, 3: 5 }, [3, 1, 2, 4]],
  ['equal positions', { 2: 0, 4: 0 }, [2, 4, 1, 3]],
  ['negative positions', { 1: -1, 2: 0 }, [2, 1, 3, 4]],
  ['strangers', { 77: 0 }, [1, 2, 3, 4]],
])('sorts by the settings with %s', (_, orders, sorted) => {
  const subscriptions = [1, 2, 3, 4].map((id) => ({ id }));
  const settings = Object.entries(orders).map(([id, order]) => ({ subscriptionId: Number(id), order }));
  expect(sortSubscriptions(subscriptions, settings).map(({ id }) => id)).toEqual(sorted);
  expect(subscriptions.map(({ id }) => id)).toEqual([1, 2, 3, 4]);
});

it('takes the first settings entry of a subscription and leaves out what the picker cannot offer', () => {
  const offered = { status: 'active', isSupportedBySelfService: true };
  const subscriptions = [
    { ...offered, id: 1 },
    { ...offered, id: 2 },
    { id: 3, status: 'active' },
    { ...offered, id: 4, status: 'assigning' },
  ];
  const settings = [
    { subscriptionId: 2, order: 0 },
    { subscriptionId: 1, order: -1 },
    { subscriptionId: 1, order: 0 },
  ];
  expect(getSubscriptionsForSelector(subscriptions, settings).map(({ id }) => id)).toEqual([2, 1]);
});

const subscription: SubscriptionFields = {
  id: 1,
  msisdn: '41234567',
  username: 'kari nordmann',
  name: 'Tavik 10 GB',
  subscriptionTypeName: 'Tavik',
};

it.each([
  [{}, { nickname: 'Min mobil' }, 'Min mobil'],
  [{}, { nickname: '' }, 'Kari Nordmann'],
  [{ username: '' }, {}, '412_34_567'],
  [{ username: '', msisdn: '' }, {}, 'Tavik 10 GB'],
  [{ username: '', msisdn: '', name: undefined }, {}, 'Tavik'],
  [{}, { emoji: '🦊' }, '🦊_Kari Nordmann'],
])('with %j and the settings %j a subscription is called %p', (difference, settings, name) => {
  const shown = getSubscriptionDisplayName([{ subscriptionId: 1, ...settings }], { ...subscription, ...difference });
  expect(shown.replace(/\u00A0/g, '_')).toBe(name);
});

it('puts the number before the name and leaves the emoji out when asked', () => {
  const settings = [{ subscriptionId: 1, emoji: '🦊' }];
  expect(getSubscriptionDisplayNameWithPhoneNumber(settings, subscription, true)).toBe(
    '412\u00A034\u00A0567 - Kari Nordmann',
  );
});

describe('with the clock at noon', () => {
  beforeEach(() => {
    jest.useFakeTimers({ now: new Date('2024-06-10T12:00:00Z') });
  });

  it.each([
    [{ activationDate: '2024-06-09T11:00:00Z' }, false],
    [{ activationDate: '2024-06-09T13:00:00Z' }, true],
    [{ activationDate: '2024-06-09T06:00:00Z', portingTimeUtc: '2024-06-10T10:00:00.1234567Z' }, true],
    [{ activationDate: '2024-06-09T06:00:00Z', portingTimeUtc: '2024-06-12T10:00:00Z' }, true],
    [{ portingTimeUtc: '2024-06-10T10:00:00Z' }, false],
    [{ activationDate: 'soon' }, false],
  ])('%j is new: %p', (dates, isNew) => {
    expect(isSubscriptionNew(dates)).toBe(isNew);
  });
});

it('reads the SIM-binding agreement', () => {
  const agreement = (discount: string): Capability => ({
    capability: CapabilityType.SimBinding,
    value: 'true',
    properties: [
      { key: SimBindingProperty.DiscountIncludingVAT, value: '1' },
      { key: SimBindingProperty.DiscountIncludingVAT, value: discount },
    ],
  });
  const none: Capability = { capability: CapabilityType.None, value: 'true' };
  expect([getSimBindingDiscount([none]), getSimBindingDiscount([none, agreement('149.5')])]).toEqual([0, 149]);
  expect(getSimBindingDiscount([agreement('free')])).toBeNaN();
  expect([agreement('1'), { ...agreement('1'), value: 'TRUE' }, none].map(getCapabilityValue)).toEqual([
    true,
    false,
    null,
  ]);
  expect(getCapabilityProperties(none)).toEqual({});
});

it('calls an owner who is also the user a user', () => {
  expect([
    getRoleString({ isSubscriptionOwner: true, isSubscriptionUser: true }),
    getRoleString({ isSubscriptionOwner: true }),
    getRoleString(undefined),
  ]).toEqual(['User', 'Owner', 'N/A']);
});
