import type { DrawingData, Shape, Tone } from './Drawing';
import { line, square } from './outline';

const chevron: DrawingData = {
  ...square(20, 20),
  turn: 'rotation',
  shapes: [{ points: '8,5 13,10 8,15', stroke: 'stroke', width: 2 }],
};

const arrowLeft: DrawingData = {
  ...square(20, 20, 'fixed'),
  shapes: [{ rect: [3, 9, 16, 2] }, { points: '10.5,3 3.5,10 10.5,17', stroke: 'stroke', width: 2 }],
};

const diagonalArrow: DrawingData = {
  ...square(48, 32, 'size'),
  shapes: [{ d: 'M11 37 36 12M16 12h20v20', stroke: 'stroke', width: 4.5 }],
};

const stemAndDot: readonly Shape[] = [{ rect: [15, 15, 2, 8] }, { circle: [16, 10.5, 1.5] }];

const ink: Tone = ['grey0', 'grey70'];

const disc: Shape = { circle: [20, 20, 20], fill: 'background' };
const bar: Shape = { rect: [14, 19, 12, 2], fill: ink };

const checkbox = (box: Tone, isChecked: boolean): DrawingData => {
  const inside: Tone = ['grey100', 'grey10'];
  const frame: Shape = { rect: [1, 1, 22, 22, 1], fill: isChecked ? box : inside, stroke: box, width: 2 };
  const tick: Shape = { d: 'M4.5 12.2l1.7-1.7 3.9 3.9 7.7-7.7 1.7 1.7-9.4 9.4z', fill: inside };
  return { ...square(24, 24, 'size'), shapes: isChecked ? [frame, tick] : [frame] };
};

const radio = (color: Tone, isChecked: boolean): DrawingData => {
  const ring: Shape = { circle: [12, 12, 11.5], stroke: color, width: [1, 2] };
  const dot: Shape = { circle: [12, 12, 6], fill: color };
  return { ...square(24, 24, 'size'), overflow: 'visible', shapes: isChecked ? [ring, dot] : [ring] };
};

/** Tab icons keep to the colours of the scheme: shape alone tells which tab is open. */
const tab = (shapes: readonly Shape[], passes?: 'all'): DrawingData => ({
  ...square(32, 32, 'size'),
  passes,
  shapes,
});
const shopTab = (shapes: readonly Shape[]): DrawingData => ({
  box: [0, 0, 40, 32],
  size: { w: 40, h: 32, by: 'size' },
  passes: 'all',
  shapes,
});
const marks: Tone = ['grey100', 'grey20'];
const outlined = { stroke: ink, width: 2, join: 'round' } as const;
const solid = { ...outlined, fill: ink } as const;

const sheet = { rect: [6, 5, 20, 22, 1] } as const;
const letters = 'M11.5 9v8M15.9 11.3l-3.4 3.1 3.6 2.6M18.9 17v-5.5M18.9 14.4c0-1.6.9-2.4 2.6-2.4';
const sheetMarks = (color: Tone): readonly Shape[] => [
  { d: letters, stroke: color, width: 1.6 },
  { d: 'M11 21.5h10', stroke: color, width: 2 },
];
const head = { circle: [16, 10, 5] } as const;
const shoulders = { d: 'M5 27v-.5a11 7.5 0 0 1 22 0v.5z' } as const;
const bag = { d: 'M9.5 12h21l-2.5 15h-16z' } as const;
const bagHandle = { d: 'M15 11a5 5 0 0 1 10 0', ...outlined, cap: 'square' } as const;
const creases = 'M15.1 12.5l1 6.5M24.9 12.5l-1 6.5';

/** Arrows, marks, the states of controls and the tabs. */
export const signs = {
  Arrange: {
    ...square(24, 24, 'fixed'),
    shapes: [
      { rect: [5, 7.5, 14, 1, 0.5], fill: ['grey40', 'grey70'] },
      { rect: [4, 11.5, 16, 1, 0.5], fill: ['grey40', 'grey70'] },
      { rect: [5, 15.5, 14, 1, 0.5], fill: ['grey40', 'grey70'] },
    ],
  },
  Arrow: chevron,
  ArrowDown: { ...chevron, turn: 90 },
  ArrowUp: { ...chevron, turn: -90 },
  ArrowBack: arrowLeft,
  LongArrow: { ...arrowLeft, ...square(20, 20), turn: 180 },
  ArrowBottomLeft: { ...diagonalArrow, turn: 180 },
  ArrowTopRight: diagonalArrow,
  ArrowSwitch: {
    ...square(48, 24),
    shapes: [{ d: 'M6 14.5h25V8l11 8-11 8v-6.5H6zM42 30.5H17V24L6 32l11 8v-6.5h25z' }],
  },
  CheckboxChecked: checkbox(['grey0', 'grey50'], true),
  CheckboxDisabled: checkbox(['grey50', 'grey40'], false),
  CheckboxDisabledChecked: checkbox(['grey50', 'grey40'], true),
  CheckboxUnChecked: checkbox(['grey30', 'grey50'], false),
  Done: { ...square(24, 32), shapes: [{ points: '7.5,12 10.5,15 16.5,9', stroke: 'stroke', width: 2 }] },
  DoneSlim: {
    box: [0, 0, 20, 16],
    size: { w: 20, h: 16, by: 'scale' },
    shapes: [{ d: 'M0 11l1-1 4 4L19 0l1 1L5 16z' }],
  },
  Download: {
    box: [0, 0, 17, 16],
    size: { w: 34, h: 32, by: 'scale' },
    shapes: [{ d: 'M8.5 0v11M4 7l4.5 4.5L13 7M1 15h15', stroke: 'stroke', width: 1 }],
  },
  Exit: { ...square(12, 12), shapes: [{ d: 'M1 1l10 10M11 1 1 11', stroke: 'stroke', width: 2 }] },
  ExternalLink: {
    ...square(48, 48),
    passes: 'style',
    shapes: [
      line(
        3,
        'M21 10.5H11a1.5 1.5 0 0 0-1.5 1.5v25a1.5 1.5 0 0 0 1.5 1.5h25a1.5 1.5 0 0 0 1.5-1.5V27M28 8.5h11.5V20M39.5 8.5 22 26',
      ),
    ],
  },
  Info: {
    ...square(32, 32),
    shapes: [{ circle: [16, 16, 14], stroke: 'stroke', width: 2 }, ...stemAndDot],
  },
  InfoWithoutStroke: { ...square(32, 32), shapes: stemAndDot },
  Logout: {
    ...square(20, 20, 'fixed'),
    shapes: [
      line(2, 'M9 2H3v16h6'),
      { rect: [9, 9, 8, 2] },
      { points: '13,5 18,10 13,15', stroke: 'stroke', width: 2 },
    ],
  },
  Minus: { ...square(40, 40), shapes: [disc, bar] },
  Plus: { ...square(40, 40), shapes: [disc, bar, { rect: [19, 14, 2, 12], fill: ink }] },
  RadioChecked: radio(['grey0', 'grey50'], true),
  RadioDisabled: radio(['grey50', 'grey40'], false),
  RadioDisabledChecked: radio(['grey50', 'grey40'], true),
  RadioUnchecked: radio(['grey30', 'grey50'], false),
  Reload: {
    ...square(20, 20, 'fixed'),
    shapes: [
      line(1.75, 'M12.25 8.5a4.75 4.75 0 1 1-4.75-4.75'),
      { d: 'M7.5 1.25v5l3.5-2.5z', fill: 'stroke', stroke: 'stroke', width: 1, join: 'round' },
    ],
  },
  SmallPlus: { ...square(20, 20, 'fixed'), shapes: [{ rect: [4, 9, 12, 2] }, { rect: [9, 4, 2, 12] }] },
  TabHome: tab([{ d: 'M5 28V13l11-9 11 9v15M12 28v-6a4 4 0 0 1 8 0v6', ...outlined }]),
  TabHomeActive: tab([{ d: 'M5 27V13l11-9 11 9v14h-7v-5a4 4 0 0 0-8 0v5z', ...solid }]),
  TabInvoice: tab([{ ...sheet, ...outlined }, ...sheetMarks(ink)]),
  TabInvoiceActive: tab([{ ...sheet, ...solid }, ...sheetMarks(marks)]),
  TabProfile: tab(
    [
      { ...head, ...outlined },
      { ...shoulders, ...outlined },
    ],
    'all',
  ),
  TabProfileActive: tab(
    [
      { ...head, ...solid },
      { ...shoulders, ...solid },
    ],
    'all',
  ),
  TabShop: shopTab([{ ...bag, ...outlined }, bagHandle, { d: creases, ...outlined }]),
  TabShopActive: shopTab([{ ...bag, ...solid }, bagHandle, { d: creases, ...outlined, stroke: marks }]),
  TabSupport: tab([
    { d: 'M6 6h20a1 1 0 0 1 1 1v15a1 1 0 0 1-1 1H13l-6 5v-5H6a1 1 0 0 1-1-1V7a1 1 0 0 1 1-1z', ...outlined },
    { circle: [10.5, 14.5, 2], fill: ink },
    { circle: [16, 14.5, 2], fill: ink },
    { circle: [21.5, 14.5, 2], fill: ink },
  ]),
  TabSupportActive: tab([
    {
      d: 'M6 5h20a2 2 0 0 1 2 2v15a2 2 0 0 1-2 2H13.4L7.6 28.8A1 1 0 0 1 6 28v-4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM8.5 14.5a2 2 0 0 0 4 0 2 2 0 0 0-4 0zM14 14.5a2 2 0 0 0 4 0 2 2 0 0 0-4 0zM19.5 14.5a2 2 0 0 0 4 0 2 2 0 0 0-4 0z',
      fill: ink,
      evenOdd: true,
    },
  ]),
  Tick: {
    box: [0, 0, 18, 14],
    size: { w: 18, h: 14, by: 'fixed' },
    color: ['green30', 'green50'],
    passes: 'style',
    shapes: [{ d: 'M0 8.1l1.9-1.9 4 4L16.1 0 18 1.9 5.9 14z' }],
  },
} satisfies Record<string, DrawingData>;
