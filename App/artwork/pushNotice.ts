import { figure, ink, loose, yellow } from './brush';
import type { DrawingData } from './Drawing';

/** A phone that has something to tell. */
export const pushNotice: DrawingData = {
  box: [0, 0, 120, 120],
  size: { w: 120, h: 120, by: 'size' },
  shapes: [
    { rect: [39, 8, 52, 104, 10], fill: yellow },
    { rect: [34, 6, 52, 104, 10], fill: figure, ...ink },
    { d: 'M54 13h12M54 102h12', ...ink },
    { rect: [18, 30, 84, 32, 8], fill: yellow, ...ink },
    { circle: [33, 46, 6], fill: '#000' },
    { d: 'M47 41H91M47 51H75', ...ink },
    { d: 'M98 20l7-8M108 26l8-4', ...loose },
  ],
};
