import type { ViewStyle } from 'react-native';
import { palette } from './tokens';

/** Screens, sheets and dialogs of a browser stand in a column in the middle of the window. */
export const columnWidth = 640;

/** Sizes that grow with the window stop where the largest phone ends. */
export const widestPhone = 430;

export const inColumn: ViewStyle | undefined = { width: '100%', maxWidth: columnWidth, marginHorizontal: 'auto' };

/** The light colour around the column, which most screens have as well. */
export const windowGround: string = palette.mainBackground;
