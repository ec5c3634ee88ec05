import { Picker } from '@react-native-picker/picker';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useColors, useDarkMode } from '../base/appearance';
import { getDefaultFont } from '../base/text';
import { isIos, palette } from '../base/tokens';

export type PickerItem<Value> = { label: string; value: Value };

type StyledPickerProps<Value> = {
  items: readonly PickerItem<Value>[];
  selectedValue: Value;
  onValueChange: (value: Value) => void;
  accessibilityLabel?: string;
  style?: StyleProp<TextStyle>;
};

/** The platform's own way to pick one of several values: a wheel, or a list that drops down. */
export function StyledPicker<Value extends string | number>({
  items,
  selectedValue,
  onValueChange,
  accessibilityLabel,
  style,
}: StyledPickerProps<Value>) {
  const dark = useDarkMode();
  const { background } = useColors();
  const color = dark ? palette.mainDarkTextColor : palette.grey0;
  const pick = (index: number) => {
    const item = items[index];
    if (item) onValueChange(item.value);
  };
  return (
    <View style={!isIos && [styles.box, { borderColor: dark ? palette.grey25 : palette.grey0 }]}>
      <Picker
        // A new picker for each appearance, as the platform's keeps the colours that it began with.
        key={String(dark)}
        selectedValue={selectedValue}
        onValueChange={(_, index) => pick(index)}
        accessibilityLabel={accessibilityLabel}
        dropdownIconColor={color}
        itemStyle={{ color }}
        style={[
          getDefaultFont({ fontSize: 16, color }),
          !isIos && styles.dropDown,
          !isIos && { backgroundColor: background },
          style,
        ]}
      >
        {items.map(({ label, value }, index) => (
          <Picker.Item key={index} label={label} value={value} color={isIos ? color : undefined} />
        ))}
      </Picker>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, paddingLeft: 10, marginTop: 20, marginBottom: 22 },
  dropDown: { height: 50, borderWidth: 0 },
});
