import { getPrice } from '@/foundation/prices';
import { Category, Region } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { MonthUsage, UsageDetailList, UsageSummaryList } from '@/session/queries/generated/subscriptions';

/** One line of the variable costs: a single charge, or all that a tariff has cost in the month. */
export interface CostRow {
  price: number;
  tariffDescription: string;
  /** Bytes of data, seconds of a call, or the number of purchases. */
  amount: number;
  date?: string;
  destination?: string;
  cpaCompany?: string;
  cpaProduct?: string;
}

/** Nothing for a category that the month does not have. Free and credited items are left out. */
type CostRowsOf = (region: Region, category: Category) => CostRow[] | undefined;

const isCharged = ({ price }: CostRow) => price > 0;

const detailRowsOf =
  (details: UsageDetailList | null, isBusiness: boolean): CostRowsOf =>
  (region, category) =>
    details?.[region]?.[category]
      ?.map(({ usagePrice, callTime, ...item }) => ({
        ...item,
        price: getPrice(usagePrice, isBusiness),
        date: callTime,
      }))
      .filter(isCharged);

const summaryRowsOf =
  (summaries: UsageSummaryList | null, isBusiness: boolean): CostRowsOf =>
  (region, category) =>
    summaries?.[region]?.[category === Category.services ? 'service' : category]
      ?.map(({ usagePrice, duration, amount, tariffDescription }) => ({
        tariffDescription,
        price: getPrice(usagePrice, isBusiness),
        amount: (category === Category.voice ? duration : amount) ?? 0,
      }))
      .filter(isCharged);

interface CostGroup {
  category: Category;
  title: string;
  rows: CostRow[];
}

export interface RegionCosts {
  region: Region;
  title: string;
  total: number;
  /** Empty for a month without costs. */
  groups: CostGroup[];
}

type Subscription = { isBusiness: boolean; isMbb: boolean };

/** Every single charge, or the sum of each tariff. */
export type Charges = { details: UsageDetailList | null } | { summaries: UsageSummaryList | null };

/** What the month has cost in Norway and abroad, by what it was used for. */
export function variableCosts(
  usage: MonthUsage | null,
  charges: Charges,
  { isBusiness, isMbb }: Subscription,
  { Costs }: Pick<StringTypes, 'Costs'>,
): RegionCosts[] {
  const { data, voice, smsAndMms, services } = Category;
  const isDetailed = 'details' in charges;
  const rowsOf = isDetailed ? detailRowsOf(charges.details, isBusiness) : summaryRowsOf(charges.summaries, isBusiness);
  const domesticOrder = isDetailed ? [data, smsAndMms, voice, services] : [data, voice, smsAndMms, services];
  const costsOf = (region: Region, title: string, categories: readonly Category[], titles: Record<string, string>) => {
    const total = getPrice(usage?.[region]?.categoryTotalPrice, isBusiness);
    const groups = categories.flatMap((category) => {
      const rows = total === 0 ? undefined : rowsOf(region, category);
      // Mobile broadband is for data: what else there is shows only where it has cost something.
      const isShown = rows?.length || !isMbb || category === data;
      return rows && isShown ? [{ category, title: titles[category] ?? '', rows }] : [];
    });
    return { region, title, total, groups };
  };
  const domestic = costsOf(Region.domestic, Costs.domestic_costs, domesticOrder, {
    data: Costs.domestic_data,
    voice: Costs.domestic_voice,
    smsAndMms: Costs.domestic_sms_mms,
    services: Costs.domestic_service,
  });
  const abroad = costsOf(Region.international, Costs.international_costs, [data, voice, smsAndMms], {
    data: Costs.international_data,
    voice: Costs.international_voice,
    smsAndMms: Costs.international_sms_mms,
  });
  return isMbb && abroad.total === 0 ? [domestic] : [domestic, abroad];
}
