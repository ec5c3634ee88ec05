import type { Customer } from '../../App/session/queries/generated/customer';
import type { FamilyOverview } from '../../App/session/queries/generated/family';
import type { Price, ThemedImage } from '../../App/session/queries/generated/shared';
import type {
  OvrinSubscriptionService,
  SubscriptionListItem,
  SubscriptionServiceCost,
} from '../../App/session/queries/generated/subscriptions';
import type { LoginUser } from '../../App/session/queries/generated/user';
import type { Calendar } from '../dates';
import { both } from '../language';
import { planPrice } from './planPrices';
import type { DemoCustomer, FreeVoice, Subscription } from './records';

export const MB = 1024 ** 2;
export const GB = 1024 ** 3;

export const price = (includingVAT: number): Price => ({
  includingVAT,
  excludingVAT: Math.round(includingVAT * 80) / 100,
  vatPercentage: 25,
});

const imageOf = (id: string, size: string) => ({ asset: { _ref: `image-${id}-${size}-svg` } });

/** A drawing of the CMS, for the light and the dark scheme. */
export const image = (name: string, size = '64x64'): ThemedImage => ({
  lightMode: imageOf(`${name}_icon_light`, size),
  darkMode: imageOf(`${name}_icon_dark`, size),
});

export const homeAddress = { streetAddress: 'Storgata 12', postCode: '0184', city: 'Oslo' };

/** The data of a plan in bytes, with `share` per cent of it left. */
export function dataLeft(total: number, share: number) {
  const remaining = Math.round((total * share) / 100);
  return {
    totalInitialData: total,
    totalRemainingData: remaining,
    totalRemainingDataPercentage: share,
    totalDataUsage: total - remaining,
  };
}

/** More data, or less, on top of the plan's own. */
export function addData({ record }: Subscription, bytes: number) {
  const total = record.totalInitialData + bytes;
  const remaining = record.totalRemainingData + bytes;
  Object.assign(record, {
    totalInitialData: total,
    totalRemainingData: remaining,
    totalRemainingDataPercentage: total > 0 ? Math.round((100 * remaining) / total) : 0,
  });
}

export const monthly = (
  productName: string,
  kroner: number,
  more: Partial<SubscriptionServiceCost> = {},
): SubscriptionServiceCost => ({
  id: productName,
  category: 'aboType',
  recurrenceType: 'monthly',
  servicePrice: price(kroner),
  productName,
  ...more,
});

export const discount = (productName: string, kroner: number, endDay: string): SubscriptionServiceCost =>
  monthly(productName, -kroner, { category: 'discount', endDay });

/** What an order adds to the bill, or renews there. */
export function charge(
  subscription: Subscription,
  id: string,
  productName: string,
  servicePrice: Price,
  recurrenceType: SubscriptionServiceCost['recurrenceType'] = 'monthly',
) {
  stopCharging(subscription, id);
  if (servicePrice.includingVAT === 0) return;
  subscription.costs.push({ id, category: 'service', recurrenceType, servicePrice, productName });
}

export function stopCharging(subscription: Subscription, id: string) {
  subscription.costs = subscription.costs.filter((cost) => cost.id !== id);
}

const ovrinPrice = { price: price(99), originalPrice: price(99) };

export const ovrinOffer = (): OvrinSubscriptionService => ({
  product: null,
  offering: {
    subscriptionServiceId: 'OVRIN',
    sanityId: 'ovrin',
    name: 'Ovrin',
    compatibility: 'available',
    canOrder: 'allowed',
    canBePurchased: true,
    priceInformation: ovrinPrice,
  },
});

export const activeOvrin = (calendar: Calendar, daysLeft?: number): OvrinSubscriptionService => ({
  product: {
    subscriptionServiceId: 'OVRIN',
    sanityId: 'ovrin',
    name: 'Ovrin',
    productState: 'active',
    canCancel: 'allowed',
    ...(daysLeft !== undefined && { endDate: calendar.date(daysLeft) }),
    priceInformation: ovrinPrice,
  },
});

/** Free calls for a child, not ordered yet. */
export const freeVoice = (): FreeVoice => ({
  id: 'LUSKO',
  name: 'Lusko',
  description: both('Free calls to everybody in Norway.', 'Fri tale til alle i Norge.'),
  status: 'inactive',
  canOrderOrCancel: 'allowed',
  monthlyFee: price(49),
});

/**
 * Bytes that can be given away: what has rolled over from last month. With an unlimited plan nothing rolls over, so
 * there it is a fixed amount.
 */
export const giftable = (planType: string | undefined, rolledOver = 0) =>
  planType === 'unlimited' ? 2 * GB : rolledOver;

/** A voice plan of 10 GB, owned and used by the person who is signed in; each customer says what differs. */
export function subscription(
  calendar: Calendar,
  person: LoginUser,
  record: Partial<SubscriptionListItem> & { id: number },
  rest: Partial<Omit<Subscription, 'record'>> = {},
): Subscription {
  const plan = record.name ?? 'Tavik 10 GB';
  const since = record.activeFrom ?? calendar.at(-400);
  const { totalInitialData = 10 * GB, totalRemainingData = 0, isBusinessSubscription = false } = record;
  const planData = rest.planData ?? totalInitialData;
  return {
    record: {
      msisdn: `4${String(record.id).padStart(7, '0')}`,
      name: plan,
      username: person.fullName,
      ownername: person.fullName,
      customerNumber: '7001234',
      status: 'active',
      productType: 'voice',
      subscriptionType: 'regular',
      isSupportedBySelfService: true,
      isBusinessSubscription,
      isSubscriptionOwner: true,
      isSubscriptionUser: true,
      isPrioritySubscription: false,
      isSecret: false,
      isActive: true,
      activeFrom: since,
      activationDate: since,
      upperAgeLimit: 0,
      rolloverGiftingCapabilities: isBusinessSubscription ? 'none' : 'donateAndReceive',
      esimReplacementEligibility: 'eligible',
      usageLookupFailed: false,
      dataLookupFailed: false,
      ...dataLeft(10 * GB, 45),
      showEuDataSeparately: false,
      initialEuData: 0,
      remainingEuData: 0,
      showOffNetDataSeparately: false,
      initialOffNetData: 10 * GB,
      consumedOffNetData: 0,
      fakeInitialOffNetData: 0,
      remainingReceivedGiftedData: 0,
      remainingGiftableData: giftable(
        record.subscriptionType,
        Math.min(totalInitialData - planData, totalRemainingData),
      ),
      initialTopupData: 0,
      remainingTopupData: 0,
      initialOvrinData: 0,
      remainingOvrinData: 0,
      speedCap: { hasActiveSpeedCap: false, currentSpeedCapInMbps: 0, speedCapWhenThrottled: 0 },
      daysUntilNextDataCycle: 0,
      hoursUntilNextDataCycle: 0,
      hasRoamingPackage: false,
      dataRoamingPackages: [],
      services: [],
      usageCostSumsForCurrentMonth: {
        // Broadband has data alone, and this month's data cost nothing extra.
        domesticUsageCostSum: price(record.productType === 'mbb' ? 0 : 12.5),
        internationalUsageCostSum: price(0),
      },
      isWhitelistActive: false,
      ...record,
    },
    nickname: null,
    emoji: '',
    planData,
    costs: [monthly(plan, planPrice(plan))],
    commitmentPeriod: null,
    simBinding: null,
    esims: [],
    ovrin: ovrinOffer(),
    notices: [],
    user: { name: record.username ?? person.fullName, dateOfBirth: person.birthDate ?? '', address: homeAddress },
    isUserBelow16: false,
    freeVoice: null,
    allowedNumbers: null,
    ...rest,
  };
}

export const person = (firstName: string, lastName: string, more: Partial<LoginUser> = {}): LoginUser => ({
  fullName: `${firstName} ${lastName}`,
  firstName,
  lastName,
  email: `${firstName}.${lastName}@example.no`.toLowerCase().replaceAll('ø', 'o').replaceAll('å', 'a'),
  birthDate: '1988-05-17',
  registeredWithPhoneNumber: '40001001',
  twoFactorAuthenticationEnabled: false,
  ...more,
});

export const customerRecord = (user: LoginUser, more: Partial<Customer> = {}): Customer => ({
  customerNumber: '7001234',
  name: user.fullName,
  dateOfBirth: user.birthDate,
  email: user.email,
  customerPhoneNumber: user.registeredWithPhoneNumber ?? '',
  invoiceType: 'email',
  invoiceEmail: user.email,
  legalAddress: homeAddress,
  invoiceAddress: homeAddress,
  isBusinessCustomer: false,
  ...more,
});

/**
 * The customer's family as it is now. A subscription that changes to a plan for the young leaves it, and a single one
 * is no family.
 */
export function currentFamilyOf({ family, subscriptions }: DemoCustomer): FamilyOverview | null {
  const ids = family?.subscriptions.map(({ subscriptionId }) => subscriptionId);
  const members = subscriptions.filter(({ record }) => ids?.includes(record.id) && record.subscriptionType !== 'varo');
  return family && members.length > 1 ? familyOf(members, Boolean(family.isOnboarded)) : null;
}

/** The family that these subscriptions form. */
export function familyOf(subscriptions: Subscription[], isOnboarded: boolean): FamilyOverview {
  const costsOf = ({ costs, record: { usageCostSumsForCurrentMonth: usage } }: Subscription) =>
    [
      ...costs.map(({ servicePrice }) => servicePrice),
      usage?.domesticUsageCostSum ?? price(0),
      usage?.internationalUsageCostSum ?? price(0),
    ].map(({ includingVAT }) => ({ price: includingVAT }));
  return {
    familyId: 501,
    isOnboarded,
    totalCost: subscriptions.flatMap(costsOf).reduce((sum, cost) => sum + cost.price, 0),
    totalDataUsage: subscriptions.reduce((sum, { record }) => sum + record.totalDataUsage, 0),
    subscriptions: subscriptions.map((member) => ({
      subscriptionId: member.record.id,
      costs: costsOf(member),
      dataQuota: {
        totalInitialData: member.record.totalInitialData,
        totalRemainingData: member.record.totalRemainingData,
        totalRemainingDataPercentage: member.record.totalRemainingDataPercentage,
      },
    })),
  };
}

/** A private customer without anything special; each demo customer says what differs. */
export function demoCustomer(
  calendar: Calendar,
  user: LoginUser,
  rest: Partial<DemoCustomer> & Pick<DemoCustomer, 'key' | 'shows'>,
): DemoCustomer {
  return {
    user,
    customer: customerRecord(user),
    subscriptions: [],
    addable: [
      subscription(calendar, user, { id: 1401, msisdn: '41234567', name: 'Tavik 5 GB', ...dataLeft(5 * GB, 80) }),
    ],
    userRoles: [],
    userNotices: [],
    family: null,
    addOnServices: [],
    agreements: { equipmentUpgradeAgreements: [], downPaymentAgreements: [] },
    mustUpdateIdentity: false,
    claims: {},
    ...rest,
  };
}

export const holidayGift = {
  notificationIds: ['901'],
  notificationType: 'pilvoGiftNotification',
  heading: both('Give away holiday data', 'Gi bort feriedata'),
  text: both('You can give 1 GB to somebody you like.', 'Du kan gi 1 GB til noen du liker.'),
  action: 'pilvoGift',
  actionText: both('Give data', 'Gi data'),
};
