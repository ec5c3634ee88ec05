import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { keyScroll } from '../screen/keyScroll';

type SheetScrollViewProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** As high as its content; scrolls when that is higher than the sheet can be. */
export const SheetScrollView = ({ style, children }: SheetScrollViewProps) => (
  <ScrollView
    {...keyScroll}
    alwaysBounceVertical={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={style}
  >
    {children}
  </ScrollView>
);
