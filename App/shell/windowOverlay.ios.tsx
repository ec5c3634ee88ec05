import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** Lies over the phone's own screens and modals and lets touches beside its content through. */
export const WindowOverlay = ({ children }: { children?: ReactNode }) => (
  <FullWindowOverlay>
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </View>
  </FullWindowOverlay>
);
