import { bytesToGb, formatBytes, getCountByCounterType, getFormattedCount } from '@/foundation/dataAmounts';
import type { SubscriptionDataQuota } from '@/foundation/records';
import { CounterTypes } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';

/** What the bars read, be it of the detailed quota or of the subscription list. */
export type DataQuota = Partial<SubscriptionDataQuota>;

/** Where the data at full speed ends on the bar of an unlimited plan, in per cent. */
export const FULL_SPEED_SHARE = 80;

/** The filled part of an unlimited plan's bar, in per cent. */
export function unlimitedShare({ totalInitialData = 0, totalRemainingData, totalDataUsage = 0 }: DataQuota): number {
  if (totalRemainingData === 0) return 100;
  const fullSpeedGb = bytesToGb(totalInitialData);
  return fullSpeedGb ? (bytesToGb(totalDataUsage) / fullSpeedGb) * FULL_SPEED_SHARE : 0;
}

/** Every text beside the bar of a plan with a fixed amount of data. */
export function dataUsageTexts(quota: DataQuota, isMbb: boolean, { Feed, UsageBar }: StringTypes) {
  const amount = (bytes: number | undefined) => getFormattedCount(bytes, CounterTypes.Data, 1);
  const isOnNetOnly = !isMbb && quota.initialOffNetData === 0;
  const percentSuffix = isOnNetOnly ? Feed.percent_remains_onnet : Feed.percent_remains;
  const footer = {
    remaining: amount(quota.totalRemainingData),
    total: amount(quota.totalInitialData),
    remainingEu: amount(quota.remainingEuData),
    initialEu: amount(quota.initialEuData),
    remainingSuffix: Feed.gb_remains,
    totalPrefix: Feed.gb_total_prefix,
    totalSuffix: isOnNetOnly ? Feed.gb_total_onnet : Feed.gb_total,
    euSuffix: Feed.eu_suffix,
    norwaySuffix: Feed.norway_suffix,
    showEuData: !!quota.showEuDataSeparately,
  };
  const accessibilityLabel = UsageBar.accessibility.label(
    getCountByCounterType(quota.totalRemainingDataPercentage ?? 0, CounterTypes.Percentage),
    footer.remaining,
    footer.remainingSuffix,
    footer.total,
    footer.totalSuffix,
    `%${percentSuffix}`,
    footer.showEuData,
    footer.remainingEu,
    footer.initialEu,
  );
  return { percentSuffix, footer, accessibilityLabel: accessibilityLabel.trim() };
}

export type UsageFooterTexts = {
  total?: string;
  remaining?: string;
  remainingEu?: string;
  initialEu?: string;
  onlyTotal?: boolean;
  remainingSuffix?: string;
  totalSuffix?: string;
  totalPrefix?: string;
  euSuffix?: string;
  norwaySuffix?: string;
  showEuData?: boolean;
};

const words = (...texts: (string | false | undefined)[]) => texts.filter(Boolean).join(' ');

/** The rows under a bar, each with a text at the left and one at the right. */
export function usageFooterRows(texts: UsageFooterTexts): { left: string; right: string }[] {
  const { totalPrefix, totalSuffix, remainingSuffix, showEuData } = texts;
  const own = {
    left: texts.onlyTotal ? '' : words(texts.remaining, remainingSuffix),
    right: words(totalPrefix, texts.total, totalSuffix, !!totalSuffix && showEuData && texts.norwaySuffix),
  };
  const eu = {
    left: words(texts.remainingEu, remainingSuffix),
    right: words(totalPrefix, texts.initialEu, totalSuffix, texts.euSuffix),
  };
  return showEuData ? [own, eu] : [own];
}

/** The extra data of an unlimited plan: what it is called and how much is left of it. */
export function extraDataRows(quota: DataQuota, texts: StringTypes['UnlimitedUsage']): [string, string][] {
  const { remainingReceivedGiftedData = 0, initialTopupData = 0, showEuDataSeparately = false } = quota;
  const rows: [string, number | undefined, boolean][] = [
    [texts.receivedData, remainingReceivedGiftedData, remainingReceivedGiftedData > 0],
    [texts.shareableData, quota.remainingGiftableData, true],
    [texts.euData, quota.remainingEuData, showEuDataSeparately],
    [texts.topupData, quota.remainingTopupData, initialTopupData > 0],
  ];
  return rows
    .filter(([, , isShown]) => isShown)
    .map(([label, bytes]) => [label, formatBytes(bytes) + texts.remainingSuffix]);
}
