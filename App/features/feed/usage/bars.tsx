import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Easing, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { ANIMATION_DURATION, formatBytes, getScaledDuration, getUsageCountProps } from '@/foundation/dataAmounts';
import { CounterTypes } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { HorizontalProgressBar } from '@/ui/controls/progress';
import { type DataQuota, dataUsageTexts, type UsageFooterTexts, usageFooterRows } from './counters';
import { UsageLabels } from './labels';
import { RunningText } from './RunningText';

export type UsageCountProps = {
  /** The number from which a new counter runs to `remaining`. */
  total: number;
  remaining: number;
  duration?: number;
  postfix?: string;
  suffix?: string;
  textStyle?: StyleProp<TextStyle>;
};

/** A number that runs to its value in whole steps, and may have decimals once it is there. */
export function UsageCount({
  total,
  remaining,
  duration = ANIMATION_DURATION,
  postfix = '',
  suffix = '',
  textStyle,
}: UsageCountProps) {
  const running = useSharedValue(total);
  useEffect(() => {
    const timing = { duration: getScaledDuration(running.get(), remaining, duration), easing: Easing.linear };
    running.set(withTiming(remaining, timing));
  }, [running, remaining, duration]);
  const text = useDerivedValue(() => {
    const now = running.get();
    return `${now === remaining ? now : Math.round(now)}${postfix}${suffix}`;
  });
  return <RunningText text={text} style={[styles.count, textStyle]} />;
}

type UsageBarProps = {
  total: number;
  remaining: number;
  type: CounterTypes;
  suffix?: string;
  numberOfDecimals?: readonly number[];
  duration?: number;
  accessible?: boolean;
  pale?: boolean;
  /** Stands below the bar. */
  children?: ReactNode;
};

/** A running number above a bar that drains along with it. */
export function UsageBar({
  total,
  remaining,
  type,
  suffix,
  numberOfDecimals = [],
  duration = ANIMATION_DURATION,
  accessible = false,
  pale = false,
  children,
}: UsageBarProps) {
  const { max, to, postfix, percentage } = getUsageCountProps(total, remaining, numberOfDecimals, type);
  return (
    <View accessible={accessible} aria-hidden={!accessible}>
      <UsageCount total={max} remaining={to} postfix={postfix} suffix={suffix} duration={duration} />
      <View style={styles.bar}>
        <HorizontalProgressBar to={percentage} duration={duration} pale={pale} />
      </View>
      {children}
    </View>
  );
}

type DataUsageBarProps = { dataQuota: DataQuota; isMbb: boolean; pale?: boolean };

/** What is left of a plan with a fixed amount of data. */
export function DataUsageBar({ dataQuota, isMbb, pale }: DataUsageBarProps) {
  const { percentSuffix, footer, accessibilityLabel } = dataUsageTexts(dataQuota, isMbb, useStrings());
  return (
    <>
      <View accessible role="group" aria-label={accessibilityLabel}>
        <UsageBar
          total={100}
          remaining={dataQuota.totalRemainingDataPercentage ?? 0}
          type={CounterTypes.Percentage}
          suffix={percentSuffix}
          pale={pale}
        >
          <UsageFooter {...footer} accessible={false} />
        </UsageBar>
      </View>
      <UsageExplanationText dataquota={dataQuota} />
    </>
  );
}

export const UsageFooter = ({ accessible = true, ...texts }: UsageFooterTexts & { accessible?: boolean }) =>
  usageFooterRows(texts).map(({ left, right }) => (
    <View key={`${left} ${right}`} accessible={accessible} aria-hidden={!accessible}>
      <UsageLabels leftLabel={left} rightLabel={right} />
    </View>
  ));

export function UsageExplanationText({ dataquota }: { dataquota: DataQuota }) {
  const { tavikPlusUsage } = useStrings().SubscriptionUsage.dataquota;
  const { showOffNetDataSeparately, consumedOffNetData, fakeInitialOffNetData, initialOffNetData } = dataquota;
  if (!showOffNetDataSeparately) return null;
  return (
    <Body style={styles.explanation}>
      {tavikPlusUsage(formatBytes(consumedOffNetData), formatBytes(fakeInitialOffNetData || initialOffNetData))}
    </Body>
  );
}

const styles = StyleSheet.create({
  count: { fontSize: 24, lineHeight: 32, fontWeight: FontWeight.Bold },
  bar: { marginVertical: paddingAndMargin.sm },
  explanation: { marginTop: paddingAndMargin.sm },
});
