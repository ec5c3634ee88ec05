import type { ViewStyle } from 'react-native';
import { palette } from './tokens';

/** On phones everything may be as wide as the window. */
export const columnWidth = Number.POSITIVE_INFINITY;
export const widestPhone = Number.POSITIVE_INFINITY;
export const inColumn: ViewStyle | undefined = undefined;

/** The light colour of the window before there is a screen in it. */
export const windowGround: string = palette.grey100;
