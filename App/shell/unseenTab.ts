import type { ViewStyle } from 'react-native';

/** Phones take the tabs that are not in use off the screen by themselves. */
export const unseenTab: ViewStyle | undefined = undefined;
