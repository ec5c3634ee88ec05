import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { intervalTimer } from '@/foundation/timers';
import { useStrings } from '@/localization';
import { Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { HorizontalProgressBar } from '@/ui/controls/progress';

const longestMs = 300_000;
const mostPercent = 98;
const curve = [0.24, 0.99, 0.23, 0.9] as const;
const barEasing = Easing.bezier(...curve);
const textEasing = Easing.bezierFn(...curve);

/** The phone does not tell how far it has come, so this follows the time that it usually takes. */
export function ActivateEsimProgressIndicator() {
  const { activateProgressBarInfo } = useStrings().OnboardingESimActivation;
  const percent = usePercent();
  return (
    <View style={styles.indicator}>
      <HorizontalProgressBar animateFrom={0} to={mostPercent} duration={longestMs} easing={barEasing} height={16} />
      <View style={styles.row}>
        <Label style={styles.text}>{activateProgressBarInfo}</Label>
        <Label style={styles.text}>{`${percent}%`}</Label>
      </View>
    </View>
  );
}

function usePercent(): number {
  const [percent, setPercent] = useState(0);
  useEffect(() => {
    const start = Date.now();
    return intervalTimer(() => {
      const passed = Math.min(1, (Date.now() - start) / longestMs);
      setPercent(Math.round(textEasing(passed) * mostPercent));
      return passed < 1;
    }, 500);
  }, []);
  return percent;
}

const styles = StyleSheet.create({
  indicator: { alignSelf: 'stretch', gap: paddingAndMargin.sm, paddingHorizontal: paddingAndMargin.lg },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { fontSize: 12 },
});
