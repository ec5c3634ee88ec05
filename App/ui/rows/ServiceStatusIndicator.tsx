import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStrings } from '@/localization';
import { useDarkMode } from '../base/appearance';
import { TextWithStyledFont } from '../base/text';
import { FontWeight, paddingAndMargin, palette } from '../base/tokens';
import { Loader } from '../controls/Loader';

type ServiceStatusIndicatorProps = { isOn?: boolean; isPending?: boolean; style?: StyleProp<ViewStyle> };

/** Ground and label in light and in dark mode. */
const colors = {
  on: [
    [palette.grey0, palette.grey100],
    [palette.yellow70, palette.mainDarkBackground],
  ],
  off: [
    [palette.grey80, palette.grey0],
    [palette.grey20, palette.grey100],
  ],
} as const;

/** The pill that tells whether a service is on. */
export function ServiceStatusIndicator({ isOn = false, isPending = false, style }: ServiceStatusIndicatorProps) {
  const { labelIndicatorOn, labelIndicatorOff } = useStrings().ServiceCategory;
  const [backgroundColor, color] = colors[isOn ? 'on' : 'off'][useDarkMode() ? 1 : 0];
  return (
    <View style={[styles.pill, { backgroundColor }, style]}>
      {isPending ? (
        <Loader color={color} />
      ) : (
        <TextWithStyledFont style={[styles.label, { color }]}>
          {isOn ? labelIndicatorOn : labelIndicatorOff}
        </TextWithStyledFont>
      )}
    </View>
  );
}

const { xxs, sm } = paddingAndMargin;

const styles = StyleSheet.create({
  pill: { minWidth: 28, borderRadius: 100, paddingHorizontal: sm, paddingVertical: xxs, alignItems: 'center' },
  label: { fontSize: 14, lineHeight: 20, fontWeight: FontWeight.SemiBold, textAlign: 'center' },
});
