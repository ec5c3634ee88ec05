/*
 * Describes icons as plain data: a view box, a printed size, and shapes in the units of that box.
 * `square` and `line` supply the common box and the common look of a line, while `handset` draws
 * the telephone for several entries. Line widths shrink or grow with the box, so `Megaphone` has
 * width 3 in a box of 48 to get 2 points at an edge of 32. The closing `satisfies` checks the
 * entries but keeps their literal keys, from which the type of icon names is built.
 */
import type { DrawingData, Shape, Tone } from './Drawing';
import { line, square } from './outline';
import { shareSign } from './shareSign';

/**
 * A closed outline for a box of 48, symmetrical around x = 24. `Heart` turns it by 30 degrees to
 * the left around the centre of its box. `TavikTrygg` draws it as a line at a scale of 0.54 and
 * shifts it by 11.5, which puts the middle at 11.5 + 24 × 0.54 ≈ 24.5, the middle of the shield.
 * Its width there is 5.5 because 5.5 × 0.54 ≈ 3 matches the shield's own line. A new scale needs a
 * new shift and a new width.
 */
const heart = 'M24 42.5C20 38 5 29.5 5 17.2A9.7 9.7 0 0 1 24 14a9.7 9.7 0 0 1 19 3.2C43 29.5 28 38 24 42.5z';

/**
 * A triangle, a bar and a dot, all centred on x = 23. The bar ends at y 26.5 and the dot begins at
 * 29.5, which leaves a gap of 3. `Warning` and `Warning2` use this same list, so an edit changes
 * both. They differ in box and size: `Warning2` shows a unit as one point, while `Warning` fits 46
 * units into a width of 32 points, about 0.7 each, so its line of 3 comes out near 2. Details have
 * to stay legible at that smaller size.
 */
const warning: readonly Shape[] = [
  line(3, 'M23 3 43.5 38.5H2.5z'),
  { rect: [21.5, 14.5, 3, 12] },
  { circle: [23, 31.5, 2] },
];

/**
 * The outline of a card for a box of 24, with the upper right corner cut from (14.75, 2.75) to
 * (19.25, 7.25). The quarters come from the line width of 1.5: half of it, 0.75, lies outside the
 * path, so the edges at 4.75 and 19.25 reach exactly 4 and 20. `SimCard` has the same outline
 * written out at double coordinates for its box of 48, with a line of 3, so a change here has to
 * be repeated there to keep the two alike.
 */
const simCard24 = 'M5.75 2.75h9l4.5 4.5v13a1 1 0 0 1-1 1H5.75a1 1 0 0 1-1-1V3.75a1 1 0 0 1 1-1z';

/**
 * Both settings may be left out: the line then takes the caller's colour and the grip is whole.
 * `Lusko` passes a pair of tones instead, which is why it ignores the caller's colour.
 * `UnansweredPhone` asks for the parted form, whose gap runs from -2.9 to 2.9 around the point
 * where its slash crosses. In `handset` the path is scaled by size / 18, and the width is
 * multiplied by the inverse to cancel that: for `Phone`, 2 × 18 / 23 ≈ 1.57 in the path becomes 2
 * again once scaled.
 */
type HandsetLook = { stroke?: Tone; isParted?: boolean };

/**
 * A telephone handset around a point, about `size` wide and high, its hollow side to the upper right. A parted one has
 * a gap in its grip, where a line crosses it.
 */
const handset = (
  x: number,
  y: number,
  size: number,
  width: number,
  { stroke = 'stroke', isParted }: HandsetLook = {},
): Shape => ({
  transform: `translate(${x} ${y}) rotate(45) scale(${size / 18}) translate(0 1.7)`,
  shapes: [
    {
      d: isParted
        ? 'M-2.9 4.7C-7.2 4.2-11 2.3-11-1.5V-3.3a1.3 1.3 0 0 1 1.3-1.3h3.6a1.3 1.3 0 0 1 1.3 1.3v1.4A1.8 1.8 0 0 0-3-.1M2.9 4.7C7.2 4.2 11 2.3 11-1.5V-3.3a1.3 1.3 0 0 0-1.3-1.3H6.1a1.3 1.3 0 0 0-1.3 1.3v1.4A1.8 1.8 0 0 1 3-.1'
        : 'M-11-1.5V-3.3a1.3 1.3 0 0 1 1.3-1.3h3.6a1.3 1.3 0 0 1 1.3 1.3v1.4A1.8 1.8 0 0 0-3-.1H3a1.8 1.8 0 0 0 1.8-1.8V-3.3a1.3 1.3 0 0 1 1.3-1.3H9.7A1.3 1.3 0 0 1 11-3.3v1.8C11 3 5.5 4.9 0 4.9S-11 3-11-1.5z',
      stroke,
      width: (width * 18) / size,
      join: 'round',
    },
  ],
});

/** Things and people. */
export const pictograms = {
  Account: {
    ...square(40, 40),
    color: ['grey0', 'grey0'],
    passes: 'all',
    shapes: [{ circle: [20, 12.5, 7.92], stroke: 'stroke', width: 2.5 }, line(2.5, 'M5 38v-1a15 11.5 0 0 1 30 0v1')],
  },
  AskHand: {
    box: [0, 0, 28, 41],
    size: { w: 28, h: 41, by: 'scale' },
    passes: 'all',
    shapes: [
      line(
        2,
        'M8.3 40c0-2-.4-3.6-1.3-5.3-1.8-2.8-3-5.4-3-8.3 0-1.4.1-2.5.5-3.6l3.3-8.2L5 4.7a2.4 2.4 0 0 1 4.6-1.4l5.7 17.5v5.2M7.8 14.6l3.4 11.4M10.9 7.3l1.2-2.9a2.4 2.4 0 0 1 4.6 1.7l-3.3 8.8M15.3 20.8a2.3 2.3 0 0 1 4.6 0v7.2M19.9 24.2a2.15 2.15 0 0 1 4.3 0V28c0 3-3.4 5-4.3 7.5-.5 1.3-.6 2.7-.6 4.5M4.2 27c1.6-.9 3.8-1 6.5-1h6.9a2.3 2.3 0 0 1 0 4.6H13c-1 0-1.8.3-2.5 1',
      ),
    ],
  },
  BankCard: {
    ...square(24, 24),
    shapes: [
      { rect: [2.875, 5.875, 18.25, 12.25, 1], stroke: 'stroke', width: 1.5 },
      { rect: [2.875, 8.5, 18.25, 1.75] },
      { circle: [15, 14.5, 1.6] },
      { circle: [17.6, 14.5, 1.6] },
    ],
  },
  BankId: {
    ...square(24, 24),
    shapes: [
      {
        d: 'M8 2.25h8v2H8zM6 5.75h3v2H6zM15 5.75h3v2h-3zM4 9.25h16v2H4zM4 12.75h6v2H4zM14 12.75h6v2h-6zM4 16.25h6v2H4zM14 16.25h6v2h-6zM4 19.75h16v2H4z',
      },
    ],
  },
  Bell: {
    box: [0, 0, 24, 26],
    size: { w: 24, h: 26, by: 'fixed' },
    shapes: [
      line(
        2,
        'M1 20h22M3 20c2-2.2 2.5-5 2.5-9a6.5 6.5 0 0 1 13 0c0 4 .5 6.8 2.5 9M12 4.5V1M8 22.5c.7 1.6 2.2 2.4 4 2.4s3.3-.8 4-2.4',
      ),
    ],
  },
  Chat: {
    box: [0, 0, 43, 40],
    size: { w: 32, h: 32, by: 'scale' },
    shapes: [
      line(2.7, 'M2.5 1.5h24a1 1 0 0 1 1 1v19a1 1 0 0 1-1 1H10l-6.5 6v-6h-1a1 1 0 0 1-1-1v-19a1 1 0 0 1 1-1z'),
      line(2.7, 'M31.5 10.5h9a1 1 0 0 1 1 1v19a1 1 0 0 1-1 1H38v6.5l-7-6.5H16.5a1 1 0 0 1-1-1v-4'),
    ],
  },
  Clock: {
    ...square(24, 24),
    shapes: [{ circle: [12, 12, 9.25], stroke: 'stroke', width: 1.5 }, line(1.5, 'M12 6v6h5')],
  },
  ClockPast: {
    box: [0, 0, 19, 20],
    size: { w: 19, h: 20, by: 'scale' },
    shapes: [line(1.5, 'M1.9 11.5a8 8 0 1 0 1.3-6M2.5 1.25v5h5M10 5.5v5l4 2')],
  },
  Copy: {
    ...square(24, 24),
    shapes: [
      { rect: [3.75, 7.75, 12.5, 13.5, 1], stroke: 'stroke', width: 1.5 },
      line(1.5, 'M7.75 7.75v-4a1 1 0 0 1 1-1h10.5a1 1 0 0 1 1 1v11.5a1 1 0 0 1-1 1h-3'),
    ],
  },
  Coverage: {
    ...square(48, 48),
    shapes: [
      {
        d: 'M4.5 42v-5.6h3V42zM13.5 42V31.7h3V42zM22.5 42V25.2h3V42zM31.5 42V15.8h3V42zM40.5 42V6h3v36z',
        fill: 'stroke',
        stroke: 'stroke',
        width: 1,
      },
    ],
  },
  DataRoamingPackage: {
    ...square(28, 48),
    shapes: [
      { circle: [14, 14, 9.25], stroke: 'stroke', width: 1.5 },
      line(1.5, 'M4.75 14h18.5M14 4.75v18.5M14 4.75a4.8 9.25 0 0 1 0 18.5 4.8 9.25 0 0 1 0-18.5'),
    ],
  },
  Document: {
    ...square(24, 24),
    shapes: [{ rect: [4.75, 2.75, 14.5, 18.5, 1], stroke: 'stroke', width: 1.5 }, line(1.5, 'M8 8h8M8 12h8M8 16h8')],
  },
  DocumentCheck: {
    ...square(24, 24),
    shapes: [
      line(1.5, 'M19.25 11.8V3.75a1 1 0 0 0-1-1H5.75a1 1 0 0 0-1 1v16.5a1 1 0 0 0 1 1h7.25M8 7h8M8 10.75h8M8 14.5h4'),
      { d: 'M13 18a5 5 0 0 0 10 0 5 5 0 0 0-10 0zM14.9 18.1l1-1 1.3 1.3 2.9-2.9 1 1-3.9 3.9z', evenOdd: true },
    ],
  },
  Drevo: {
    ...square(48, 32),
    shapes: [
      { rect: [10.25, 16.25, 16.5, 26, 2], stroke: 'stroke', width: 2.5 },
      { circle: [18.5, 37.5, 1.75] },
      line(2.5, 'M21.25 12.5V7.75a2 2 0 0 1 2-2h12.5a2 2 0 0 1 2 2v22a2 2 0 0 1-2 2H30.5'),
      { d: 'M4.75 20c0-8 3-13 8.25-13M43.25 28c0 8-3 13-8.25 13', stroke: 'accent', width: 2.5 },
      { d: 'M12.5 2.5v9l6-4.5zM35.5 36.5v9l-6-4.5z', fill: 'accent' },
    ],
  },
  FamilyIndicator: {
    ...square(22, 22),
    shapes: [
      { circle: [8, 5.25, 3.5], stroke: 'stroke', width: 1.5 },
      { circle: [15.5, 11, 2.5], stroke: 'stroke', width: 1.5 },
      line(1.5, 'M1.25 19v-1.5a6.75 6 0 0 1 9.5-5.5M10.25 21v-.5a5.25 4.25 0 0 1 10.5 0v.5'),
    ],
  },
  Gear: {
    ...square(24, 24),
    shapes: [
      { circle: [12, 12, 3], stroke: 'stroke', width: 1.5 },
      line(
        1.5,
        'M9.95 5.31L10.47 2.37A9.75 9.75 0 0 1 13.53 2.37L14.05 5.31A7 7 0 0 1 16.77 6.88L19.58 5.86A9.75 9.75 0 0 1 21.1 8.51L18.82 10.43A7 7 0 0 1 18.82 13.57L21.1 15.49A9.75 9.75 0 0 1 19.58 18.14L16.77 17.12A7 7 0 0 1 14.05 18.69L13.53 21.63A9.75 9.75 0 0 1 10.47 21.63L9.95 18.69A7 7 0 0 1 7.23 17.12L4.42 18.14A9.75 9.75 0 0 1 2.9 15.49L5.18 13.57A7 7 0 0 1 5.18 10.43L2.9 8.51A9.75 9.75 0 0 1 4.42 5.86L7.23 6.88A7 7 0 0 1 9.95 5.31z',
      ),
    ],
  },
  Gift: {
    ...square(24, 24),
    shapes: [
      { rect: [2.75, 7.75, 18.5, 4, 1], stroke: 'stroke', width: 1.5 },
      line(1.5, 'M4.25 11.75v8.5a1 1 0 0 0 1 1h13.5a1 1 0 0 0 1-1v-8.5M12 7.75v13.5'),
      line(1.5, 'M12 7.5C8.5 7.5 6.25 6.5 6.25 4.5S10.5 1 12 7.5C13.5 1 17.75 2.5 17.75 4.5S15.5 7.5 12 7.5z'),
    ],
  },
  GrowthChart: {
    box: [0, 0, 32, 30],
    size: { w: 32, h: 30, by: 'fixed' },
    shapes: [line(2, 'M2 1v27h29M7 21l6-6 3.5 3.5L28 7M20 6.5h8.5V15')],
  },
  Heart: {
    ...square(48, 48),
    color: ['grey0', 'grey0'],
    shapes: [{ d: heart, transform: 'rotate(-30 24 24)' }],
  },
  Letter: {
    ...square(32, 32, 'fixed'),
    shapes: [{ rect: [4, 8, 24, 16, 1], stroke: 'stroke', width: 2 }, line(2, 'M4.5 8.5 16 18 27.5 8.5')],
  },
  Lock: {
    box: [8, 0, 30, 48],
    size: { w: 17, h: 24, by: 'scale' },
    passes: 'style',
    shapes: [
      { rect: [9.5, 19.5, 27, 27, 2], stroke: 'stroke', width: 3 },
      line(3, 'M14.5 19.5v-9.5a8.5 8.5 0 0 1 17 0v9.5M23 33.5V39'),
      { circle: [23, 30.5, 3.25], stroke: 'stroke', width: 3 },
    ],
  },
  Lusko: {
    ...square(88, 88),
    size: { w: 88, h: 88, by: 'widthAndHeight' },
    shapes: [
      {
        d: 'M44 1.73 80.6 22.87V65.13L44 86.27 7.4 65.13V22.87z',
        stroke: ['yellow40', 'yellow50'],
        width: 3,
      },
      handset(44, 44, 40, 2.5, { stroke: ['grey0', 'grey70'] }),
    ],
  },
  Megaphone: {
    ...square(48, 32),
    shapes: [
      line(
        3,
        'M6 19.5v9a1.5 1.5 0 0 0 1.5 1.5H13l16 8V10l-16 8H7.5A1.5 1.5 0 0 0 6 19.5zM12 30l3 11h5.5l-2.5-8.5M35 24h8M34 16l6-4M34 32l6 4',
      ),
    ],
  },
  Notepad: {
    ...square(32, 32, 'fixed'),
    shapes: [
      line(2, 'M17 5H6a1 1 0 0 0-1 1v20a1 1 0 0 0 1 1h20a1 1 0 0 0 1-1V15M12 20l1.2-5L25 3l4 4-11.8 11.8zM22 6l4 4'),
    ],
  },
  Ovrin: {
    ...square(48, 48),
    shapes: [
      line(
        3,
        'M24 24c4.5-5.5 7.5-9 12-9a9 9 0 0 1 0 18c-4.5 0-7.5-3.5-12-9s-7.5-9-12-9a9 9 0 0 0 0 18c2.5 0 4.5-1 6.5-3M11.5 27.8l7 2.2-2.1 7',
      ),
    ],
  },
  Phone: { ...square(32, 32), shapes: [handset(16, 16, 23, 2)] },
  PhoneLog: {
    ...square(48, 24, 'fixed'),
    shapes: [handset(20, 27, 31, 3), { d: 'M25 6.5h20v3H25zM31 14.5h14v3H31zM37 22.5h8v3h-8z' }],
  },
  Piggybank: {
    ...square(24, 24),
    shapes: [
      line(
        1.5,
        'M2.75 13h1.5c.5-1.2 1.2-2 2.2-2.7L6 7.5c1.4 0 2.5.5 3.3 1.4.9-.2 1.7-.3 2.7-.3h2a6.25 6.25 0 0 1 4.25 10.7v2H15v-1.5h-4v1.5H7.75V18.5C6.3 18 5.3 17.3 4.6 16.5H2.75zM20 12.5c1-.2 1.5-.9 1.5-2',
      ),
      { circle: [8.5, 12.75, 0.9] },
      { circle: [13.5, 3.7, 2.2], stroke: 'stroke', width: 1.5 },
    ],
  },
  Rodekors: {
    ...square(40, 40),
    shapes: [
      { rect: [0, 0, 40, 40], fill: '#FEFEFE' },
      { d: 'M16 8h8v8h8v8h-8v8h-8v-8H8v-8h8z', fill: '#E20714' },
    ],
  },
  Rollover: {
    ...square(48, 48),
    shapes: [
      line(3, 'M43 24A19 19 0 1 1 24 5M13 24a11 11 0 1 1 11 11'),
      { d: 'M24 .75V9.25L31 5zM24 30.75v8.5L17 35z', fill: 'stroke', stroke: 'stroke', width: 1, join: 'round' },
    ],
  },
  Running: {
    ...square(48, 24, 'fixed'),
    shapes: [{ circle: [33, 8, 4.5] }, line(4, 'M28 16l-7 13 9 6-2 11M21 29l-4 8H6M12 22l5-7 11 1 6 7h8')],
  },
  Share: { ...square(48, 24, 'fixed'), shapes: shareSign },
  SimCard: {
    ...square(48, 24),
    shapes: [
      line(3, 'M11.5 5.5h18l9 9v26a2 2 0 0 1-2 2h-25a2 2 0 0 1-2-2v-33a2 2 0 0 1 2-2z'),
      { rect: [16.5, 23.5, 15, 12, 1], stroke: 'stroke', width: 3 },
    ],
  },
  SimCardEsim: {
    ...square(24, 24),
    shapes: [line(1.5, simCard24), line(1.5, 'M8.75 14h6.5a3.25 3.25 0 1 0-1 2.4')],
  },
  SmartPhone: {
    ...square(48, 32),
    shapes: [{ rect: [13.5, 4.5, 21, 39, 2], stroke: 'stroke', width: 3 }, { circle: [24, 37, 2] }],
  },
  Speedometer: {
    ...square(24, 24, 'fixed'),
    shapes: [
      line(
        1.5,
        'M5.46 19.54a9.25 9.25 0 1 1 13.08 0M2.75 13h2.5M12 3.75v2.5M5.46 6.46l1.77 1.77M18.75 13h2.5M13.4 11.6l3.6-3.6',
      ),
      { circle: [12, 13, 2], stroke: 'stroke', width: 1.5 },
    ],
  },
  Tag: {
    ...square(24, 24),
    shapes: [
      line(
        1.5,
        'M3.75 2.75h7.8a1 1 0 0 1 .7.3l8.7 8.7a1 1 0 0 1 0 1.4l-7.8 7.8a1 1 0 0 1-1.4 0L3.05 12.25a1 1 0 0 1-.3-.7V3.75a1 1 0 0 1 1-1z',
      ),
      { circle: [7.75, 7.75, 1.6], stroke: 'stroke', width: 1.5 },
    ],
  },
  TavikCrystal: {
    ...square(24, 24),
    shapes: [
      line(
        1.5,
        'M12 2 20.66 7v10L12 22 3.34 17V7zM12 7 16.33 9.5v5L12 17 7.67 14.5v-5zM12 2v5M20.66 7l-4.33 2.5M20.66 17l-4.33-2.5M12 22v-5M3.34 17l4.33-2.5M3.34 7l4.33 2.5',
      ),
    ],
  },
  TavikTrygg: {
    ...square(49, 49),
    passes: 'all',
    shapes: [
      line(3, 'M7 6.5h11l6.5 3.5L31 6.5h11V24c0 10-7 17-17.5 22C14 41 7 34 7 24z'),
      { ...line(5.5, heart), transform: 'translate(11.5 13) scale(.54)' },
    ],
  },
  UnansweredPhone: {
    box: [0, 0, 19, 23],
    size: { w: 19, h: 23, by: 'fixed' },
    shapes: [
      handset(9.5, 11.5, 15, 1.5, { isParted: true }),
      { d: 'M2.5 18.5 16.5 4.5', stroke: 'stroke', width: 2, cap: 'square' },
    ],
  },
  User: {
    ...square(48, 24),
    shapes: [{ circle: [24, 14.5, 8.5], stroke: 'stroke', width: 3 }, line(3, 'M7 43v-1.5a17 12.5 0 0 1 34 0V43')],
  },
  VoiceRoamingPackage: { ...square(24, 48), shapes: [handset(12, 12, 17, 1.5)] },
  Warning: { box: [0, 0, 46, 41], size: { w: 32, h: 32, by: 'scale' }, passes: 'all', shapes: warning },
  Warning2: { ...square(48, 48), shapes: warning },
  Wifi: {
    ...square(80, 24),
    shapes: [
      { circle: [40, 62, 5] },
      line(5, 'M28.7 50.7a16 16 0 0 1 22.6 0M18.8 40.8a30 30 0 0 1 42.4 0M8.9 30.9a44 44 0 0 1 62.2 0'),
    ],
  },
} satisfies Record<string, DrawingData>;
