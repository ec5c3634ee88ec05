import { Platform, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

export const isIos = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';
export const platformVersion = Platform.Version;

export { FontWeight } from '@/foundation/vocabulary';

export function convertHexToRGBA(color: string, opacity = 1): string {
  const short = color.replace('#', '');
  const digits = short.length === 3 ? short.replace(/./g, '$&$&') : short;
  const part = (start: number) => Number.parseInt(digits.slice(start, start + 2), 16);
  return `rgba(${part(0)},${part(2)},${part(4)},${opacity})`;
}

const hues = {
  grey0: '#000000',
  grey05: '#181819',
  grey10: '#262628',
  grey15: '#2E2E30',
  grey20: '#39393D',
  grey25: '#4B4C50',
  grey30: '#696A6F',
  grey40: '#888B90',
  grey50: '#B2B5B9',
  grey60: '#D3D5DA',
  grey70: '#EAECF0',
  grey80: '#F2F4F8',
  grey90: '#F7F8FA',
  grey100: '#FFFFFF',

  red10: '#801C0D',
  red20: '#A31F10',
  red30: '#D1311F',
  red40: '#E64D3D',
  red50: '#F07B6E',
  red60: '#F99F90',
  red70: '#FFCCBF',
  red80: '#FFE7E0',
  red90: '#FFF3F0',

  green10: '#33591F',
  green20: '#427329',
  green30: '#5A943B',
  green40: '#7EBB5D',
  green50: '#9FCD87',
  green60: '#C8E5B8',
  green70: '#D5EBCA',
  green80: '#E4F4DC',
  green90: '#F2FAED',

  yellow10: '#C28D00',
  yellow20: '#E5A600',
  yellow30: '#FFB900',
  yellow40: '#FFCD00',
  yellow50: '#FFDC4D',
  yellow60: '#FFE57A',
  yellow70: '#FFEB9A',
  yellow80: '#FFF2BD',
  yellow90: '#FFF9E0',

  blue10: '#1C548C',
  blue20: '#3078B6',
  blue30: '#41A1E1',
  blue40: '#64BAED',
  blue50: '#97DAFC',
  blue60: '#B7E7FE',
  blue70: '#CBEDFE',
  blue80: '#E0F4FE',
  blue90: '#E9F8FF',

  beige10: '#59544A',
  beige20: '#6C665A',
  beige30: '#8E887B',
  beige40: '#C3BAA9',
  beige50: '#D9CFBC',
  beige60: '#E2DACB',
  beige70: '#EAE5DA',
  beige80: '#F3EFE9',
  beige90: '#F7F5F1',

  focus100: '#726EFF',
  transparent: 'transparent',
} as const;

export const palette = {
  ...hues,
  mainDarkTextColor: hues.grey80,
  mainDarkDimmedTextColor: hues.grey50,
  mainDarkDisabledTextColor: hues.grey40,
  mainDarkBackground: hues.grey05,
  mainDarkTabNavigator: hues.grey15,
  mainBackground: hues.grey80,
  modalBackground: convertHexToRGBA(hues.grey0, 0.5),
  darkModalBackground: convertHexToRGBA(hues.grey20, 0.6),
} as const;
export type PaletteColor = keyof typeof palette;

/** The colour pairs in common use, by the role they play. */
const roles = {
  text: ['grey0', 'mainDarkTextColor'],
  dimmed: ['grey30', 'mainDarkDimmedTextColor'],
  error: ['red30', 'red50'],
  positive: ['green30', 'green50'],
  stroke: ['grey0', 'grey70'],
  surface: ['grey100', 'grey10'],
  background: ['grey100', 'mainDarkBackground'],
  fill: ['grey80', 'grey20'],
  border: ['grey60', 'grey30'],
  divider: ['grey70', 'grey15'],
  backdrop: ['modalBackground', 'darkModalBackground'],
  accent: ['yellow40', 'yellow50'],
} as const satisfies Record<string, readonly [PaletteColor, PaletteColor]>;
type ColorRole = keyof typeof roles;

function rolesFor(mode: 0 | 1): Record<ColorRole, string> {
  return Object.fromEntries(Object.entries(roles).map(([role, pair]) => [role, palette[pair[mode]]])) as Record<
    ColorRole,
    string
  >;
}
export const lightColors = rolesFor(0);
export const darkColors = rolesFor(1);

/** The faint glow around cards and boxes in light mode. */
export const softShadow = { boxShadow: `0 0 2px ${convertHexToRGBA(hues.grey70, 0.1)}` } as const;

/** The grid unit; larger distances are multiples of it. */
export const baseline = 8;
export const baseLineHeight = 24;

export const paddingAndMargin = {
  xxs: 2,
  xs: 4,
  sm: 8,
  md: 16,
  lg: 24,
  xl: 32,
  xxl: 40,
  xxxl: 48,
  xxxxl: 56,
} as const;
export type Spacing = keyof typeof paddingAndMargin;

export const baseStyles = {
  container: { paddingHorizontal: paddingAndMargin.lg, paddingVertical: paddingAndMargin.lg, flex: 1 },
  section: { paddingVertical: paddingAndMargin.lg, paddingHorizontal: paddingAndMargin.xl },
} as const;

type NamedStyles = Record<string, ViewStyle | TextStyle>;

type MarginKey =
  'margin' | 'marginHorizontal' | 'marginVertical' | 'marginTop' | 'marginBottom' | 'marginLeft' | 'marginRight';

/** Parts a flat style, so that the caller's margins can go on the outer element and the rest on the inner one. */
export function splitMarginStyle<T extends ViewStyle>(
  style: T,
): { marginStyle: Pick<ViewStyle, MarginKey>; otherStyle: Omit<T, MarginKey> } {
  const { margin, marginHorizontal, marginVertical, marginTop, marginBottom, marginLeft, marginRight, ...otherStyle } =
    style;
  return {
    marginStyle: { margin, marginHorizontal, marginVertical, marginTop, marginBottom, marginLeft, marginRight },
    otherStyle,
  };
}

// No screen uses the ones below.

export function hexToRgb(color: string): { r: number; g: number; b: number } {
  const digits = /^#?([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i.exec(color);
  if (!digits) throw new Error(`Tried to convert illegal hex color ${color}`);
  const [r = 0, g = 0, b = 0] = digits.slice(1).map((pair) => Number.parseInt(pair, 16));
  return { r, g, b };
}

export function createStyles<T extends NamedStyles>(styles?: T) {
  return StyleSheet.create({ ...baseStyles, ...styles } as typeof baseStyles & T);
}
