import type { DrawingData, Shape } from './Drawing';

const line = { stroke: '#000', width: 4, cap: 'round' } as const;

const hexagonHead: readonly Shape[] = [
  { d: 'M78 15 134 46V110L78 141 22 110V46Z', fill: 'accent', stroke: '#000', width: 4, join: 'round' },
  { d: 'M40 58 78 42 116 58V104L78 124 40 104Z', fill: '#FFF', opacity: [1, 0.87], ...line, join: 'round' },
];
const nose: Shape = { d: 'M73 84q5 4 10 0', ...line };
const wink: readonly Shape[] = [
  { circle: [62, 74, 5], fill: '#000' },
  { d: 'M53 63q9-8 18 0', ...line },
  { d: 'M85 76q9-8 18 0', ...line },
  { d: 'M87 62l14 3', ...line },
];

const face = (...parts: readonly Shape[]): DrawingData => ({
  box: [0, 0, 156, 156],
  size: { w: 56, h: 56, by: 'size' },
  passes: 'style',
  shapes: parts,
});

/** The mascot's faces by mood. */
export const faces: Partial<Record<string, DrawingData>> = {
  blink: face(...hexagonHead, nose, ...wink, { d: 'M60 98q18 12 36 0', ...line }),
};
