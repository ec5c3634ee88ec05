import { tables } from '@/localization/tables';
import { type DataQuota, dataUsageTexts, unlimitedShare, usageFooterRows } from './counters';

const GB = 1024 ** 3;

it.each<[DataQuota, number]>([
  [{ totalInitialData: 50 * GB, totalRemainingData: 30 * GB, totalDataUsage: 20 * GB }, 32],
  [{ totalInitialData: 50 * GB, totalRemainingData: 1, totalDataUsage: 50 * GB }, 80],
  [{ totalInitialData: 50 * GB, totalRemainingData: 0, totalDataUsage: 57 * GB }, 100],
  [{ totalInitialData: 0, totalRemainingData: 1, totalDataUsage: 0 }, 0],
  [{}, 0],
])('an unlimited plan with %j fills its bar to %d', (quota, share) => {
  expect(unlimitedShare(quota)).toBeCloseTo(share);
});

const quota: DataQuota = {
  totalInitialData: 10 * GB,
  totalRemainingData: 4.5 * GB,
  totalRemainingDataPercentage: 45.0625,
};
const own = 'You have 45 % data left. 4.5 GB remaining of 10 GB total';

it.each<[string, DataQuota, boolean, string, string[][]]>([
  ['a plan', quota, false, own, [['4.5 GB remaining', 'of 10 GB total']]],
  [
    'own network alone',
    { ...quota, initialOffNetData: 0 },
    false,
    'You have 45 % tavik+ data left. 4.5 GB remaining of 10 GB tavik+ total',
    [['4.5 GB remaining', 'of 10 GB tavik+ total']],
  ],
  ['broadband', { ...quota, initialOffNetData: 0 }, true, own, [['4.5 GB remaining', 'of 10 GB total']]],
  [
    'a quota of its own in the EU',
    { ...quota, showEuDataSeparately: true, initialEuData: 5 * GB, remainingEuData: 500 * 1024 ** 2 },
    false,
    `${own} in Norway. 500 MB remaining of 5 GB total in the EU`,
    [
      ['4.5 GB remaining', 'of 10 GB total in Norway'],
      ['500 MB remaining', 'of 5 GB total in EU'],
    ],
  ],
])('%s is spoken and written', (_, dataQuota, isMbb, spoken, written) => {
  const { accessibilityLabel, footer } = dataUsageTexts(dataQuota, isMbb, tables.en);
  expect(accessibilityLabel).toBe(spoken);
  expect(usageFooterRows(footer).map(({ left, right }) => [left, right])).toEqual(written);
});
