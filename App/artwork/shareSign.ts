import type { Shape } from './Drawing';
import { line } from './outline';

export const shareSign: readonly Shape[] = [
  { circle: [11.5, 24, 4.81], stroke: 'stroke', width: 3 },
  { circle: [36, 10.5, 4.81], stroke: 'stroke', width: 3 },
  { circle: [36, 37.5, 4.81], stroke: 'stroke', width: 3 },
  line(3, 'M15.7 21.7 31.8 12.8M15.7 26.3l16.1 8.9'),
];
