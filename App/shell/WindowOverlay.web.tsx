import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** Lies over sheets and dialogs too, which a browser draws outside of the app's own views. */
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
