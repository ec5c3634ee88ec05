import type { Price } from '@/foundation/records';
import { localizedStrings } from '@/localization';
import { getOfferingAccessibilityLabel } from './accessibilityLabel';
import { getCannotChangeReason } from './cannotChangeReason';
import { getHardcodedFeaturesAndLimitations } from './features';
import type { Offering } from './offering';
import { splitOfferingsIntoGroups } from './offeringOrder';
import {
  addDetails,
  getOfferingId,
  getPriceAfterCampaign,
  getSimBindingOffer,
  hasCampaignDiscount,
  isTooOld,
} from './offeringRules';

const price = (kroner: number): Price => ({ includingVAT: kroner, excludingVAT: kroner * 0.8, vatPercentage: 25 });
const GB = 1024 ** 3;
const offering = (more: Partial<Offering> = {}): Offering => ({
  id: '1',
  name: 'Tavik 10 GB',
  offeringType: 'regular',
  price: price(300),
  ...more,
});
const campaign = (after?: number) => ({
  isCampaign: true,
  campaignPeriodMonths: 3,
  monthlyFeeAfterCampaign: after === undefined ? undefined : price(after),
});

it.each([
  [17, 18, false],
  [18, 18, true],
  [90, 0, false],
  [90, undefined, false],
])('at %i with an upper age limit of %s: too old is %s', (age, limit, expected) => {
  expect(isTooOld(age, limit)).toBe(expected);
});

it.each<[string, Offering['campaignInfo'], number | undefined, boolean]>([
  ['no campaign', undefined, undefined, false],
  ['a campaign that has ended', { ...campaign(400), isCampaign: false }, undefined, false],
  ['a higher fee afterwards', campaign(400), 400, true],
  ['the same fee afterwards', campaign(300), 300, false],
  ['an unknown fee afterwards', campaign(), undefined, false],
])('knows of %s', (_name, campaignInfo, after, isDiscount) => {
  expect(getPriceAfterCampaign(offering({ campaignInfo }))).toBe(after);
  expect(hasCampaignDiscount(offering({ campaignInfo }))).toBe(isDiscount);
});

const priceless = { capability: 'simBindingAgreement', activationId: '1-year' } as const;
const agreement = { ...priceless, properties: [{ key: 'discountIncludingVAT', value: '50' }] };
const tier = { id: 'tier', name: 'Standard' };

it.each([
  ['the plan', { simBinding: false }, '1'],
  ['the tier', { simBinding: false, serviceOfferingItem: tier }, 'tier'],
  ['the agreement before the tier', { simBinding: true, serviceOfferingItem: tier }, '1-year'],
])('orders %s', (_name, choice, id) => {
  const capabilitiesInfo = { offeringCapabilities: [agreement] };
  expect(getOfferingId({ offering: offering({ capabilitiesInfo }), ...choice })).toBe(id);
});

it.each([undefined, { offeringCapabilities: [] }])(
  'does not order the bare plan when the agreement is not to be had: %j',
  (capabilitiesInfo) =>
    expect(getOfferingId({ offering: offering({ capabilitiesInfo }), simBinding: true })).toBeUndefined(),
);

it('keeps the fee that only the list tells of', () => {
  const listed = offering({ terminationInfo: { terminationFee: price(800) } });
  const details = JSON.parse('{ "name": "Tavik 15 GB", "terminationInfo": null }');
  expect(addDetails(listed, details)).toEqual({ ...listed, name: 'Tavik 15 GB' });
});

it('offers no agreement whose discount is unknown', () => {
  expect(getSimBindingOffer(offering({ capabilitiesInfo: { offeringCapabilities: [priceless] } }))).toBeUndefined();
});

it('finds the plans that are like the one of today', () => {
  const plan = (id: string, gigabytes?: number, more?: Partial<Offering>) =>
    offering({ id, dataVolumeInfo: { dataVolumeInBytes: gigabytes && gigabytes * GB }, ...more });
  const offerings = [
    plan('free'),
    plan('5', 5),
    plan('8', 8),
    plan('20 dear', 20, { price: price(500) }),
    plan('recommended', 15, { isRecommended: true }),
    plan('20', 20),
    plan('20 campaign', 20, { campaignInfo: campaign(400) }),
    plan('12', 12),
    plan('15', 15),
    plan('10', 10),
  ];
  const idsFor = (dataPackageSize?: number) =>
    Object.values(splitOfferingsIntoGroups(offerings, { dataPackageSize })).map((group: Offering[]) =>
      group.map(({ id }) => id).join(),
    );
  expect(idsFor(10 * GB)).toEqual(['recommended', '15,12,8', '20 campaign,20,20 dear,10,5,free']);
  expect(idsFor()).toEqual(['recommended', '', '20 campaign,20,20 dear,15,12,10,8,5,free']);
});

const { ChangeSubscription: texts, OrderSubscription } = localizedStrings;
const owned = { isBusinessSubscription: false, isSubscriptionOwner: true, status: 'active' } as const;

it.each([
  ['missingRole', { ...owned, isBusinessSubscription: true }, texts.not_allowed_for_b2b],
  ['missingRole', { ...owned, isSubscriptionOwner: false }, texts.not_owner],
  ['missingRole', undefined, texts.not_owner],
  ['missingRole', owned, texts.error],
  ['insufficientRemainingCredit', owned, texts.not_enough_credit],
  ['notAllowedDueToAgeRestriction', owned, OrderSubscription.offeringDetails.ageRestricted(30)],
  ['invalidSubscriptionStatus', { ...owned, status: 'changePending' }, texts.conflict],
  ['invalidSubscriptionStatus', owned, texts.error],
  ['invalidSubscriptionStatus', { ...owned, status: 'suspended' }, texts.invalid_subscription],
  // The date may be missing.
  ['noMoreChangesAllowed', owned, texts.error],
] as const)('explains "%s" to %j', (canChange, subscription, text) => {
  const refused = offering({ changeInfo: { canChange }, eligibilityInfo: { upperAgeLimit: 30 } });
  expect(getCannotChangeReason(subscription, refused, localizedStrings)).toBe(text);
});

const tenGigabytes = { dataVolumeInfo: { dataVolumeInBytes: 10 * GB } };
const withAgeLimit = { ...tenGigabytes, eligibilityInfo: { upperAgeLimit: 18 } };
const features = OrderSubscription.featuresAndLimitations;

it.each<[string, Partial<Offering>, { productType?: 'mbb' }, unknown, number]>([
  ['a plain plan', tenGigabytes, {}, '10 GB data', 0],
  ['a plan without a limit', {}, {}, features.regular.tickedItems('')[1], 0],
  ['broadband', tenGigabytes, { productType: 'mbb' }, '10 GB data', 0],
  [
    'a child',
    { ...withAgeLimit, offeringType: 'nubo' },
    {},
    { text: expect.stringMatching(/^10 GB/), link: expect.stringMatching(/^https:/) },
    4,
  ],
  ['the young', { ...withAgeLimit, offeringType: 'tavikPlus' }, {}, '10 GB data', 0],
  ['a child without an age limit', { ...tenGigabytes, offeringType: 'nubo' }, {}, '10 GB data', 0],
])('tells what %s gets', (_name, more, subscription, first, limitations) => {
  const lists = getHardcodedFeaturesAndLimitations(offering(more), subscription, localizedStrings);
  expect(lists.tickedItems[0]).toEqual(first);
  expect(lists.lockedItems ?? []).toHaveLength(limitations);
});

it('speaks of a campaign before the name and the price', () => {
  const parts = () => ['New!. ', 'Tavik 10 GB', '300'];
  const speak = (campaignInfo?: Offering['campaignInfo']) =>
    getOfferingAccessibilityLabel(parts(), offering({ campaignInfo }), localizedStrings, true);
  expect(speak()).toBe('New!.  Tavik 10 GB 300');
  expect(speak(campaign(400))).toBe('Special offer! New!.  Campaign price for 3 months:  Tavik 10 GB 300');
});
