import { StyleSheet, View } from 'react-native';
import { bytesToGb, formatBytes } from '@/foundation/dataAmounts';
import { useStrings } from '@/localization';
import { Body, Caption, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { HorizontalProgressBar } from '@/ui/controls/progress';
import { ListRow } from '@/ui/rows/ListRow';
import { SectionBorder } from '@/ui/rows/sections';
import { type DataQuota, extraDataRows, FULL_SPEED_SHARE, unlimitedShare } from './counters';

/** A plan whose data at full speed is followed by unlimited data at a reduced one. */
export function UnlimitedUsage({ dataQuota }: { dataQuota: DataQuota }) {
  const texts = useStrings().UnlimitedUsage;
  const { totalInitialData, totalDataUsage = 0, speedCap } = dataQuota;
  const fullSpeedText = formatBytes(totalInitialData);
  const reducedSpeed = speedCap?.speedCapWhenThrottled;
  return (
    <View>
      <View style={styles.figures}>
        <Figure label={texts.usageLabel} value={bytesToGb(totalDataUsage)} unit={texts.dataPostfix} spokenUnit="GB" />
        {speedCap?.hasActiveSpeedCap && (
          <Figure
            label={texts.speedLabel}
            value={speedCap.currentSpeedCapInMbps}
            unit={texts.speedPostfix}
            spokenUnit={texts.accessibilitySpeedPostFix}
          />
        )}
      </View>
      <HorizontalProgressBar to={unlimitedShare(dataQuota)} animateFrom={0} withSeparator fadeOut />
      <View aria-hidden style={styles.scale}>
        <Caption>{texts.progressbarStart}</Caption>
        <Caption style={styles.fullSpeed}>{fullSpeedText}</Caption>
        <Caption style={styles.endless}>{texts.progressbarEnd}</Caption>
      </View>
      {reducedSpeed != null && (
        <Body
          emphasize
          dimmed
          accessibilityLabel={texts.reducedSpeedAccessibilityLabel(fullSpeedText, reducedSpeed)}
          style={styles.reducedSpeed}
        >
          {texts.reducedSpeedText(fullSpeedText, reducedSpeed)}
        </Body>
      )}
      <SectionBorder style={styles.border} />
      <UsageTable {...dataQuota} />
    </View>
  );
}

type FigureProps = { label: string; value: number; unit: string; spokenUnit: string };

const Figure = ({ label, value, unit, spokenUnit }: FigureProps) => (
  <View accessible role="group" aria-label={`${label}: ${value} ${spokenUnit}`}>
    <Body>{label}</Body>
    <Heading>
      {value}
      {unit}
    </Heading>
  </View>
);

export const UsageTable = (quota: DataQuota) =>
  extraDataRows(quota, useStrings().UnlimitedUsage).map(([label, value]) => (
    <ListRow key={label} label={label} value={value} />
  ));

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: md,
    rowGap: sm,
    marginBottom: md,
  },
  scale: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginTop: sm },
  /** As wide to both sides of the mark, so that the text stands centred under it. */
  fullSpeed: { position: 'absolute', left: `${2 * FULL_SPEED_SHARE - 100}%`, right: 0, textAlign: 'center' },
  endless: { fontSize: 20 },
  reducedSpeed: { marginTop: sm },
  border: { marginVertical: md },
});
