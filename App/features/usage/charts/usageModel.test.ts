/*
 * Checks the arithmetic behind the charts without rendering anything: axis ticks, the maximum that
 * the axis has to reach, the choice of the next plan, and the shares for bars and rings. Amounts
 * go in as GB, and the results are compared with numbers worked out by hand.
 */
import type { DataUsageMonth } from '@/session/queries/generated/subscriptions';
import {
  createProgressItems,
  createYaxisItemsWithSmartSteps,
  getMaxUsageOrCurrentPlan,
  nextAvailablePlan,
} from './usageModel';

const month = (onNet: number, offNet = 0, eu = 0, gifted = 0): DataUsageMonth => ({
  month: 1,
  onNetUsageInGb: onNet,
  offNetUsageInGb: offNet,
  euUsageInGb: eu,
  giftedDataInGb: gifted,
});

// From 10 GB on, more ticks are wanted, so 9 gets steps of 5 but 10 gets steps of 2. For 0.05 the
// step is 0.02, and rounding 0.06, 0.04, 0.02 and 0 to one decimal leaves 0.1 and three zeros.
it.each([
  [0, []],
  [0.05, [0.1, 0, 0, 0]],
  [0.3, [0.3, 0.2, 0.1, 0]],
  [1, [1, 0.5, 0]],
  [3, [3, 2, 1, 0]],
  [6.3, [8, 6, 4, 2, 0]],
  [9, [10, 5, 0]],
  [10, [10, 8, 6, 4, 2, 0]],
  [26, [30, 25, 20, 15, 10, 5, 0]],
  [75, [80, 70, 60, 50, 40, 30, 20, 10, 0]],
  [150, [160, 140, 120, 100, 80, 60, 40, 20, 0]],
])('the axis for %s GB', (maximum, ticks) => {
  expect(createYaxisItemsWithSmartSteps(maximum).map(({ value }) => value)).toEqual(ticks);
});

// The gifts decide the first case: 3 + 1 + 0.5 + 6 is 10.5, just above the plan of 10. Of 5, 20
// and 10, the first above 6 is 20, although 10 is nearer.
it('takes the highest month with its gifts, or the plan, and the first larger plan that is offered', () => {
  expect(getMaxUsageOrCurrentPlan([month(2), month(3, 1, 0.5, 6)], 10)).toBe(10.5);
  expect(getMaxUsageOrCurrentPlan([], 10)).toBe(10);
  expect(nextAvailablePlan([5, 20, 10], 6)).toBe(20);
  expect(nextAvailablePlan([5], 6)).toBe(0);
});

/**
 * A top of 0 stands for an empty axis. Both lists run in the order of month's parameters.
 */
const shares = (of: DataUsageMonth, top: number) => {
  const item = createProgressItems([of], top ? [{ value: top }] : [])[0]!;
  const { tavikPlusUsagePct, offnetUsagePct, euUsagePct, giftedDataPct, sumUsage } = item;
  return {
    sumUsage,
    bar: [tavikPlusUsagePct, offnetUsagePct, euUsagePct, giftedDataPct],
    circle: [
      item.tavikPlusUsagePctForCircleChart,
      item.offnetUsagePctCircleChart,
      item.euUsagePctCircleChart,
      item.giftedDataPctCircleChart,
    ],
  };
};

// In the first row the sum is 5, so the arcs reach 5/5, 2/5, 1/5 and 0.5/5. The two equal amounts
// keep the order of the series, which puts eu before gifts. Without an axis the bar is empty, but
// the ring is still full.
it.each([
  ['every kind, two alike', month(3, 1, 0.5, 0.5), 10, [0.3, 0.1, 0.05, 0.05], [1, 0.4, 0.2, 0.1]],
  ['one kind', month(0, 2), 4, [0, 0.5, 0, 0], [0, 1, 0, 0]],
  ['nothing', month(0), 4, [0, 0, 0, 0], [0, 0, 0, 0]],
  ['amounts left out', { month: 1, onNetUsageInGb: 1 } as DataUsageMonth, 4, [0.25, 0, 0, 0], [1, 0, 0, 0]],
  ['no axis', month(1), 0, [0, 0, 0, 0], [1, 0, 0, 0]],
])('the shares of a month with %s', (_, of, top, bar, circle) => {
  expect(shares(of, top)).toMatchObject({ bar, circle });
});
