import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { Keyboard, Modal, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { FullWindowOverlay } from 'react-native-screens';
import { useTimedValue } from './animation';
import type { ModalLayerProps } from './modalLayerProps';
import { usePresentationContext } from './presentation';

/**
 * Lies over the whole app while its screen is the one in use. An iPhone opens no second modal beside another one, and of
 * two that close at once it keeps the lower one, unseen and over everything. So what may lie over a modal is none itself.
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
  // It would lie over the window.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal>
      <Animated.View onStartShouldSetResponder={() => true} style={[StyleSheet.absoluteFill, fading]}>
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}
