import { StyleSheet, View } from 'react-native';
import { useDarkMode } from '@/ui/base/appearance';
import { Body, largestTabFontScale } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { TouchArea } from '@/ui/controls/TouchArea';

type Segment = { label: string; accessibilityLabel?: string; onPress: () => unknown };

type ToggleButtonsProps = {
  first: Segment;
  second: Segment;
  /** 1 marks the first segment, any other number the second. */
  selected: number;
};

/** A choice of two, side by side. The caller keeps what is chosen. */
export function ToggleButtons({ first, second, selected }: ToggleButtonsProps) {
  const dark = useDarkMode();
  const plain = dark ? palette.grey30 : palette.grey60;
  const highlight = dark ? palette.yellow40 : palette.grey0;
  const drawSegment = ({ label, accessibilityLabel, onPress }: Segment, isFirst: boolean) => {
    const isChosen = (selected === 1) === isFirst;
    const hiddenSide = isFirst ? styles.withoutRight : styles.withoutLeft;
    return (
      <TouchArea
        accessibilityRole="radio"
        accessibilityLabel={accessibilityLabel ?? (isFirst ? label : undefined)}
        aria-checked={isChosen}
        onPress={() => onPress()}
        style={[styles.segment, { borderColor: isChosen ? highlight : plain }, !isChosen && hiddenSide]}
      >
        <Body bold={isChosen} dimmed={!isChosen} maxFontSizeMultiplier={largestTabFontScale} style={styles.label}>
          {label}
        </Body>
      </TouchArea>
    );
  };
  return (
    <View role="radiogroup" style={styles.frame}>
      {drawSegment(first, true)}
      {drawSegment(second, false)}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row' },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    paddingVertical: paddingAndMargin.md,
    paddingHorizontal: paddingAndMargin.sm,
  },
  withoutLeft: { borderLeftWidth: 0 },
  withoutRight: { borderRightWidth: 0 },
  label: { textAlign: 'center' },
});
