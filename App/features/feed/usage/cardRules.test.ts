import type {
  OvrinProduct,
  OvrinSubscriptionService,
  SubscriptionListItem,
} from '@/session/queries/generated/subscriptions';
import { ovrinOffer, price, subscription } from '../../../../operator/customers/base';
import { calendarOf } from '../../../../operator/dates';
import { campaignOf, hasFreeData, shouldSuggestTopUp, usageCardParts } from './cardRules';

type Changes = Partial<SubscriptionListItem>;

const plan = (changes: Changes) =>
  subscription(calendarOf(new Date()), { fullName: 'Kari Nordmann' } as never, { id: 1, ...changes }).record;
const left = (totalRemainingDataPercentage: number) => ({ totalRemainingDataPercentage });
const throttled = { speedCap: { hasActiveSpeedCap: true, currentSpeedCapInMbps: 3, speedCapWhenThrottled: 3 } };

it.each<[string, Changes, number, boolean]>([
  ['at the threshold', left(25), 25, true],
  ['above it', left(25.1), 25, false],
  ['before the threshold is known', left(10), 0, false],
  ['with nothing said about what is left', { totalRemainingDataPercentage: null as never }, 25, false],
  ['unlimited', { ...left(0), subscriptionType: 'unlimited' }, 25, false],
  ['unlimited and throttled', { ...left(0), subscriptionType: 'unlimited', ...throttled }, 25, true],
  ['junior', { ...left(0), subscriptionType: 'nubo' }, 25, false],
  ['weekly', { ...left(0), name: 'MBB Weekly' }, 25, false],
  ['weekly and throttled', { ...left(90), name: 'MBB Weekly', ...throttled }, 25, true],
])('a plan %s: %j at %d suggests more data: %s', (_, changes, threshold, expected) => {
  expect(shouldSuggestTopUp(plan(changes), threshold)).toBe(expected);
});

const day = (day: number) => ({ year: 2027, month: 3, day });

it.each<[string, number, object, number | undefined]>([
  ['lasts through its last day', 10, {}, 99],
  ['is over the day after', 11, {}, undefined],
  ['raises no price where Ovrin ends with it', 1, { endDate: day(10) }, undefined],
  ['does so where Ovrin goes on for a while', 1, { endDate: day(31) }, 99],
  ['is none without an end', 1, { priceInformation: {} }, undefined],
])('a campaign for Ovrin %s', (_, today, changes, priceAfter) => {
  const priceInformation = { originalPrice: price(99), discountEndDate: day(10) };
  const campaign = campaignOf({ priceInformation, ...changes } as OvrinProduct, new Date(2027, 2, today, 12).getTime());
  expect(campaign?.priceAfter?.includingVAT).toBe(priceAfter);
});

it.each([
  ['active', true],
  ['barred', false],
  ['paused by a later operator', false],
])('Ovrin that is %s promises free data: %s', (productState, expected) => {
  expect(hasFreeData(plan({}), { product: { productState } } as OvrinSubscriptionService)).toBe(expected);
});

const offer = ovrinOffer();
const campaign = (compatibility: string) =>
  ({
    offering: { ...offer.offering, compatibility, campaignInformation: { id: 'summer' } },
  }) as OvrinSubscriptionService;
const product = { product: { name: 'Ovrin' } } as OvrinSubscriptionService;
const none = { rolloverGiftingCapabilities: 'none' } as const;
const common = ['details', 'gifting', 'askForData'];

it.each<[string, Changes, OvrinSubscriptionService | null | undefined, boolean, string[]]>([
  ['no data freedom', {}, null, false, common],
  ['an offer', {}, offer, false, ['details', 'addOvrin', 'gifting', 'askForData']],
  ['an offer for a junior', { subscriptionType: 'nubo' }, offer, false, common],
  ['a campaign', {}, campaign('available'), false, ['details', 'campaign', 'gifting', 'askForData']],
  [
    'a campaign that does not suit',
    {},
    campaign('notAvailableDueToNesto'),
    false,
    ['details', 'addOvrin', 'gifting', 'askForData'],
  ],
  ['more data to buy', {}, null, true, ['details', 'topUp', 'askForData']],
  ['a product and calls abroad', { hasRoamingPackage: true }, product, false, [...common, 'ovrin', 'voiceRoaming']],
  ['the same while frozen', { hasRoamingPackage: true, status: 'frozen' }, product, false, ['gifting', 'askForData']],
  ['a product that only the list tells of', { hasOvrin: true }, undefined, false, [...common, 'ovrin']],
  ['a product that has just ended', { hasOvrin: true }, null, false, common],
  ['used by somebody else', { isSubscriptionUser: false }, null, false, ['details', 'gifting']],
  ['no list of services', { services: undefined }, null, false, [...common, 'separator']],
  ['no list of services and no button', { services: undefined, ...none }, null, false, ['details']],
])('with %s', (_, changes, service, showTopUpButton, expected) => {
  const parts = Object.entries(usageCardParts(plan(changes), service, { showTopUpButton, hasEnrichment: true }));
  expect(parts.flatMap(([name, isShown]) => (isShown ? name : [])).sort()).toEqual([...expected].sort());
});
