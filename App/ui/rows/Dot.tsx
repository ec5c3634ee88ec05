import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useStroke } from '../base/appearance';

type DotProps = { color?: string; scale?: number; filled?: boolean; style?: StyleProp<ViewStyle> };

export function Dot({ color, scale = 1, filled, style }: DotProps) {
  const shown = useStroke(color);
  return (
    <Svg
      aria-hidden
      width={9 * scale}
      height={9 * scale}
      viewBox="0 0 9 9"
      style={[{ flexShrink: 0 }, StyleSheet.flatten(style)]}
    >
      <Circle cx={4.5} cy={4.5} r={3.5} stroke={shown} strokeWidth={1} fill={filled ? shown : 'none'} />
    </Svg>
  );
}
