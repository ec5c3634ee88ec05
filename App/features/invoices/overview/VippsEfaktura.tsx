import type { ComponentProps } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Text } from 'react-native-svg';
import { useDarkMode } from '@/ui/base/appearance';
import { getDefaultFont } from '@/ui/base/text';
import { FontWeight, palette } from '@/ui/base/tokens';

const navy = '#000046';
const fontOf = (weight: FontWeight, fontStyle: 'normal' | 'italic') =>
  StyleSheet.flatten(getDefaultFont({ fontWeight: weight, fontStyle })) as Pick<
    ComponentProps<typeof Text>,
    'fontFamily' | 'fontWeight' | 'fontStyle'
  >;

/** The name of the payment app and of its e-invoices. */
export function VippsEfaktura({ style }: { style?: ViewStyle }) {
  const color = useDarkMode() ? palette.mainDarkTextColor : navy;
  return (
    <Svg aria-hidden width={131} height={18} viewBox="0 0 131 18" fill="none" style={[style]}>
      <Text {...fontOf(FontWeight.ExtraBold, 'normal')} x={0} y={14} fontSize={18} fill="#FF5B24">
        vipps
      </Text>
      <Text {...fontOf(FontWeight.SemiBold, 'italic')} x={56} y={14} fontSize={17} fill={color}>
        eFaktura
      </Text>
    </Svg>
  );
}
