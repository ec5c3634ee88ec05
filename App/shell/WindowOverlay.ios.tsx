import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** Draws above everything, modals included. Touches and screen readers still reach what lies beside its content. */
export const WindowOverlay = ({ children }: { children?: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </View>
  </FullWindowOverlay>
);
