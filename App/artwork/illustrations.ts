/*
 * Composes illustrations on a 120 by 120 canvas from shape lists that run from back to front.
 * Small helpers place, turn and repeat common parts, `drawn` holds the finished pictures, and
 * `illustrations` adds paired intro scenes and lends existing drawings to further names.
 * `outlined` derives a black and white copy by walking the same shape trees. It tells shadows,
 * highlights and outlines apart by comparing their paint with the shared brush values, so a shape
 * that should be recognised has to use those constants.
 */
import { figure, highlight, ink, loose, onGround, pen, shine, yellow } from './brush';
import type { DrawingData, Shape } from './Drawing';
import { introScenes } from './introScenes';

/**
 * Box and size are both 120, so one unit is one point at the default size. The centre is (60, 60),
 * which `turned`, `fitted` and `smiley` have written into their numbers.
 */
const picture = (...shapes: readonly Shape[]): DrawingData => ({
  box: [0, 0, 120, 120],
  size: { w: 120, h: 120, by: 'size' },
  shapes,
});
/**
 * Moves the origin for shapes that are drawn around (0, 0). With `at(61, 66, ...smile)` the eyes
 * at x -9 and 9 land on (52, 66) and (70, 66).
 */
const at = (x: number, y: number, ...shapes: readonly Shape[]): Shape => ({
  shapes,
  transform: `translate(${x} ${y})`,
});
/**
 * Turns around the centre of the canvas. Positive degrees go clockwise because y points down, so
 * the happy phone at 10 leans right and the sad one at -10 leans left.
 */
const turned = (degrees: number, ...shapes: readonly Shape[]): Shape => ({
  shapes,
  transform: `rotate(${degrees} 60 60)`,
});
const dot = (x: number, y: number, radius: number): Shape => ({ circle: [x, y, radius], fill: '#000' });

/**
 * Drawn around the origin, so it has to go through `at` to land on a card. The mouth starts 7
 * units below the eyes and bends downwards.
 */
const smile: readonly Shape[] = [dot(-9, 0, 2.8), dot(9, 0, 2.8), { d: 'M-6 7q6 5 12 0', ...ink }];
/**
 * Two strokes on either side, mirrored around x = 60: the one from 22 to 14 answers the one from
 * 98 to 106.
 */
const sparks: Shape = { d: 'M22 27 14 20M13 45 4 43M98 27l8-7M107 45l9-2', ...loose };

/**
 * A card with its upper right corner cut off, covering x 34 to 88 and y 14 to 106, with the
 * content painted on top. `Esim` and `DataSim` repeat this path for the yellow copy behind the
 * card, so a change of outline has to be made there as well.
 */
const sim = (fill: Shape['fill'], ...content: readonly Shape[]): readonly Shape[] => [
  {
    d: 'M34 21A7 7 0 0 1 41 14L65.93 14A5 5 0 0 1 69.46 15.46L86.54 32.54A5 5 0 0 1 88 36.07L88 99A7 7 0 0 1 81 106L41 106A7 7 0 0 1 34 99Z',
    fill,
    ...ink,
  },
  ...content,
];
/**
 * The contact lines stop at x 55 and start again at 67, and the upright ones leave out y 69 to 83,
 * which keeps the middle of the chip empty.
 */
const simChip: readonly Shape[] = [
  { rect: [46, 60, 30, 32, 5], fill: yellow, ...ink },
  { d: 'M46 71H55M46 81H55M67 71h9M67 81h9M61 60v9M61 83v9', ...ink },
];
/**
 * Runs 9 units inside the card's left edge. It disappears in `outlined`, which drops shapes with
 * the stroke of `highlight`.
 */
const simHighlight: Shape = { d: 'M43 48V24', ...highlight };

/**
 * The yellow copy comes first and lies 5 to the right and 2 down, so that just a rim of it shows
 * behind the body. The body's middle is x = 57, and the short line near the top is centred on
 * that.
 */
const phone = (fill: Shape['fill'] = figure): readonly Shape[] => [
  { rect: [36, 8, 52, 104, 10], fill: yellow },
  { rect: [31, 6, 52, 104, 10], fill, ...ink },
  { d: 'M51 13h12', ...ink },
];
/**
 * The yellow part reaches 5 units past the paper on the right and at the bottom. Callers spread
 * the sheet first, or it would cover their text.
 */
const sheet: readonly Shape[] = [
  { d: 'M34 16H88a5 5 0 0 1 5 5V109H37a5 5 0 0 1-5-5Z', fill: yellow },
  { rect: [26, 10, 62, 94, 5], fill: figure, ...ink },
];

/**
 * The features come last so that they lie on the disc. With radius 50 the disc leaves 10 units on
 * all sides, room for its outline.
 */
const smiley = (...features: readonly Shape[]) =>
  picture({ circle: [60, 60, 50], fill: yellow, ...ink }, { d: 'M20 66C21 84 36 99 54 101', ...shine }, ...features);
/**
 * The eyes sit 17 units to either side of x = 60.
 */
const eyes: readonly Shape[] = [dot(43, 52, 5), dot(77, 52, 5)];
/**
 * The arcs run from 34 to 52 and from 68 to 86, which centres them over the eyes at 43 and 77.
 */
const archedBrows: Shape = { d: 'M34 40q9-8 18 0M68 40q9-8 18 0', ...ink };

/**
 * The dash is set after `ink` is spread, so nothing from the brush can replace it. The scale of
 * 1.5 belongs to the hexagon alone; the question mark on it is drawn at its final size.
 */
const person: readonly Shape[] = [
  {
    d: 'M60 8C74 8 82 18 82 32C82 44 76 54 70 57V64C92 68 106 80 108 104C108 108 106 111 101 111H19C14 111 12 108 12 104C14 80 28 68 50 64V57C44 54 38 44 38 32C38 18 46 8 60 8Z',
    fill: '#CCE6BE',
    ...ink,
    dash: '7 7',
  },
  at(
    32,
    84,
    {
      d: 'M-3 -18.37A6 6 0 0 1 3 -18.37L14.9 -11.49A5 5 0 0 1 17.4 -7.16L17.4 7.16A5 5 0 0 1 14.9 11.49L3 18.37A6 6 0 0 1 -3 18.37L-14.9 11.49A5 5 0 0 1 -17.4 7.16L-17.4 -7.16A5 5 0 0 1 -14.9 -11.49Z',
      fill: '#FFCD00',
      transform: 'scale(1.5)',
    },
    { d: 'M-9-7C-9-20 10-19 10-7 10 1 0 0 0 9', ...pen(5) },
    dot(0, 18, 3.2),
  ),
];

/**
 * The mouth is appended to the path of the eyes, so it must begin with its own `M`, or it would be
 * joined to the right eye. The eyes are centred on x = 57, the middle of `phone`. A negative
 * second number in the mouth's `q` bends it up into a frown, a positive one down into a smile.
 */
const face = (mouth: string): Shape => ({ d: `M42 52q5 5 10 0M62 52q5 5 10 0${mouth}`, ...pen(4) });

/**
 * Kept apart from `illustrations` so that its entries can be handed to `named` under further
 * names. A typical picture starts with a yellow copy that is shifted a little, then the body over
 * it, then highlights and marks.
 */
const drawn = {
  Success: picture(
    sparks,
    {
      d: 'M51 16.96A18 18 0 0 1 69 16.96L94.76 31.84A14 14 0 0 1 101.76 43.96L101.76 76.04A14 14 0 0 1 94.76 88.16L69 103.04A18 18 0 0 1 51 103.04L25.24 88.16A14 14 0 0 1 18.24 76.04L18.24 43.96A14 14 0 0 1 25.24 31.84Z',
      fill: yellow,
      transform: 'translate(5 4)',
    },
    {
      d: 'M51 16.96A18 18 0 0 1 69 16.96L94.76 31.84A14 14 0 0 1 101.76 43.96L101.76 76.04A14 14 0 0 1 94.76 88.16L69 103.04A18 18 0 0 1 51 103.04L25.24 88.16A14 14 0 0 1 18.24 76.04L18.24 43.96A14 14 0 0 1 25.24 31.84Z',
      fill: figure,
      ...ink,
    },
    { d: 'M27 68V78Q27 81 30 83L43 90.5', ...highlight },
    { d: 'M42 61 55 74 80 47', ...pen(8) },
  ),
  ImportantInformation: picture(
    ...sheet,
    { d: 'M38 28H76M38 41H76M38 54H62', ...ink },
    { d: 'M35 94V76', ...highlight },
    at(
      86,
      84,
      {
        d: 'M-3 -18.37A6 6 0 0 1 3 -18.37L14.9 -11.49A5 5 0 0 1 17.4 -7.16L17.4 7.16A5 5 0 0 1 14.9 11.49L3 18.37A6 6 0 0 1 -3 18.37L-14.9 11.49A5 5 0 0 1 -17.4 7.16L-17.4 -7.16A5 5 0 0 1 -14.9 -11.49Z',
        fill: yellow,
        ...pen(2.2),
        transform: 'scale(1.4)',
      },
      { d: 'M0-2V13', ...pen(6) },
      dot(0, -13, 3.8),
    ),
  ),
  Warning: picture(
    {
      d: 'M50.45 24.71A11 11 0 0 1 69.55 24.71L106.6 89.54A11 11 0 0 1 97.05 106L22.95 106A11 11 0 0 1 13.4 89.54Z',
      fill: yellow,
      ...ink,
    },
    { d: 'M24 92 40 64', ...shine },
    { d: 'M60 40V70', ...pen(9) },
    dot(60, 87, 5.5),
  ),
  NewSimCard: picture(
    turned(8, ...sim(figure, simHighlight, ...simChip)),
    { d: 'M18 22C19 31 21 33 30 34 21 35 19 37 18 46 17 37 15 35 6 34 15 33 17 31 18 22Z', fill: yellow, ...loose },
    {
      d: 'M104 70C105 77 106 78 113 79 106 80 105 81 104 88 103 81 102 80 95 79 102 78 103 77 104 70Z',
      fill: yellow,
      ...loose,
    },
  ),
  Network: picture(
    { circle: [64, 33, 17], fill: yellow },
    {
      d: 'M60 34 40 108M60 34 80 108M54.5 54h11M49.7 72H70.3L44.9 90H75.1L49.7 72M44.9 90 80 108M75.1 90 40 108',
      ...loose,
    },
    { d: 'M18 109H102', ...loose },
    {
      d: 'M42 12a27 27 0 0 0 0 34M78 12a27 27 0 0 1 0 34M29 3a45 45 0 0 0 0 52M91 3a45 45 0 0 1 0 52',
      ...pen(4, onGround),
    },
    { circle: [60, 29, 7], fill: figure, ...ink },
  ),
  Esim: picture(
    {
      d: 'M34 21A7 7 0 0 1 41 14L65.93 14A5 5 0 0 1 69.46 15.46L86.54 32.54A5 5 0 0 1 88 36.07L88 99A7 7 0 0 1 81 106L41 106A7 7 0 0 1 34 99Z',
      fill: yellow,
      transform: 'translate(6 5)',
    },
    ...sim(figure, simHighlight, { d: 'M48 72H75A14 14 0 1 0 70 82', ...pen(6) }),
  ),
  DownloadEsim: picture(
    ...phone(),
    { shapes: sim(yellow, { d: 'M48 72H75A14 14 0 1 0 70 82', ...pen(8) }), transform: 'translate(31 20) scale(.42)' },
    { d: 'M57 72V97M46 87 57 98 68 87', ...pen(4.5) },
    { d: 'M39 90V100', ...highlight },
  ),
  TvillingSim: picture(
    { shapes: sim(yellow, at(61, 66, ...smile)), transform: 'translate(33 -1) rotate(9 60 60) scale(.8)' },
    {
      shapes: sim(figure, simHighlight, at(61, 66, ...smile)),
      transform: 'translate(-7 22) rotate(-8 60 60) scale(.8)',
    },
  ),
  DataSim: picture(
    {
      d: 'M34 21A7 7 0 0 1 41 14L65.93 14A5 5 0 0 1 69.46 15.46L86.54 32.54A5 5 0 0 1 88 36.07L88 99A7 7 0 0 1 81 106L41 106A7 7 0 0 1 34 99Z',
      fill: yellow,
      transform: 'translate(6 5)',
    },
    ...sim(figure, simHighlight),
    { d: 'M52 94V60M43 69 52 60 61 69M71 60V94M62 85 71 94 80 85', ...pen(4.5) },
  ),
  Smartwatch: picture(
    { d: 'M42 34 46 6H74L78 34ZM42 86 46 114H74L78 86Z', fill: yellow, ...ink },
    { rect: [91, 50, 6, 14, 2], fill: figure, ...ink },
    { rect: [29, 29, 62, 62, 14], fill: figure, ...ink },
    { d: 'M60 44V61L71 68', ...pen(4.5) },
    { d: 'M38 76V64', ...highlight },
  ),
  MissingUser: picture(...person),
  Consent: picture(
    ...sheet,
    { d: 'M37 32 42 37 50 27M37 52 42 57 50 47', ...pen(4, '#5A943B') },
    { d: 'M58 33H77M58 53H77M37 88C42 76 47 78 45 84S52 88 56 82 60 88 66 86', ...ink },
    { d: 'M72 88 75 76 102 44 112 52 84 85Z', fill: yellow, ...ink },
    { d: 'M95 52 105 60', ...ink },
  ),
  Waiting: picture(
    { d: 'M34 16V32C34 46 54 50 54 60S34 74 34 88V104H86V88C86 74 66 70 66 60S86 46 86 32V16Z', fill: figure, ...ink },
    { d: 'M41 36H79C77 44 66 49 60 55 54 49 43 44 41 36ZM60 76 79 94V104H41V94Z', fill: yellow },
    { d: 'M60 55V76', ...pen(3, yellow) },
    { d: 'M26 13H94M26 107H94', ...pen(8, onGround) },
  ),
  Invoice: picture(
    { d: 'M33 15H93V110L83 103 73 110 63 103 53 110 43 103 33 110Z', fill: yellow },
    { d: 'M27 10H87V106L77 99 67 106 57 99 47 106 37 99 27 106Z', fill: figure, ...ink },
    { d: 'M38 26H62M38 39H76M38 52H76M38 65H52', ...ink },
    { d: 'M60 69V85M68 74 60 80M63.5 77.5 69 85M75 74V85M75 79q1-5 6-5', ...pen(3.4) },
    { d: 'M35 90V76', ...highlight },
  ),
  SadPhone: picture(turned(-10, ...phone(), face('M47 75q10-10 20 0'))),
  HappyPhone: picture(turned(10, ...phone(), face('M46 67q11 10 22 0'))),
  Perfection: picture(
    {
      d: 'M69.3 20.4L72.2 33L71.7 54.7L63.3 17.4C63.1 16.3 62.6 15.3 62 14.5C65.4 14.5 68.5 16.9 69.3 20.4ZM93.5 18.9L93.8 34.2L88.3 54L87.5 15.9C87.5 14.2 86.9 12.7 86 11.5C90.1 11.5 93.4 14.8 93.5 18.9ZM109.6 25.7C113 26.6 115.1 30 114.3 33.5L104.3 76.7C103.7 79.3 101.7 81.5 99.1 82.2C98.5 82.4 97.9 82.5 97.4 82.5C97.9 80.2 98.3 77.7 98.6 75C98.7 74 98.7 73.1 98.7 72.2L108.3 30.5C108.7 28.7 108.4 26.9 107.5 25.5C108.2 25.5 108.9 25.5 109.6 25.7Z',
      fill: yellow,
    },
    {
      d: 'M48.6 20.4C47.9 16.3 50.5 12.5 54.5 11.7C58.5 10.8 62.4 13.4 63.3 17.4L71.7 54.7L72.5 15.9C72.6 11.8 75.9 8.5 80 8.5C84.1 8.5 87.4 11.8 87.5 15.9L88.3 54L95.7 27.2C96.7 23.8 100.2 21.8 103.6 22.7C107 23.6 109.1 27 108.3 30.5L98.7 72.2C98.7 73.1 98.7 74 98.6 75C97 90 91 98 90 106C89.5 110 90 114 90 117L58 117C58 112 57 106 54 101C50.4 95.2 47.8 88.9 46.7 82.1C34.8 87.8 21.2 84.6 15.9 74.7C10.5 64.5 16 50.9 28.1 44.5C36.6 39.9 46.1 40.1 53 44ZM41.5 70.5C47.3 67.4 50.3 61.5 48.1 57.4C45.9 53.2 39.4 52.4 33.5 55.5C27.7 58.6 24.7 64.5 26.9 68.6C29.1 72.8 35.6 73.6 41.5 70.5Z',
      fill: figure,
      evenOdd: true,
    },
    { d: 'M66 100C65 92 58 86 56 78', ...highlight },
    {
      d: 'M58 116.9C58 111.9 57 106 54 101C50.4 95.2 47.8 88.9 46.7 82.1C34.8 87.8 21.2 84.6 15.9 74.7C10.5 64.5 16 50.9 28.1 44.5C36.6 39.9 46.1 40.1 53 44L48.6 20.4C47.9 16.3 50.5 12.5 54.5 11.7C58.5 10.8 62.4 13.4 63.3 17.4L71.7 54.7L72.5 15.9C72.6 11.8 75.9 8.5 80 8.5C84.1 8.5 87.4 11.8 87.5 15.9L88.3 54L95.7 27.2C96.7 23.8 100.2 21.8 103.6 22.7C107 23.6 109.1 27 108.3 30.5L98.7 72.2C98.7 73.1 98.7 74 98.6 75C97 90 91 98 90 106C89.5 110 90 113.9 90 116.9M41.5 70.5C47.3 67.4 50.3 61.5 48.1 57.4C45.9 53.2 39.4 52.4 33.5 55.5C27.7 58.6 24.7 64.5 26.9 68.6C29.1 72.8 35.6 73.6 41.5 70.5Z',
      ...ink,
    },
    { d: 'M15 66 27 69', ...ink },
  ),
  SmileyHappy: smiley(...eyes, archedBrows, { d: 'M38 70q22 20 44 0', ...pen(4) }),
  SmileyEcstacic: smiley(
    { d: 'M34 54q9-11 18 0M68 54q9-11 18 0', ...pen(4) },
    { d: 'M37 66Q60 69 83 66C83 82 73 92 60 92S37 82 37 66Z', fill: figure, ...ink },
  ),
  SmileyNeutral: smiley(...eyes, { d: 'M42 76H78', ...pen(4) }),
  SmileyDiscontent: smiley(...eyes, { d: 'M41 82q19-15 38 0', ...pen(4) }),
  SmileyAngry: smiley(...eyes, { d: 'M32 37 53 44M88 37 67 44M41 82q19-15 38 0', ...pen(4) }),
};

/**
 * Takes just the width and height of the box, so the scene's box has to start at (0, 0).
 */
const fitted = ({ box: [, , w, h], shapes }: DrawingData, opacity: Shape['opacity']): Shape => {
  // The longer side decides, so neither side leaves the canvas. A box of 240 by 180 gets the scale
  // 0.5.
  const scale = 120 / Math.max(w, h);
  // SVG applies the scale first and the shift afterwards, so the offsets are in canvas units. For
  // 240 by 180 they are 60 - 60 = 0 and 60 - 45 = 15, which centres the scene.
  const transform = `translate(${60 - (w * scale) / 2} ${60 - (h * scale) / 2}) scale(${scale})`;
  return { shapes, transform, opacity };
};
/**
 * Lays the light and the dark drawing of an intro scene over each other. Only that of the current scheme is visible.
 */
const scene = (light: DrawingData, dark: DrawingData) => picture(fitted(light, [1, 0]), fitted(dark, [0, 1]));

// Names without a drawing of their own show the nearest one, or the brand's gem.
const something = picture(
  sparks,
  {
    d: 'M51 16.96A18 18 0 0 1 69 16.96L94.76 31.84A14 14 0 0 1 101.76 43.96L101.76 76.04A14 14 0 0 1 94.76 88.16L69 103.04A18 18 0 0 1 51 103.04L25.24 88.16A14 14 0 0 1 18.24 76.04L18.24 43.96A14 14 0 0 1 25.24 31.84Z',
    fill: yellow,
    transform: 'translate(5 4)',
  },
  {
    d: 'M51 16.96A18 18 0 0 1 69 16.96L94.76 31.84A14 14 0 0 1 101.76 43.96L101.76 76.04A14 14 0 0 1 94.76 88.16L69 103.04A18 18 0 0 1 51 103.04L25.24 88.16A14 14 0 0 1 18.24 76.04L18.24 43.96A14 14 0 0 1 25.24 31.84Z',
    fill: figure,
    ...ink,
  },
  { d: 'M60 14.6V37M60 105.4V83M20.1 37 40 48.5M99.9 37 80 48.5M20.1 83 40 71.5M99.9 83 80 71.5', ...ink },
  { d: 'M60 37 80 48.5V71.5L60 83 40 71.5V48.5Z', fill: yellow, ...ink },
);
/**
 * All the names share one drawing object; nothing is copied. The type parameter keeps the literal
 * names, which `Object.fromEntries` would widen to plain strings, so a misspelt key of
 * `illustrations` is still a type error. `named(drawn.Waiting, ['Clock', 'Pomodoro'])` gives two
 * keys with the same picture.
 */
const named = <Name extends string>(drawing: DrawingData, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, drawing])) as Record<Name, DrawingData>;

/** The illustrations of the design system by name. */
export const illustrations = {
  ...drawn,
  BeOmData: scene(introScenes.BeOmData, introScenes.CrossFingersDark),
  SaveMoney: scene(introScenes.Gris, introScenes.GrisDark),
  ...named(drawn.MissingUser, ['MissingAdmin']),
  ...named(drawn.Success, ['MobileSuccess']),
  ...named(drawn.Esim, ['SecureEsim', 'HappyEsim']),
  ...named(drawn.NewSimCard, ['SimCard', 'MultipleSimCards', 'Activation']),
  ...named(drawn.HappyPhone, ['NewPhone', 'MobileAndAccessories', 'AddSubscription', 'ChangeSubscription']),
  ...named(drawn.Warning, ['Alerts', 'Error', '404']),
  ...named(drawn.ImportantInformation, ['Newsletter']),
  ...named(drawn.Network, ['Coverage', '5g', 'Router', 'MobiltBredbnd']),
  ...named(drawn.Consent, ['Register']),
  ...named(drawn.Waiting, ['Clock', 'Pomodoro']),
  ...named(something, [
    'Accessories',
    'AddAdmin',
    'Business',
    'Campaign1',
    'Campaign2',
    'Cheap',
    'Christmas',
    'ChristmasGift',
    'Coffee',
    'Compass',
    'Contact',
    'CostControl',
    'Dorsel',
    'Drevo',
    'Eu',
    'ExitQuit',
    'Family',
    'Football',
    'FullFlexibility',
    'Hello',
    'Hesko',
    'Home',
    'Idea',
    'IdTheft',
    'Insurance',
    'Lusko',
    'Music',
    'NetflixOnDesktop',
    'NetflixOnMobile',
    'Ovrin',
    'Pamru',
    'PieChart',
    'Podcast',
    'RaisedHands',
    'RolloverData',
    'Ruvel',
    'RuvelHandlekurv',
    'RuvelIPosten',
    'RuvelTilstandsvurdering',
    'Sauni',
    'Settings',
    'Shipment',
    'Shop',
    'Sustainability',
    'TavikPlus',
    'Taviktrygg',
    'TouchInteraction',
    'Tulva',
    'UnderConstruction',
    'Vessa',
  ]),
};

/** The same picture in black and white, with lines that hold at a small size. */
export function outlined(drawing: DrawingData): DrawingData {
  // Box and size carry over unchanged, and the shapes go into a new list because the drawing may
  // be shared by several names. `flatMap` lets a shape vanish by returning an empty list.
  return { ...drawing, shapes: drawing.shapes.flatMap(uncoloured) };
}

/**
 * Paint that is kept as it is. `undefined` has to be here, or shapes without a stroke would be
 * given a black one. `includes` compares arrays by reference, so a colour made of a pair matches
 * if it is the very constant from the brush, not an equal copy.
 */
const inks: readonly unknown[] = ['#000', figure, onGround, 'none', undefined];
/**
 * Strokes that merely suggest light. Shapes drawn with them are left out.
 */
const lights: readonly unknown[] = [highlight.stroke, shine.stroke];

/**
 * Returns a list of one shape or none, ready for `flatMap`.
 */
function uncoloured(shape: Shape): Shape[] {
  // Groups come first, since their paint sits on the shapes inside. The group keeps its other
  // settings, such as transform and opacity, and stays even if its content is gone.
  if ('shapes' in shape) return [{ ...shape, shapes: shape.shapes.flatMap(uncoloured) }];
  // Yellow without a stroke is a backing or a plain patch of colour, like the copy behind `phone`.
  // Yellow with a stroke, like the body of a chip, carries the drawing and stays.
  const isShadow = shape.fill === yellow && !shape.stroke;
  // This must come before the recolouring, which would otherwise turn backings into solid figures
  // and highlights into black lines.
  if (isShadow || lights.includes(shape.stroke)) return [];
  // Later spreads win over the copied shape, and a condition that fails spreads nothing. The green
  // ticks of `Consent` turn black, and a width of 5 becomes 7. A width that is missing or zero
  // stays as it is.
  return [
    {
      ...shape,
      ...(!inks.includes(shape.fill) && { fill: figure }),
      ...(!inks.includes(shape.stroke) && { stroke: '#000' }),
      ...(shape.width && { width: Number(shape.width) * 1.4 }),
    },
  ];
}
