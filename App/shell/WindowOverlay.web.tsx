import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** Draws above sheets and dialogs, too, which stand outside of the app's own views in a browser. */
export function WindowOverlay({ children }: { children?: ReactNode }) {
  const layer = useRef<View>(null);
  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    element.popover = 'manual';
    element.showPopover?.();
  }, []);
  return (
    <View ref={layer} pointerEvents="box-none" style={styles.layer}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'fixed' as ViewStyle['position'], top: 0, left: 0, width: '100%', height: '100%' },
});
