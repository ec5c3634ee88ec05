import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useDarkMode } from '../base/appearance';
import { Label, type StyledTextProps } from '../base/text';
import { FontWeight, paddingAndMargin, palette } from '../base/tokens';
import { AnimatedTapView } from '../controls/AnimatedTapView';
import { Icon } from '../icons/Icon';

type ListRowProps = {
  label?: string;
  /** Without a value the row is its label alone. */
  value?: string;
  showValueBelow?: boolean;
  onPressValue?: () => unknown;
  valueAccessibilityHint?: string;
  accessibilityLabel?: string;
  testID?: string;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

export const ListRow = ({
  label,
  value,
  showValueBelow,
  onPressValue,
  valueAccessibilityHint,
  accessibilityLabel,
  testID,
  labelStyle,
  valueStyle,
  style,
}: ListRowProps) => (
  <ListWrapper showValueBelow={showValueBelow} style={style}>
    <ListLabel accessibilityLabel={accessibilityLabel} style={labelStyle}>
      {label}
    </ListLabel>
    {value ? (
      <ListValue
        value={value}
        showValueBelow={showValueBelow}
        onPress={onPressValue}
        accessibilityHint={valueAccessibilityHint}
        testID={testID}
        style={valueStyle}
      />
    ) : null}
  </ListWrapper>
);

type ListWrapperProps = { showValueBelow?: boolean; children?: ReactNode; style?: StyleProp<ViewStyle> };

export const ListWrapper = ({ showValueBelow, children, style }: ListWrapperProps) => (
  <View style={showValueBelow ? styles.column : [styles.row, style]}>{children}</View>
);

export function ListLabel({ style, ...rest }: StyledTextProps) {
  const color = useDarkMode() ? palette.mainDarkDimmedTextColor : palette.grey05;
  return <Label {...rest} style={[styles.label, { color }, style]} />;
}

type ListValueProps = {
  value: string;
  onPress?: () => unknown;
  showValueBelow?: boolean;
  accessibilityHint?: string;
  testID?: string;
  style?: StyleProp<TextStyle>;
};

/** A value that can be pressed is a chip beside its label, and has a copy icon below it. */
export function ListValue({ value, onPress, showValueBelow, accessibilityHint, testID, style }: ListValueProps) {
  const chipColor = useDarkMode() ? palette.grey25 : palette.grey80;
  const text = (
    <Label testID={testID} style={[{ flexShrink: 1 }, style]}>
      {value}
    </Label>
  );
  return (
    <View style={!showValueBelow && styles.besideLabel}>
      {onPress ? (
        <AnimatedTapView
          accessibilityLabel={value}
          accessibilityHint={accessibilityHint}
          hitSlop={{ top: 10, bottom: 10 }}
          onPress={() => onPress()}
        >
          <View style={[styles.chip, !showValueBelow && { backgroundColor: chipColor }]}>
            {text}
            {showValueBelow && (
              <View style={{ marginLeft: sm }}>
                <Icon type="Copy" />
              </View>
            )}
          </View>
        </AnimatedTapView>
      ) : (
        text
      )}
    </View>
  );
}

const { xs, sm } = paddingAndMargin;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', paddingVertical: xs },
  column: { marginVertical: 6 },
  label: { fontWeight: FontWeight.Regular, minWidth: '30%', marginRight: sm, flexShrink: 1 },
  besideLabel: { flexShrink: 2, alignItems: 'flex-end', borderRadius: 5 },
  chip: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: xs, borderRadius: 3, marginHorizontal: -xs },
});
