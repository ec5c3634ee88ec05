import { TZDate } from '@date-fns/tz';
import { differenceInCalendarMonths, startOfMonth, subMonths } from 'date-fns';
import type { Price } from '../../App/session/queries/generated/shared';
import type {
  DataUsageMonth,
  SubscriptionDataQuota,
  SubscriptionInfo,
} from '../../App/session/queries/generated/subscriptions';
import { both, type Text } from '../language';
import { roamingQuotaOf } from './addOns';
import { GB, MB, price } from './base';
import type { Subscription } from './records';

type Region = 'domestic' | 'international';
type Category = 'data' | 'voice' | 'smsAndMms' | 'services';

interface Charge {
  region: Region;
  category: Category;
  callTime: string;
  /** Bytes of data, seconds of a call, or the number of purchases. */
  amount: number;
  tariffDescription: Text;
  usagePrice: Price;
  destination?: string;
  cpaCompany?: string;
  cpaProduct?: string;
}

const zone = 'Europe/Oslo';
const free = price(0);
const dataInNorway = both('Data in Norway', 'Data i Norge');
const dataInTheEu = both('Data in the EU', 'Data i EU');
const dataInSwitzerland = both('Data in Switzerland', 'Data i Sveits');

/**
 * What a phone was used for in a month. For the current one, the charges have to come to the
 * `usageCostSumsForCurrentMonth` of its record.
 */
export function chargesOf({ record, callsByMonth = [] }: Subscription, month: Date, now: Date): Charge[] {
  const first = startOfMonth(new TZDate(month, zone));
  const monthsAgo = differenceInCalendarMonths(new TZDate(now, zone), first);
  if (monthsAgo < 0 || monthsAgo > 11) return [];
  const last = monthsAgo === 0 ? now.getTime() : startOfMonth(subMonths(first, -1)).getTime();
  /** The moment at which this share of the month has passed. Of the current month, only the time until now counts. */
  const at = (share: number) => new Date(first.getTime() + share * (last - first.getTime())).toISOString();

  const data = (share: number, amount: number, tariffDescription = dataInNorway, region: Region = 'domestic') =>
    ({ region, category: 'data', callTime: at(share), amount, tariffDescription, usagePrice: free }) as const;
  const usage: Charge[] = [
    data(0.05, 250 * MB),
    data(0.2, 1.5 * GB),
    data(0.35, 600 * MB, dataInTheEu, 'international'),
    data(0.5, 820 * MB),
    data(0.7, 96.4 * MB),
    data(0.95, 1.1 * GB),
  ];
  if (monthsAgo === 1) {
    usage.push({ ...data(0.46, 45 * MB, dataInSwitzerland, 'international'), usagePrice: price(79) });
  }
  if (record.productType === 'mbb') return usage;
  usage.push(
    {
      region: 'domestic',
      category: 'voice',
      callTime: at(0.3),
      amount: 3725,
      tariffDescription: both('Calls to special numbers', 'Samtaler til spesialnumre'),
      usagePrice: price(6),
      destination: '02800',
    },
    {
      region: 'domestic',
      category: 'voice',
      callTime: at(0.4),
      amount: 640,
      tariffDescription: both('Calls in Norway', 'Samtaler i Norge'),
      usagePrice: free,
      destination: '40001002',
    },
    {
      region: 'domestic',
      category: 'smsAndMms',
      callTime: at(0.6),
      amount: 1,
      tariffDescription: both('MMS to abroad', 'MMS til utlandet'),
      usagePrice: price(2.5),
      destination: '4670123456',
    },
    {
      region: 'domestic',
      category: 'services',
      callTime: at(0.8),
      amount: 2,
      tariffDescription: both('Parking', 'Parkering'),
      usagePrice: price(4),
      cpaCompany: 'Byparkering AS',
      cpaProduct: 'Sone 2',
    },
  );
  const calls = callsByMonth[monthsAgo] ?? 0;
  for (let call = 0; call < calls; call += 1) {
    usage.push({
      region: 'domestic',
      category: 'voice',
      callTime: at(call / calls),
      amount: 20 + ((call * 37) % 600),
      tariffDescription: both('Calls to directory enquiries', 'Samtaler til opplysningen'),
      usagePrice: price(0.5),
      destination: String(40_010_001 + (call % 1000)),
    });
  }
  if (monthsAgo === 1) {
    usage.push({
      region: 'international',
      category: 'voice',
      callTime: at(0.45),
      amount: 312,
      tariffDescription: both('Calls in Switzerland', 'Samtaler i Sveits'),
      usagePrice: price(41.4),
      destination: '40001002',
    });
  }
  return usage;
}

const sumOf = (charges: readonly Charge[]) =>
  price(charges.reduce((sum, { usagePrice }) => sum + usagePrice.includingVAT, 0));

const byRegion = <T>(charges: readonly Charge[], answer: (charges: Charge[]) => T) => ({
  domestic: answer(charges.filter(({ region }) => region === 'domestic')),
  international: answer(charges.filter(({ region }) => region === 'international')),
});

export const totalsOf = (charges: readonly Charge[]) =>
  byRegion(charges, (some) => ({ categoryTotalPrice: sumOf(some) }));

const ofCategory = (charges: readonly Charge[], wanted: Category) =>
  charges.filter(({ category }) => category === wanted).map(({ region, category, ...charge }) => charge);

export const detailsOf = (charges: readonly Charge[]) =>
  byRegion(charges, (some) => ({
    data: ofCategory(some, 'data'),
    voice: ofCategory(some, 'voice'),
    smsAndMms: ofCategory(some, 'smsAndMms'),
    services: ofCategory(some, 'services'),
  }));

/** Each tariff once, with what it came to. */
function byTariff(charges: readonly Charge[], category: Category) {
  const ofKind = charges.filter((charge) => charge.category === category);
  return [...new Set(ofKind.map(({ tariffDescription }) => tariffDescription.en))].map((tariff) => {
    const some = ofKind.filter(({ tariffDescription }) => tariffDescription.en === tariff);
    const amount = some.reduce((sum, charge) => sum + charge.amount, 0);
    const { tariffDescription } = some[0]!;
    return {
      tariffDescription,
      usagePrice: sumOf(some),
      ...(category === 'voice' ? { duration: amount } : { amount }),
    };
  });
}

export const summariesOf = (charges: readonly Charge[]) =>
  byRegion(charges, (some) => ({
    data: byTariff(some, 'data'),
    voice: byTariff(some, 'voice'),
    smsAndMms: byTariff(some, 'smsAndMms'),
    service: byTariff(some, 'services'),
  }));

/** How much of the plan's data was used in each of the five months before this one. */
const pastShares = [0.72, 0.94, 0.48, 1.12, 0.71];
/** The shares of the own network, other networks, the EU and gifts in the usage of these months and the current one. */
const uses = [
  [0.7, 0.2, 0.1, 0],
  [0.55, 0.2, 0.05, 0.2],
  [0.8, 0.2, 0, 0],
  [0.4, 0.15, 0.45, 0],
  [0.6, 0.25, 0.05, 0.1],
  [0.65, 0.25, 0.1, 0],
] as const;

const toGb = (bytes: number) => Math.round((bytes / GB) * 100) / 100;

export function pastMonthsOf({ record, planData }: Subscription, now: Date): DataUsageMonth[] {
  const isMbb = record.productType === 'mbb';
  const amounts = [...pastShares.map((share) => share * planData), record.totalDataUsage];
  return amounts.map((bytes, index) => {
    const month = subMonths(new TZDate(now, zone), amounts.length - 1 - index);
    const [onNet, offNet, eu, gifted] = isMbb ? [0.8, 0.2, 0, 0] : uses[index]!;
    return {
      month: month.getMonth() + 1,
      onNetUsageInGb: toGb(bytes * onNet),
      offNetUsageInGb: toGb(bytes * offNet),
      euUsageInGb: toGb(bytes * eu),
      giftedDataInGb: toGb(bytes * gifted),
    };
  });
}

const hasRollover = ({ record }: Subscription) =>
  record.productType === 'voice' && record.subscriptionType === 'regular';

/** An entry in the list of subscriptions: the record, and what else the app has to know of the plan. */
export const listEntryOf = (subscription: Subscription) => ({
  ...subscription.record,
  dataPackageSize: subscription.planData,
  isRolloverEnabled: hasRollover(subscription),
  hasOvrin: Boolean(subscription.ovrin?.product),
});

export function infoOf(subscription: Subscription): SubscriptionInfo {
  const { record } = subscription;
  const isUnlimited = record.subscriptionType === 'unlimited';
  const isJunior = record.subscriptionType === 'nubo';
  return {
    ...record,
    subscriptionTypeName: record.name,
    isRolloverEnabled: hasRollover(subscription),
    dataPackageSize: subscription.planData,
    euDataQuota: record.showEuDataSeparately ? 'separateQuota' : 'includedInMainQuota',
    canBuyTopUps: !isJunior,
    canBuyDataRoamingPackage: record.productType === 'voice' && !isJunior && !isUnlimited,
    canBeDisplayedInPhoneBook: record.productType === 'voice',
  };
}

export function quotaOf(subscription: Subscription): SubscriptionDataQuota {
  const { record } = subscription;
  const { totalInitialData, initialTopupData = 0, remainingReceivedGiftedData = 0 } = record;
  const besidesPlan = totalInitialData - subscription.planData - initialTopupData - remainingReceivedGiftedData;
  const initialRolloverData = hasRollover(subscription) ? Math.max(besidesPlan, 0) : 0;
  return {
    ...record,
    ...roamingQuotaOf(subscription),
    initialSubscriptionData: totalInitialData - initialRolloverData - initialTopupData - remainingReceivedGiftedData,
    initialRolloverData,
    initialReceivedGiftedData: remainingReceivedGiftedData,
  };
}
