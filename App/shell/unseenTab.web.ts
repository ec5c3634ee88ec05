import type { ViewStyle } from 'react-native';

/** Hidden like this, the other tabs are out of reach of the Tab key, too. */
export const unseenTab: ViewStyle | undefined = { display: 'none' };
