import type { Shape } from './Drawing';

/**
 * What the illustrations have in common. A figure has a light ground of its own in both schemes, so its outlines stay
 * black; lines that lie beside it follow the scheme.
 */
export const figure = ['grey100', 'yellow90'] as const;
export const yellow = ['yellow40', 'yellow50'] as const;
export const onGround = ['grey0', 'yellow90'] as const;

export const pen = (width: number, stroke: Shape['stroke'] = '#000') =>
  ({ stroke, width, cap: 'round', join: 'round' }) as const;

export const ink = pen(3);
export const loose = pen(3, onGround);
/** Light that falls on a white figure, and on a yellow one. */
export const highlight = pen(5, '#B2D7A9');
export const shine = pen(5, ['yellow70', 'yellow80']);
