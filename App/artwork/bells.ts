import type { DrawingData, Shape, Tone } from './Drawing';

const part = (...shapes: readonly Shape[]): DrawingData => ({
  box: [0, 0, 48, 48],
  size: { w: 48, h: 48, by: 'size' },
  shapes,
});
const pen = { stroke: 'stroke', width: 2.2, cap: 'round', join: 'round' } as const;

const dome = 'M13.5 32c2.3-2.4 2.8-5.4 2.8-9.7a7.7 7.7 0 0 1 15.4 0c0 4.3.5 7.3 2.8 9.7Z';

/** Has its knob at 24, 12: `RingingBell` swings it about this point. */
export const bell = part({ d: dome, ...pen }, { d: 'M24 14.6V11M11.5 32h25', ...pen });
export const clapper = part({ d: 'M19.7 35.2c.7 1.8 2.3 2.8 4.3 2.8s3.6-1 4.3-2.8', ...pen });

const ink = { stroke: '#000', cap: 'round', join: 'round' } as const;

/** While there is news, the bell is filled and wears a badge in the colour of the most urgent one. */
const news = (color: Tone, tint: Tone, ...sign: readonly Shape[]) => ({
  filling: part({ d: dome, fill: tint }),
  badge: part({ circle: [34, 15, 8], fill: color }, ...sign),
});

export const bellNews = {
  warning: news(
    ['red40', 'red50'],
    ['red70', 'red10'],
    { d: 'M34 10.8V15.6', ...ink, stroke: ['grey100', 'grey0'], width: 2.4 },
    { circle: [34, 19.2, 1.4], fill: ['grey100', 'grey0'] },
  ),
  happy: news(
    ['green40', 'green50'],
    ['green70', 'green10'],
    { circle: [31.2, 13.6, 1.2], fill: '#000' },
    { circle: [36.8, 13.6, 1.2], fill: '#000' },
    { d: 'M30.8 17.2q3.2 3 6.4 0', ...ink, width: 1.6 },
  ),
  info: news(
    ['yellow40', 'yellow50'],
    ['yellow70', 'yellow10'],
    { circle: [34, 11.3, 1.4], fill: '#000' },
    { d: 'M34 15V19.2', ...ink, width: 2.4 },
  ),
};
export type BellNews = keyof typeof bellNews;
