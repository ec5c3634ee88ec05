import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useDarkMode } from '@/ui/base/appearance';
import { TextWithStyledFont } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { TouchArea } from '@/ui/controls/TouchArea';
import { tabRole } from '@/ui/controls/tabRole';

export const INDEX_LEFT = 0;
export const INDEX_RIGHT = 1;
export const INDEX_NOT_SELECTED = 9;

const { grey0, grey05, grey25, grey40, grey60, grey100, mainDarkTextColor } = palette;
const lightLook = { track: grey100, border: grey60, pill: grey0, text: grey05, selectedText: grey100 };
const darkLook = { track: grey25, border: grey40, pill: grey100, text: mainDarkTextColor, selectedText: grey0 };

export type SwitchProps = {
  leftButtonText: string;
  rightButtonText: string;
  selectedIndex: number;
  /** A press only calls this: the switch itself stays as `selectedIndex` says. */
  onSelectedIndexChanged: (index: number) => unknown;
  showBorder?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A choice between two halves, with a pill that slides to the chosen one. */
export function Switch({
  leftButtonText,
  rightButtonText,
  selectedIndex,
  onSelectedIndexChanged,
  showBorder,
  style,
}: SwitchProps) {
  const look = useDarkMode() ? darkLook : lightLook;
  const [widths, setWidths] = useState({ left: 0, right: 0 });
  const isUndecided = selectedIndex === INDEX_NOT_SELECTED;
  const isRight = selectedIndex === INDEX_RIGHT;

  const half = (side: 'left' | 'right', label: string, index: number, selected: boolean) => (
    <SwitchButton
      label={label}
      selected={selected}
      color={selected ? look.selectedText : look.text}
      onPress={selected ? undefined : () => onSelectedIndexChanged(index)}
      onWidth={(width) => setWidths((before) => ({ ...before, [side]: width }))}
    />
  );
  return (
    <View style={[styles.row, style]}>
      <View
        accessibilityRole="tablist"
        style={[styles.track, { backgroundColor: look.track, borderColor: look.border }, showBorder && styles.border]}
      >
        {widths.left > 0 && widths.right > 0 && (
          <Pill {...widths} isRight={isRight} isDivider={isUndecided} color={isUndecided ? look.border : look.pill} />
        )}
        {half('left', leftButtonText, INDEX_LEFT, !isRight && !isUndecided)}
        {half('right', rightButtonText, INDEX_RIGHT, isRight)}
      </View>
    </View>
  );
}

type SwitchButtonProps = {
  label: string;
  selected: boolean;
  color: string;
  onPress?: () => void;
  onWidth: (width: number) => void;
};

const SwitchButton = ({ label, selected, color, onPress, onWidth }: SwitchButtonProps) => (
  <TouchArea
    accessibilityRole={tabRole}
    accessibilityLabel={label}
    aria-selected={selected}
    onPress={onPress}
    onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}
    style={styles.half}
  >
    <TextWithStyledFont style={[styles.label, { color }]}>{label}</TextWithStyledFont>
  </TouchArea>
);

type PillProps = { left: number; right: number; isRight: boolean; isDivider: boolean; color: string };

/** While nothing is chosen it is no more than a line between the halves. */
function Pill({ left, right, isRight, isDivider, color }: PillProps) {
  const target = isRight ? { left, right: 0 } : { left: 0, right };
  const leftEdge = useSharedValue(target.left);
  const rightEdge = useSharedValue(target.right);
  useEffect(() => {
    const slide = { duration: 200, easing: Easing.out(Easing.cubic) };
    leftEdge.set(withTiming(target.left, slide));
    rightEdge.set(withTiming(target.right, slide));
  }, [target.left, target.right, leftEdge, rightEdge]);
  const place = useAnimatedStyle(() => ({ left: leftEdge.get(), right: rightEdge.get() }));
  return (
    <Animated.View
      style={[styles.pill, isDivider ? [styles.divider, { borderColor: color }] : { backgroundColor: color }, place]}
    />
  );
}

const height = 38;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', minHeight: height },
  track: { flexDirection: 'row', flexShrink: 1, borderRadius: height },
  border: { borderWidth: 2 },
  half: {
    flexShrink: 1,
    minHeight: height,
    justifyContent: 'center',
    paddingHorizontal: paddingAndMargin.md,
  },
  label: { fontSize: 16, textAlign: 'center' },
  pill: { position: 'absolute', top: 0, bottom: 0, borderRadius: height, pointerEvents: 'none' },
  divider: { top: -2, bottom: undefined, height: 42, borderRadius: 0, borderRightWidth: 2 },
});
