import { normalize } from './screen';
import { brandFont, defaultFont, styleWithFace } from './text';
import { convertHexToRGBA, hexToRgb, splitMarginStyle } from './tokens';

describe('colour functions', () => {
  it.each(['#D1311F', 'd1311f'])('reads %s', (color) => expect(hexToRgb(color)).toEqual({ r: 209, g: 49, b: 31 }));

  it.each(['#FFF', '#GGGGGG', '#D1311F00', ''])('refuses "%s" and names it', (color) =>
    expect(() => hexToRgb(color)).toThrow(`Tried to convert illegal hex color ${color}`),
  );

  it.each([
    ['#FFF', 0.5, 'rgba(255,255,255,0.5)'],
    ['#000000', undefined, 'rgba(0,0,0,1)'],
    ['39393D', 0.6, 'rgba(57,57,61,0.6)'],
  ])('gives %s at %s as %s', (color, opacity, result) => expect(convertHexToRGBA(color, opacity)).toBe(result));
});

it('parts the margins of a style from the rest', () => {
  const { marginStyle, otherStyle } = splitMarginStyle({ marginTop: 8, padding: 4, opacity: 1 });
  expect(marginStyle).toEqual({ marginTop: 8 });
  expect(otherStyle).toEqual({ padding: 4, opacity: 1 });
});

it.each([
  { size: 100, basis: 'width', width: 375, ratio: 2, ios: 100, others: 98 },
  { size: 100, basis: 'width', width: 414, ratio: 3, ios: 110, others: 108 },
  { size: 100, basis: 'width', width: 360, ratio: 3, ios: 96, others: 94 },
  { size: 100, basis: 'height', width: 414, ratio: 2, ios: 100, others: 98 },
] as const)('scales a size to the window: $basis of $width × 667', ({ size, basis, width, ratio, ios, others }) => {
  const window = { width, height: 667 };
  expect(normalize(size, basis, window, ratio, true)).toBe(ios);
  expect(normalize(size, basis, window, ratio, false)).toBe(others);
});

describe('the face of a text', () => {
  it.each([
    [defaultFont, {}, 'OpenSans-Regular'],
    [defaultFont, { fontWeight: '500' }, 'OpenSans-Regular'],
    [defaultFont, { fontWeight: '200' }, 'OpenSans-Light'],
    [defaultFont, { fontWeight: '600' }, 'OpenSans-SemiBold'],
    [defaultFont, { fontWeight: 'bold' }, 'OpenSans-Bold'],
    [defaultFont, { fontStyle: 'italic' }, 'OpenSans-Italic'],
    [defaultFont, { fontWeight: '600', fontStyle: 'italic' }, 'OpenSans-SemiBoldItalic'],
    [brandFont, { fontWeight: '300' }, 'Morvel-Regular'],
    [brandFont, { fontWeight: '600' }, 'Morvel-Bold'],
    [brandFont, { fontWeight: '900', fontStyle: 'italic' }, 'Morvel-ExtraBold'],
    [defaultFont, { fontWeight: '700', fontFamily: 'Own' }, 'Own'],
  ] as const)('%#: %o', (font, style, fontFamily) =>
    // Weight and slant are gone: the platform would apply them to the face once more.
    expect(styleWithFace(font, [{ fontSize: 12 }, style])).toEqual({ fontSize: 12, fontFamily }),
  );
});
