import type { ViewStyle } from 'react-native';

/** Out of reach of the Tab key, too. */
export const unseenTab: ViewStyle | undefined = { display: 'none' };
