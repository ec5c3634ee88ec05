import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { Keyboard, Modal, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { FullWindowOverlay } from 'react-native-screens';
import { useTimedValue } from './animation';
import type { ModalLayerProps } from './modalLayerProps';
import { usePresentationContext } from './presentation';

/**
 * Lies over the whole app while its screen is the one in use. An iPhone opens no second modal while there is one, and
 * when two close at once, one stays, unseen, and takes all touches. So above a modal this draws a layer over the window
 * instead.
 */
export function ModalLayer({ visible = true, ...props }: ModalLayerProps) {
  const isShown = useIsFocused() && visible;
  const { isModal } = usePresentationContext();
  if (!isModal) return <Modal transparent {...props} visible={isShown} />;
  return isShown && <WindowLayer>{props.children}</WindowLayer>;
}

/** Takes all touches, and hides from screen readers what lies beneath. */
function WindowLayer({ children }: { children?: ReactNode }) {
  const opacity = useTimedValue(1, 0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // The keyboard would cover the layer.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal>
      <Animated.View onStartShouldSetResponder={() => true} style={[StyleSheet.absoluteFill, fading]}>
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}
