/*
 * Supplies the pieces of a view that shows one month at a time: a header with arrows to the months
 * beside it, a legend, the rings with a list of amounts, and a button to close. None of them keeps
 * state; the month, the ends of the list and the handlers come from the parent. Legend and rings
 * take their colours from the same hook, which is what ties a dot to its arc. Where drawing and
 * text say the same, the drawing is hidden from screen readers and the list is spoken.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { useDarkMode } from '@/ui/base/appearance';
import { useScreenHeight } from '@/ui/base/screen';
import { Body, Label, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin, palette } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { Icon } from '@/ui/icons/Icon';
import { Dot } from '@/ui/rows/Dot';
import { ListRow } from '@/ui/rows/ListRow';
import { SectionBorder } from '@/ui/rows/sections';
import { Circles, useCircleSize } from './rings';
import { type ProgressItem, useChartsColors } from './usageModel';

const useTexts = () => useStrings().SubscriptionUsage.dataUsagePastMonths;

type ChartHeaderProps = {
  /**
   * Turns off the arrow to the previous month; with a single month, both flags are true.
   */
  isFirst: boolean;
  isLast: boolean;
  onPrev: () => void;
  onNext: () => void;
  /** The name of the month. */
  children: ReactNode;
};

/**
 * The names are as wide as the ring, so the arrows keep their place when a longer or shorter month
 * name comes in.
 */
export function ChartHeader({ isFirst, isLast, onPrev, onNext, children }: ChartHeaderProps) {
  const { modal } = useTexts();
  // A share of the screen, but at least 100: a height of 800 gives 120, while 600 would give 90
  // and so gets 100. As a minimum, it lets larger texts push the header higher.
  const minHeight = Math.max(100, 0.15 * useScreenHeight());
  return (
    <View style={[styles.header, { minHeight }]}>
      <ArrowButton disabled={isFirst} rotation={180} accessibilityLabel={modal.prev_button_label} onPress={onPrev} />
      <View style={[styles.names, { width: useCircleSize() }]}>
        <Title style={styles.heading}>{modal.heading}</Title>
        {children}
      </View>
      <ArrowButton disabled={isLast} accessibilityLabel={modal.next_button_label} onPress={onNext} />
    </View>
  );
}

type ArrowButtonProps = { disabled: boolean; rotation?: number; accessibilityLabel: string; onPress: () => void };

/** Stays in its place at the ends of the list, where it is spoken as disabled. */
function ArrowButton({ disabled, rotation, accessibilityLabel, onPress }: ArrowButtonProps) {
  const backgroundColor = useDarkMode() ? palette.grey20 : palette.grey70;
  // The accessibility state only announces that the button is disabled. Taking the handler away is
  // what stops a press from going past the end of the list.
  return (
    <AnimatedTapView
      hitSlop={10}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled }}
      onPress={disabled ? undefined : onPress}
    >
      <View style={[styles.arrow, { backgroundColor }, disabled && styles.faint]}>
        <Icon type="Arrow" rotation={rotation} />
      </View>
    </AnimatedTapView>
  );
}

/**
 * Decides on the legend entry and the row for gifts. The rings don't get it: they and their sum go
 * by the month's data.
 */
type GiftingProps = { includeGifting: boolean };

/**
 * Keeps a fixed order, whereas the arcs are sorted by size, so a dot is matched to its arc by
 * colour and not by position.
 */
export function Legend({ includeGifting }: GiftingProps) {
  const { chartLabels } = useTexts();
  const colors = useChartsColors();
  return (
    <View aria-hidden style={styles.legend}>
      <StackDotWithLabel label={chartLabels.tavikPlus} fill={colors.tavikPlusUsage} />
      <StackDotWithLabel label={chartLabels.offnet} fill={colors.offnetUsage} />
      <StackDotWithLabel label={chartLabels.eu} fill={colors.euUsage} />
      {includeGifting && <StackDotWithLabel label={chartLabels.gifted} fill={colors.giftedData} />}
    </View>
  );
}

const StackDotWithLabel = ({ label, fill }: { label: string; fill: string }) => (
  <View style={styles.entry}>
    <Dot filled scale={1.4} color={fill} />
    <Label style={styles.entryLabel}>{label}</Label>
  </View>
);

/** The rings of a month and what they stand for. */
export const MonthDetails = ({ progressItem, includeGifting }: GiftingProps & { progressItem: ProgressItem }) => (
  <View style={styles.details}>
    <Circles progressItem={progressItem} />
    <Descriptions progressItem={progressItem} includeGifting={includeGifting} />
  </View>
);

/**
 * Lists the amounts in GB, not the shares that the rings are drawn from.
 */
function Descriptions({ progressItem, includeGifting }: GiftingProps & { progressItem: ProgressItem }) {
  const { modal, gigabytesSuffix } = useTexts();
  const { onNetUsageInGb, offNetUsageInGb, euUsageInGb, giftedDataInGb } = progressItem.data;
  // Gifts that are not to be shown count as 0 here, so the filter below drops them along with the
  // kinds that weren't used.
  const rows: [string, number][] = [
    [modal.tavikPlusLabel, onNetUsageInGb],
    [modal.offnetLabel, offNetUsageInGb],
    [modal.euLabel, euUsageInGb],
    [modal.gifted, includeGifting ? giftedDataInGb : 0],
  ];
  // The filter also drops an amount that the month lacks, on which toFixed would throw. A small
  // one such as 0.04 stays and reads 0.0. Each row is spoken as one phrase with the translated
  // unit, and the visible text inside is hidden so that it isn't read twice.
  return (
    <View style={styles.descriptions}>
      {rows
        .filter(([, usage]) => usage)
        .map(([title, usage]) => (
          <View key={title} accessible role="group" aria-label={`${title}: ${usage.toFixed(1)} ${gigabytesSuffix}`}>
            <View aria-hidden>
              <ListRow label={title} value={`${usage.toFixed(1)} GB`} />
            </View>
          </View>
        ))}
    </View>
  );
}

export function CloseButton({ onClose }: { onClose: () => void }) {
  const { close } = useTexts().modal;
  // Here the share of the screen has an upper limit: a height of 800 gives 64, while 1000 would
  // give 80 and so gets 75.
  const height = Math.min(75, 0.08 * useScreenHeight());
  return (
    <AnimatedTapView testID="closeChart" accessibilityLabel={close} onPress={onClose}>
      <SectionBorder />
      <View style={[styles.close, { minHeight: height }]}>
        <Body dimmed>{close}</Body>
      </View>
    </AnimatedTapView>
  );
}

const { xxs, md } = paddingAndMargin;

/**
 * The const assertion keeps 'center' a literal type; widened to string, it would not fit the
 * textAlign of a text style.
 */
export const monthNameStyle = {
  fontSize: 24,
  lineHeight: 28,
  fontWeight: FontWeight.Bold,
  textAlign: 'center',
} as const;

/**
 * The descriptions need their full width because the parent centres its children, which would
 * otherwise shrink to their content.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', paddingBottom: md },
  names: { alignItems: 'center' },
  heading: { fontSize: 16, lineHeight: 24, marginBottom: xxs },
  arrow: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.4 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 24, marginBottom: md },
  entry: { flexDirection: 'row', alignItems: 'center' },
  entryLabel: { fontSize: 11, marginLeft: 6 },
  details: { alignItems: 'center' },
  descriptions: { width: '100%', maxWidth: 480, marginTop: 42, paddingHorizontal: 28 },
  close: { alignItems: 'center', justifyContent: 'center' },
});
