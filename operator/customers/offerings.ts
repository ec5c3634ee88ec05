import { differenceInYears, startOfMonth, subMonths } from 'date-fns';
import type { Permission } from '../../App/session/queries/generated/shared';
import type { Capability, Offering } from '../../App/session/queries/generated/subscriptions';
import { calendarOf } from '../dates';
import { both, type Text } from '../language';
import { agreementDiscount, breakageFeeOf, wholeBreakageFee } from './agreement';
import { GB, image, price } from './base';
import { planPrice } from './planPrices';
import type { Subscription } from './records';

type Worded<T> = string extends T ? T | Text : T extends object ? { [K in keyof T]: Worded<T[K]> } : T;
type Described = 'enrichment' | 'bundleInfo';
/** A plan in the catalogue: its texts are in both languages, and nothing in it depends on the customer yet. */
export type Plan = Omit<Offering, Described> & Worded<Pick<Offering, Described>> & { isBroadband?: boolean };

export const paragraph = (text: Text) => ({
  _type: 'block',
  style: 'normal',
  markDefs: [],
  children: [{ _type: 'span', text, marks: [] }],
});
const feature = (en: string, no: string) => ({ content: [paragraph(both(en, no))] });

const agreement = (id: string): Capability => ({
  capability: 'simBindingAgreement',
  activationId: `${id}-ARS`,
  properties: [
    { key: 'bindingPeriodInMonths', value: '12' },
    { key: 'discountIncludingVAT', value: String(agreementDiscount) },
    { key: 'initialBreakageFeeIncludingVAT', value: String(wholeBreakageFee) },
    { key: 'initialBreakageFeeDiscountPartIncludingVAT', value: String(wholeBreakageFee / 2) },
    { key: 'initialBreakageFeeAdministrationPartIncludingVAT', value: String(wholeBreakageFee / 2) },
  ],
});

const volume = (gigabytes: number) => feature(`${gigabytes} GB data`, `${gigabytes} GB data`);
const rollover = feature('Data Rollover', 'Data Rollover');
const included = [
  feature('Free calls and texts in Norway', 'Fri tale og SMS i Norge'),
  feature('Works in Norway and abroad', 'Fungerer i Norge og utlandet'),
  rollover,
];
const includedForChildren = [
  feature('Free texts in Norway', 'Fri SMS i Norge'),
  feature('Calls to the numbers that you choose', 'Samtaler til numrene du velger'),
];
const limitsForChildren = [feature('Works in Norway only', 'Fungerer kun i Norge')];

const named = (name: string) => ({ name, price: price(planPrice(name)) });

const regular = (id: string, gigabytes: number, more: Partial<Plan> = {}): Plan => ({
  id,
  ...named(more.name ?? `Tavik ${gigabytes} GB`),
  offeringType: 'regular',
  dataVolumeInfo: { dataVolumeInBytes: gigabytes * GB, hasRollover: true },
  capabilitiesInfo: { offeringCapabilities: [agreement(id)] },
  ...more,
  enrichment: { features: [volume(gigabytes), ...included], ...more.enrichment },
});

const forChildren = (id: string, name: string, gigabytes: number, more: Partial<Plan>): Plan => ({
  ...regular(id, gigabytes, { name }),
  capabilitiesInfo: undefined,
  eligibilityInfo: { upperAgeLimit: 18 },
  enrichment: { features: [volume(gigabytes), ...includedForChildren], limitations: limitsForChildren },
  ...more,
});

const broadband = (id: string, gigabytes: number): Plan => ({
  ...regular(id, gigabytes, { name: `Mobilt bredbånd ${gigabytes} GB` }),
  capabilitiesInfo: undefined,
  enrichment: { features: [volume(gigabytes), rollover] },
  isBroadband: true,
});

const tier = (id: string, name: string, kroner: number, description: Text) => ({
  id,
  name,
  priceInformation: { price: price(kroner) },
  enrichment: { shortDescription: description, icon: image('streaming_service') },
});

const unlimited = [
  feature('Data without a limit in Norway', 'Data uten grense i Norge'),
  feature('50 GB in the EU', '50 GB i EU'),
  feature('Free calls and texts', 'Fri tale og SMS'),
];

export const plans: Plan[] = [
  regular('8100', 5),
  regular('8101', 10),
  regular('8102', 15, { enrichment: { badge: 'bestSeller' } }),
  regular('8103', 20, {
    price: price(349),
    campaignInfo: {
      isCampaign: true,
      monthlyFeeAfterCampaign: price(planPrice('Tavik 20 GB')),
      campaignPeriodMonths: 3,
    },
    capabilitiesInfo: undefined,
  }),
  regular('8104', 50),
  {
    id: '8105',
    ...named('Tavik Fri'),
    offeringType: 'unlimited',
    isRecommended: true,
    enrichment: {
      description: [
        paragraph(both('All the data you can use, at full speed.', 'All data du klarer å bruke, i full fart.')),
      ],
      features: unlimited,
      limitations: [feature('Does not include Data Rollover', 'Inkluderer ikke Data Rollover')],
    },
  },
  {
    id: '8106',
    ...named('Tavik Max'),
    offeringType: 'unlimitedBundle',
    bundleInfo: {
      basePrice: price(planPrice('Tavik Max')),
      subscriptionServiceOfferings: [
        {
          id: '8160',
          type: 'tiered',
          name: 'Netflix',
          enrichment: { logo: image('streaming_logo', '132x32') },
          subscriptionServiceOfferings: [
            tier('8161', 'Basic', 0, both('One screen at a time', 'Én skjerm om gangen')),
            tier('8162', 'Standard', 60, both('Two screens at a time, in HD', 'To skjermer om gangen, i HD')),
            tier('8163', 'Premium', 110, both('Four screens at a time, in 4K', 'Fire skjermer om gangen, i 4K')),
          ],
        },
      ],
    },
    enrichment: {
      badge: 'new',
      shortDescription: both('Data without a limit, and Netflix', 'Data uten grense, og Netflix'),
      callout: {
        title: both('Already have Netflix?', 'Har du Netflix fra før?'),
        body: [paragraph(both('Keep your profile when you move it here.', 'Behold profilen når du flytter den hit.'))],
      },
      description: [paragraph(both('Everything in Tavik Fri, with films.', 'Alt i Tavik Fri, med film på kjøpet.'))],
      features: unlimited,
    },
  },
  regular('8107', 12, {
    name: 'Tavik Ung 12 GB',
    offeringType: 'varo',
    eligibilityInfo: { upperAgeLimit: 30 },
    capabilitiesInfo: undefined,
  }),
  forChildren('8108', 'Tavik Junior', 1, { offeringType: 'nubo' }),
  forChildren('8109', 'Tavik Junior Pluss', 2, { offeringType: 'nuboPluss' }),
  regular('8110', 3, { name: 'Tavik Junior 3 GB', offeringType: 'tavikJuniorPremium', capabilitiesInfo: undefined }),
  regular('8111', 1, {
    name: 'Nesto',
    offeringType: 'nesto',
    capabilitiesInfo: undefined,
    enrichment: {
      shortDescription: both('Try us for a month, free of charge', 'Prøv oss gratis i en måned'),
      badge: 'new',
    },
  }),
  broadband('8201', 50),
  broadband('8202', 100),
  broadband('8203', 200),
];

/**
 * Whether this id orders the plan. It can be that of the plan, of one of its tiers, or of the plan with the annual
 * agreement.
 */
export function canBeOrderedBy(orderedId: string, { id, bundleInfo, capabilitiesInfo }: Omit<Plan, 'enrichment'>) {
  const tiers = bundleInfo?.subscriptionServiceOfferings?.flatMap((one) => one.subscriptionServiceOfferings ?? []);
  const withAgreement = capabilitiesInfo?.offeringCapabilities?.map(({ activationId }) => activationId);
  return [id, ...(tiers ?? []).map((one) => one.id), ...(withAgreement ?? [])].includes(orderedId);
}

export const findPlan = (orderedId: string) => plans.find((plan) => canBeOrderedBy(orderedId, plan));

function verdict({ record, user, isUserBelow16, planChangedAt }: Subscription, plan: Plan, now: Date): Permission {
  if (!record.isSubscriptionOwner) return 'missingRole';
  if (record.status !== 'active') return 'invalidSubscriptionStatus';
  if (planChangedAt && planChangedAt >= startOfMonth(now)) return 'noMoreChangesAllowed';
  const age = isUserBelow16 ? 12 : differenceInYears(now, user.dateOfBirth ?? now);
  const limit = plan.eligibilityInfo?.upperAgeLimit ?? 0;
  return limit && age >= limit ? 'notAllowedDueToAgeRestriction' : 'allowed';
}

/** Whether a change to this plan ends the annual agreement. It goes on with any plan that is sold with one. */
export const endsAgreement = ({ capabilitiesInfo }: Omit<Plan, 'isBroadband'>) =>
  !capabilitiesInfo?.offeringCapabilities?.some(({ capability }) => capability === 'simBindingAgreement');

/**
 * What differs for a subscription whose agreement goes on: the price has the discount in it, and no second agreement is
 * offered.
 */
const withAgreementOf = ({ simBinding }: Subscription, plan: Omit<Plan, 'isBroadband'>): Partial<Plan> =>
  simBinding && !endsAgreement(plan)
    ? {
        price: price(plan.price.includingVAT - simBinding.discount.includingVAT),
        capabilitiesInfo: undefined,
        variantInfo: { variantType: 'simBindingAgreement' },
      }
    : {};

/** The plan as it is offered to this subscription: what it costs there, and whether and when the change is possible. */
export function offeringFor(subscription: Subscription, { isBroadband, ...plan }: Plan, now: Date) {
  const { record, ovrin } = subscription;
  const fee = endsAgreement(plan) ? breakageFeeOf(subscription, now) : 0;
  const nextMonth = startOfMonth(subMonths(now, -1));
  return {
    ...plan,
    ...withAgreementOf(subscription, plan),
    changeInfo: {
      canChange: verdict(subscription, plan, now),
      earliestNorwegianChangeDate: calendarOf(nextMonth).date(0),
    },
    terminationInfo: {
      ...(fee > 0 && { terminationFee: price(fee) }),
      subscriptionChangeWillTerminateOvrin: Boolean(ovrin?.product) && record.subscriptionType === 'regular',
    },
  };
}

export const offeringsFor = (subscription: Subscription, now: Date) =>
  plans
    .filter(({ isBroadband = false }) => isBroadband === (subscription.record.productType === 'mbb'))
    // The trial is for those who are not customers yet.
    .filter(({ name, offeringType }) => name !== subscription.record.name && offeringType !== 'nesto')
    .map((plan) => offeringFor(subscription, plan, now));

/** The service that comes with a plan, with its tiers. */
export const streaming = plans.flatMap(({ bundleInfo }) => bundleInfo?.subscriptionServiceOfferings ?? [])[0];
