import type { DrawingData, Shape } from './Drawing';

const line = { stroke: '#000', width: 4, cap: 'round' } as const;
const solid = { stroke: '#000', width: 4, join: 'round' } as const;
const white = { ...solid, fill: '#FFF', opacity: [1, 0.87] } as const;

// The heads, back to front: head, side patches, face, strands of hair.

const hexagonOutline =
  'M65 18.51a26 26 0 0 1 26 0L126 38.72A20 20 0 0 1 136 56.05V103.41A14 14 0 0 1 129 115.54L91 137.49a26 26 0 0 1-26 0L27 115.54A14 14 0 0 1 20 103.41V56.05A20 20 0 0 1 30 38.72Z';
const squaredOutline =
  'M65 18.51a26 26 0 0 1 26 0L126 38.72A20 20 0 0 1 136 56.05V123A18 18 0 0 1 118 141H77.98A26 26 0 0 1 64.96 137.51L26.99 115.54A14 14 0 0 1 20 103.42V56.05A20 20 0 0 1 30 38.72Z';
const faceArea: Shape = {
  d: 'M53.2 40.3a15 15 0 0 1 15 0L115.5 67.65A13 13 0 0 1 122 78.9V112.1A13 13 0 0 1 115.5 123.35L91 137.5a26 26 0 0 1-26 0L40.5 123.35A13 13 0 0 1 34 112.1V58.9A13 13 0 0 1 40.5 47.65Z',
  ...white,
};
const leftPatch: Shape = { d: 'M34 87H27A7 7 0 0 0 20 94V103.4A14 14 0 0 0 27 115.5L34 119.6Z', ...white };
const rightPatch: Shape = { d: 'M122 87H129A7 7 0 0 1 136 94V103.4A14 14 0 0 1 129 115.5L122 119.6Z', ...white };
const squaredPatch: Shape = { d: 'M122 87H129A7 7 0 0 1 136 94V106A7 7 0 0 1 129 113H122Z', ...white };

const hexagonHead: readonly Shape[] = [
  { d: hexagonOutline, fill: 'accent', ...solid },
  leftPatch,
  rightPatch,
  faceArea,
  { d: 'M94 34.7 136 59M110 54.4 136 69.4M127 74.6 136 79.8', ...line },
];
const squaredHead: readonly Shape[] = [
  { d: squaredOutline, fill: 'accent', ...solid },
  squaredPatch,
  faceArea,
  { d: 'M94 34.7 136 59M112 55.5 136 69.4', ...line },
];

// The features, at their places in the view box.

const nose: Shape = { d: 'M73 95q5 4 10 0', ...line };

const leftOpen: Shape = { circle: [57, 84, 5], fill: '#000' };
const rightOpen: Shape = { circle: [99, 84, 5], fill: '#000' };
const closed = 'm-10 0q10-11 20 0';
const leftClosed: Shape = { d: `M57 87${closed}`, ...line };
const rightClosed: Shape = { d: `M99 87${closed}`, ...line };

const leftArched: Shape = { d: 'M47 72q10-9 20 0', ...line };
const rightArched: Shape = { d: 'M89 72q10-9 20 0', ...line };
const leftStraight: Shape = { d: 'M48 73 65 67', ...line };
const rightStraight: Shape = { d: 'M91 67 108 73', ...line };

const wink = [leftOpen, leftArched, rightClosed, rightStraight];
const bothOpen = [leftOpen, rightOpen];
const bothClosed = [leftClosed, rightClosed];
const bothArched = [leftArched, rightArched];
const bothStraight = [leftStraight, rightStraight];

const heart = (x: number, y: number): Shape => ({
  d: 'M0 12C-4 8-13 2-13-5-13-9.5-10-12-6.5-12-3.5-12-1-10 0-7.5 1-10 3.5-12 6.5-12 10-12 13-9.5 13-5 13 2 4 8 0 12Z',
  fill: ['red40', 'red50'],
  transform: `translate(${x} ${y})`,
});
const heartEyes = [heart(57, 82), heart(99, 82)];
const drop = (x: number, y: number): Shape => ({
  d: 'M0-11C3-5 7-1 7 4A7 7 0 0 1-7 4C-7-1-3-5 0-11Z',
  fill: ['blue20', 'blue30'],
  transform: `translate(${x} ${y})`,
});

const wideSmile: Shape = { d: 'M58 108q20 15 40 0', ...line };
const smallSmile: Shape = { d: 'M67 109q11 7 22 0', ...line };
const openGrin = (opacity: Shape['opacity']): Shape => ({
  d: 'M60 105Q78 107 96 105 100 105 99.5 109C98 121 89 128 78 128S58 121 56.5 109Q56 105 60 105Z',
  fill: '#FFF',
  opacity,
  ...solid,
  width: 3.56,
});
const openMouth: Shape = { d: 'M62 108Q78 103 94 108C94 119 87 127 78 127S62 119 62 108Z', ...solid };
const saggingMouth: Shape = { d: 'M58 108Q78 113 98 108C97 118 89 123 78 123S59 118 58 108Z', ...solid };
const zigzag: Shape = { d: 'M57 116l7-8 7 8 7-8 7 8 7-8 7 8', ...line, join: 'round' };
const lipsLeft: Shape = { d: 'M81 103C70 102 70 111 78 111 70 111 70 121 81 120', ...line, join: 'round' };
const lipsRight: Shape = { d: 'M75 103C86 102 86 111 78 111 86 111 86 121 75 120', ...line, join: 'round' };

const face = (...shapes: readonly Shape[]): DrawingData => ({
  box: [0, 0, 156, 156],
  size: { w: 56, h: 56, by: 'size' },
  passes: 'style',
  shapes: [...shapes, nose],
});
const lowered = (...shapes: readonly Shape[]): Shape => ({ shapes, transform: 'translate(0 1)' });

/** The mascot's faces by mood. */
export const faces: Partial<Record<string, DrawingData>> = {
  blink: face(...hexagonHead, ...wink, wideSmile),
  grinning: face(...squaredHead, ...bothClosed, ...bothStraight, openGrin([1, 0.87])),
  hearteyes: face(...squaredHead, ...heartEyes, smallSmile),
  hearteyes2: face(lowered(...hexagonHead, ...heartEyes, openMouth)),
  kissing: face(...squaredHead, ...bothOpen, ...bothArched, lipsLeft, heart(46, 118)),
  kissing2: { ...face(lowered(...hexagonHead, ...wink, lipsRight, heart(110, 118))), box: [0, 0, 156, 157] },
  laughing: face(...squaredHead, ...bothClosed, ...bothStraight, openGrin(1), drop(43, 117), drop(113, 117)),
  nervous: face(
    ...hexagonHead,
    ...bothClosed,
    { shapes: bothStraight, transform: 'translate(0 3)' },
    saggingMouth,
    drop(50, 58),
  ),
  pensive: face(...hexagonHead, ...bothOpen, ...bothStraight, wideSmile),
  smiling: face(...squaredHead, ...bothOpen, ...bothArched, smallSmile),
  worried: face(...hexagonHead, ...bothOpen, ...bothStraight, zigzag),
};
