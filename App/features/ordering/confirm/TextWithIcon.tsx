import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Headline5, Label } from '@/ui/base/text';
import { Icon, type IconType } from '@/ui/icons/Icon';
import { HexagonOutline } from '@/ui/rows/navigationRow';

type TextWithIconProps = {
  label?: string;
  textType?: 'headline5' | 'label';
  textStyle?: StyleProp<TextStyle>;
  iconType?: IconType;
  iconScale?: number;
  /** Draws the sign of an active product around the icon. */
  withOutline?: boolean;
  spacing?: number;
  style?: StyleProp<ViewStyle>;
};

export function TextWithIcon({
  label,
  textType = 'label',
  textStyle,
  iconType,
  iconScale,
  withOutline,
  spacing = 12,
  style,
}: TextWithIconProps) {
  return (
    <View style={[styles.row, style]}>
      {iconType && (
        <View style={{ marginRight: spacing }}>
          <Icon type={iconType} scale={iconScale} />
          {withOutline && (
            <View style={styles.outline}>
              <HexagonOutline scale={iconScale && iconScale * 2} />
            </View>
          )}
        </View>
      )}
      {textType === 'headline5' ? (
        <Headline5 accessibilityRole="header" style={[styles.text, textStyle]}>
          {label}
        </Headline5>
      ) : (
        <Label style={[styles.text, textStyle]}>{label}</Label>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  outline: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
});
