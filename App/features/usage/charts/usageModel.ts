import { formatDate } from '@/foundation/dates';
import { DateFormatType } from '@/foundation/vocabulary';
import type { DataUsageMonth } from '@/session/queries/generated/subscriptions';
import { useDarkMode } from '@/ui/base/appearance';
import { palette } from '@/ui/base/tokens';

/** A tick of the value axis, in GB. */
export interface YAxisItem {
  value: number;
}

/** A coloured share of a ring or of a bar, from 0 to 1. */
export interface ProgressSegment {
  progressPct: number;
  color: string;
}

/** What the data was used for. Equal amounts are stacked in this order. */
const series = [
  { amount: 'onNetUsageInGb', bar: 'tavikPlusUsagePct', circle: 'tavikPlusUsagePctForCircleChart' },
  { amount: 'euUsageInGb', bar: 'euUsagePct', circle: 'euUsagePctCircleChart' },
  { amount: 'offNetUsageInGb', bar: 'offnetUsagePct', circle: 'offnetUsagePctCircleChart' },
  { amount: 'giftedDataInGb', bar: 'giftedDataPct', circle: 'giftedDataPctCircleChart' },
] as const;
type Series = (typeof series)[number];

/** One month, ready to be drawn. Shares go from 0 to 1. */
export type ProgressItem = Record<Series['bar' | 'circle'], number> & {
  label: string;
  accessibilityLabel: string;
  /** GB */
  sumUsage: number;
  data: DataUsageMonth;
};

/** GB; an amount that the month lacks is none. */
const usageOf = (month: DataUsageMonth, { amount }: Series) => month[amount] ?? 0;

const sumOf = (month: DataUsageMonth) => series.reduce((sum, one) => sum + usageOf(month, one), 0);

export const getMaxUsageOrCurrentPlan = (months: readonly DataUsageMonth[], currentPlanSize: number): number =>
  Math.max(currentPlanSize, ...months.map(sumOf));

/** The first larger plan in the server's order, or 0. */
export const nextAvailablePlan = (planSizes: readonly number[] | null | undefined, threshold: number): number =>
  planSizes?.find((size) => size > threshold) ?? 0;

const roundSteps = [1, 2, 5, 10];

/** Ticks at round values from the top down to 0; the top one reaches the maximum. */
export function createYaxisItemsWithSmartSteps(maximum: number): YAxisItem[] {
  if (!(maximum > 0)) return [];
  const wantedTicks = maximum < 10 ? 5 : 10;
  const roughStep = maximum / (wantedTicks - 1);
  const magnitude = 10 ** Math.floor(Math.log10(roughStep));
  const step = magnitude * (roundSteps.find((round) => round >= roughStep / magnitude) ?? 10);
  const count = Math.ceil((maximum + step) / step);
  return Array.from({ length: count }, (_, index) => ({ value: Number((index * step).toFixed(1)) })).reverse();
}

export const createProgressItems = (
  months: readonly DataUsageMonth[],
  yAxisItems: readonly YAxisItem[],
): ProgressItem[] => months.map((month) => createProgressItem(month, yAxisItems[0]?.value ?? 0));

function createProgressItem(data: DataUsageMonth, top: number): ProgressItem {
  const firstDay = new Date(new Date().getFullYear(), data.month - 1);
  const sumUsage = sumOf(data);
  const largestFirst = [...series].sort((a, b) => usageOf(data, b) - usageOf(data, a));
  // Arcs begin at one point and lie on top of each other, so each reaches past all that are smaller.
  let below = sumUsage;
  const shares = largestFirst.flatMap((one) => {
    const usage = usageOf(data, one);
    const reach = below;
    below -= usage;
    return [
      [one.bar, top ? usage / top : 0],
      [one.circle, usage > 0 ? reach / sumUsage : 0],
    ];
  });
  return {
    ...(Object.fromEntries(shares) as Record<Series['bar' | 'circle'], number>),
    label: formatDate(firstDay, DateFormatType.ShortMonthName),
    accessibilityLabel: formatDate(firstDay, DateFormatType.MonthName),
    sumUsage,
    data,
  };
}

/** Colours in light and in dark mode. */
const chartColors = {
  tavikPlusUsage: [palette.yellow40, palette.yellow50],
  offnetUsage: [palette.grey60, palette.grey100],
  euUsage: [palette.blue20, palette.blue30],
  giftedData: [palette.green50, palette.green60],
} as const;

export function useChartsColors(): Record<keyof typeof chartColors, string> {
  const mode = useDarkMode() ? 1 : 0;
  const { tavikPlusUsage, offnetUsage, euUsage, giftedData } = chartColors;
  return {
    tavikPlusUsage: tavikPlusUsage[mode],
    offnetUsage: offnetUsage[mode],
    euUsage: euUsage[mode],
    giftedData: giftedData[mode],
  };
}

/** The arcs of a month in the order in which they are drawn. */
export function useSortedProgressItemsForCircleChart(item: ProgressItem): ProgressSegment[] {
  const colors = useChartsColors();
  return [
    { progressPct: item.tavikPlusUsagePctForCircleChart, color: colors.tavikPlusUsage },
    { progressPct: item.offnetUsagePctCircleChart, color: colors.offnetUsage },
    { progressPct: item.euUsagePctCircleChart, color: colors.euUsage },
    { progressPct: item.giftedDataPctCircleChart, color: colors.giftedData },
  ].sort((a, b) => b.progressPct - a.progressPct);
}
