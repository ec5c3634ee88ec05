import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** Lies over the phone's own screens and modals and lets touches beside its content through, and screen readers too. */
export const WindowOverlay = ({ children }: { children?: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </View>
  </FullWindowOverlay>
);
