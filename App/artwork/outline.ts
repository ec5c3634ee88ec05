import type { DrawingData, Shape } from './Drawing';

/** A line in the caller's colour. All icons share its look: softened corners and ends that are cut straight. */
export const line = (width: number, d: string): Shape => ({ d, stroke: 'stroke', width, join: 'round' });

/** A square view box, drawn at `edge` points. */
export const square = (
  view: number,
  edge: number,
  by: DrawingData['size']['by'] = 'scale',
): Pick<DrawingData, 'box' | 'size'> => ({ box: [0, 0, view, view], size: { w: edge, h: edge, by } });
