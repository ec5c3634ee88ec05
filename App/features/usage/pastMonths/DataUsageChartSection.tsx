import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { useColors } from '@/ui/base/appearance';
import { inColumn } from '@/ui/base/column';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { SectionContent } from '@/ui/rows/sections';
import { ModalLayer } from '@/ui/sheet/ModalLayer';
import { CircularMonthChart } from '../charts/CircularMonthChart';
import { DataUsageHistogram, type DataUsageHistogramProps } from '../charts/DataUsageHistogram';

type DataUsageChartSectionProps = Omit<DataUsageHistogramProps, 'onShowModal'> & { includeGifting: boolean };

const trackOpening = (description: string) =>
  telemetry.trackPerformed({ featureCategory: FeatureCategory.DataUsageChart, feature: 'Performed', description });

export const trackOpenCircularMonthChartUsingBar = (index: number) =>
  trackOpening(`Open circular chart using bar with index:${index}`);
export const trackOpenCircularMonthChartUsingNavigationButton = () =>
  trackOpening('Open circular chart using navigation button');

/** The histogram, which opens a view of the months one by one. */
export function DataUsageChartSection({ includeGifting, ...histogram }: DataUsageChartSectionProps) {
  const texts = useStrings().SubscriptionUsage.dataUsagePastMonths;
  const { progressItems } = histogram;
  const [shownMonth, setShownMonth] = useState<number>();

  const openFromBar = (index: number) => {
    trackOpenCircularMonthChartUsingBar(index);
    setShownMonth(index);
  };
  const openFromButton = () => {
    trackOpenCircularMonthChartUsingNavigationButton();
    setShownMonth(progressItems.length - 1);
  };
  const close = () => setShownMonth(undefined);

  return (
    <>
      <SectionContent>
        <DataUsageHistogram {...histogram} onShowModal={openFromBar} />
      </SectionContent>
      <TapNavigationButton
        label={texts.showModalNavigationButton}
        accessibilityHint={texts.showModalNavigationButtonAccessibilityHint}
        leftIcon="Document"
        onPress={openFromButton}
        testID="showMonths"
      />
      <ModalLayer
        visible={shownMonth !== undefined}
        animationType="slide"
        onRequestClose={close}
        aria-label={texts.modal.heading}
      >
        {shownMonth !== undefined && (
          <FullScreen onEscape={close}>
            <CircularMonthChart
              progressItems={progressItems}
              initialIndex={shownMonth}
              includeGifting={includeGifting}
              onClose={close}
            />
          </FullScreen>
        )}
      </ModalLayer>
    </>
  );
}

function FullScreen({ onEscape, children }: { onEscape: () => void; children: React.ReactNode }) {
  const { background } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      accessibilityViewIsModal
      onAccessibilityEscape={onEscape}
      style={[styles.screen, inColumn, { backgroundColor: background, paddingTop: top, paddingBottom: bottom }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
