/*
 * Places up to two labelled lines over the height of the chart by turning a plan size into a
 * distance from the top. A size equal to maxValue lands at 0, and smaller ones lie further down.
 * The caller must pass a maxValue above 0, since both positions divide by it.
 */
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/ui/base/appearance';
import { Label } from '@/ui/base/text';

/**
 * Used both for the strip that the bars leave free on the right and for the least width of a size
 * label, so the two change together.
 */
export const planColumnWidth = 44;
export const stepHeight = 20;
/** The chart doesn't grow with its texts. */
export const largestChartText = 1.3;

type PlanLinesProps = {
  /** The value at the top of the axis. */
  maxValue: number;
  currentDataPacketSize: number;
  nextAvailablePlanSize: number;
  stackHeight: number;
};

/** Lines across the chart at the data of this plan and of the next larger one, behind the bars. */
export function CurrentAndNextPlanHorizontalLines({
  maxValue,
  currentDataPacketSize,
  nextAvailablePlanSize,
  stackHeight,
}: PlanLinesProps) {
  // The axis need not reach the next plan. A size of 20 on an axis up to 10 would get a negative
  // top and lie above the chart.
  const hasNextPlan = nextAvailablePlanSize > 0 && nextAvailablePlanSize <= maxValue;
  return (
    <View aria-hidden style={styles.layer}>
      {hasNextPlan && (
        <EllipseWithLine
          size={nextAvailablePlanSize}
          top={(stackHeight - stepHeight) * (1 - nextAvailablePlanSize / maxValue)}
        />
      )}
      {currentDataPacketSize > 0 && (
        <EllipseWithLine
          size={currentDataPacketSize}
          top={(stackHeight - stepHeight + 14) * (1 - currentDataPacketSize / maxValue)}
        />
      )}
    </View>
  );
}

/**
 * top is the upper edge of a box of stepHeight, and the line runs through its middle, 10 further
 * down. The label comes after the line and so covers its right end.
 */
function EllipseWithLine({ size, top }: { size: number; top: number }) {
  const { border, fill } = useColors();
  return (
    <View style={[styles.plan, { top }]}>
      <View style={[styles.line, { backgroundColor: border }]} />
      <View style={[styles.pill, { backgroundColor: fill }]}>
        <Label maxFontSizeMultiplier={largestChartText} style={styles.size}>{`${size} GB`}</Label>
      </View>
    </View>
  );
}

/**
 * The layer spans the width of the chart, so it lets touches through.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  plan: { position: 'absolute', left: planColumnWidth, right: 0, height: stepHeight, alignItems: 'flex-end' },
  line: { position: 'absolute', left: 0, right: 0, top: stepHeight / 2, height: 1 },
  pill: {
    minWidth: planColumnWidth,
    height: stepHeight,
    borderRadius: stepHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  size: { fontSize: 11, lineHeight: 14 },
});
