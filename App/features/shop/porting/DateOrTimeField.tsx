import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors, useDarkMode } from '@/ui/base/appearance';
import { Body, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { frameColors, inputStyles } from '@/ui/forms/inputStyles';
import { Icon } from '@/ui/icons/Icon';

export type DateOrTimeFieldProps = {
  label: string;
  currentValueString: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Looks like a text field, but opens what the value is chosen in. */
export function DateOrTimeField({ label, currentValueString, onPress, style }: DateOrTimeFieldProps) {
  const { dimmed } = useColors();
  return (
    <AnimatedTapView accessibilityLabel={`${label} ${currentValueString}`} onPress={onPress} style={style}>
      <View style={[inputStyles.inputWrapper, frameColors({}, useDarkMode()), styles.field]}>
        <Label style={[styles.label, { color: dimmed }]}>{label}</Label>
        <View style={styles.value}>
          <Body style={styles.text}>{currentValueString}</Body>
          <View style={styles.chevron}>
            <Icon type="Arrow" />
          </View>
        </View>
      </View>
    </AnimatedTapView>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  field: { paddingHorizontal: md, paddingVertical: sm },
  label: { fontSize: 12, lineHeight: 18 },
  value: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { flexShrink: 1 },
  chevron: { transform: [{ rotate: '90deg' }] },
});
