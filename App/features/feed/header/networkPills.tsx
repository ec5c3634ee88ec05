import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Drawing, type DrawingData, type Shape } from '@/artwork/Drawing';

const black = '#000000';

/** Four bars of growing height on a rounded ground. */
function pill(ground: Shape['fill'], left: number, ...marks: Shape[]): DrawingData {
  const bars = [2, 4, 8, 12].map(
    (height, index): Shape => ({ rect: [left + index * 3.037, 16 - height, 1.2, height], fill: black }),
  );
  return {
    box: [0, 0, 36, 20],
    size: { w: 36, h: 20, by: 'scale' },
    overflow: 'visible',
    shapes: [{ rect: [0, 0, 36, 20, 10], fill: ground }, ...bars, ...marks],
  };
}

const onNet = pill(
  '#FFCD00',
  10,
  { rect: [24.171, 5, 1.012, 5], fill: black },
  { rect: [22.146, 7, 5.063, 1], fill: black },
);
const offNet = pill('background', 12);

type PillProps = { scale?: number };

export const TavikNetOn = ({ scale = 1 }: PillProps) => <Drawing of={onNet} scale={scale} />;

export const TavikNetOff = ({
  scale = 1,
  fill = '#EDEDED',
  style,
}: PillProps & { fill?: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[{ pointerEvents: 'none' }, style]}>
    <Drawing of={offNet} scale={scale} backgroundColor={fill} />
  </View>
);
