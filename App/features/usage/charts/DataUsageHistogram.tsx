/*
 * Draws months as a row of single-coloured bars between a value axis on the left and the plan
 * sizes on the right. The height passed in is first cut down to the room that a full bar may take,
 * and this one number then scales both the bars and the plan lines. The first axis value is the
 * top of that scale, so the shares in the progress items must have been worked out against the
 * same axis.
 */
import { StyleSheet, View } from 'react-native';
import { upperFirst } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { useDarkMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { triangleHeight } from '@/ui/controls/progress';
import { TouchArea } from '@/ui/controls/TouchArea';
import { CurrentAndNextPlanHorizontalLines, largestChartText, planColumnWidth, stepHeight } from './planLines';
import { StackedVerticalProgressbar } from './StackedVerticalProgressbar';
import type { ProgressItem, YAxisItem } from './usageModel';

const xAxisFooterHeight = 30;

export type DataUsageHistogramProps = {
  /** The last one is the current month. */
  progressItems: readonly ProgressItem[];
  /**
   * From the top value down to 0. An empty list leaves out the ticks and the plan lines.
   */
  yAxisItems: readonly YAxisItem[];
  height?: number;
  /** GB, or 0. */
  currentDataPacketSize: number;
  /**
   * Gets no line when it is 0 or lies above the top of the axis.
   */
  nextAvailablePlanSize: number;
  /**
   * Gets the position of the pressed month in progressItems.
   */
  onShowModal: (index: number) => void;
};

/** One bar for each month, held against the data of this plan and the next. */
export function DataUsageHistogram({
  progressItems,
  yAxisItems,
  height = 300,
  onShowModal,
  ...planSizes
}: DataUsageHistogramProps) {
  // Of the default 300, the footer leaves 270, and two triangle heights come off that.
  const stackHeight = height - xAxisFooterHeight - 2 * triangleHeight;
  const top = yAxisItems[0]?.value;
  return (
    <View style={[styles.chart, { height }]}>
      {top ? <CurrentAndNextPlanHorizontalLines {...planSizes} maxValue={top} stackHeight={stackHeight} /> : null}
      <View aria-hidden style={styles.yAxis}>
        {yAxisItems.map(({ value }, index) => (
          <View key={index} style={styles.tick}>
            <Body dimmed maxFontSizeMultiplier={largestChartText} style={styles.value}>
              {value}
            </Body>
          </View>
        ))}
      </View>
      <View style={styles.bars}>
        {progressItems.map((item, index) => (
          <StackWithTitle
            key={index}
            height={stackHeight}
            progressItem={item}
            showMask={index === progressItems.length - 1}
            onPress={() => onShowModal(index)}
          />
        ))}
      </View>
    </View>
  );
}

type StackWithTitleProps = { height: number; progressItem: ProgressItem; showMask: boolean; onPress: () => void };

/**
 * The touch area comes last and fills the column, so a month without a bar can be pressed too. It
 * also speaks for the column, since the short name in the footer is hidden from screen readers.
 */
function StackWithTitle({ height, progressItem, showMask, onPress }: StackWithTitleProps) {
  const { gigabytesSuffix, showModalButtonHint } = useStrings().SubscriptionUsage.dataUsagePastMonths;
  const color = useDarkMode() ? palette.grey50 : palette.grey05;
  const { label, accessibilityLabel, sumUsage, ...shares } = progressItem;
  // All four shares are divided by the axis top, so they can be added: 0.3 + 0.1 + 0.05 + 0.05
  // gives 0.5, a bar of half the height.
  const progressPct = shares.tavikPlusUsagePct + shares.offnetUsagePct + shares.euUsagePct + shares.giftedDataPct;
  return (
    <View style={styles.month}>
      <StackedVerticalProgressbar sortedProgressItems={[{ progressPct, color }]} height={height} showMask={showMask} />
      <View aria-hidden style={styles.footer}>
        <Body dimmed numberOfLines={1} maxFontSizeMultiplier={largestChartText} style={styles.monthName}>
          {upperFirst(label)}
        </Body>
      </View>
      <TouchArea
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ text: `${sumUsage.toFixed(1)} ${gigabytesSuffix}` }}
        accessibilityHint={showModalButtonHint}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/**
 * The bars end planColumnWidth before the right edge, which leaves that strip to the plan sizes.
 */
const styles = StyleSheet.create({
  chart: { flexDirection: 'row', marginBottom: paddingAndMargin.lg },
  yAxis: {
    minWidth: 20,
    justifyContent: 'space-between',
    paddingBottom: xAxisFooterHeight - 2 * triangleHeight,
  },
  tick: { height: stepHeight, justifyContent: 'center' },
  value: { fontSize: 11, lineHeight: 14 },
  bars: { flex: 1, flexDirection: 'row', marginRight: planColumnWidth },
  month: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  footer: { height: xAxisFooterHeight, justifyContent: 'flex-end' },
  monthName: { fontSize: 12, lineHeight: 20 },
});
