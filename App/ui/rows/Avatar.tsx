import { View } from 'react-native';
import { Drawing, type DrawingData } from '@/artwork/Drawing';

const face: DrawingData = {
  box: [0, 0, 32, 32],
  size: { w: 32, h: 32, by: 'scale' },
  shapes: [
    { d: 'M14 8A10 10 0 1 0 24 18', stroke: 'stroke', width: 2 },
    { d: 'M10.464 21.536A5 5 0 0 0 17.536 21.536', stroke: 'stroke', width: 2 },
    { rect: [23, 3, 2, 10] },
    { rect: [19, 7, 10, 2] },
    { circle: [11, 16.5, 1.5] },
    { circle: [17, 16.5, 1.5] },
  ],
};

/** The face of somebody who has no emoji yet. */
export const Avatar = ({ scale = 1 }: { scale?: number }) => (
  <View style={{ pointerEvents: 'none' }}>
    <Drawing of={face} scale={scale} />
  </View>
);

/** Keeps the place of an emoji in a list. */
export const FaintAvatar = () => (
  <View style={{ opacity: 0.3 }}>
    <Avatar scale={25 / 32} />
  </View>
);
