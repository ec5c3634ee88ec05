import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { strayPressHandlers } from './strayPress';

export const GestureRoot = ({ children }: { children?: ReactNode }) => (
  <GestureHandlerRootView {...strayPressHandlers} style={{ flex: 1 }}>
    {children}
  </GestureHandlerRootView>
);
