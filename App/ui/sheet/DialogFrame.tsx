import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '../base/appearance';
import { inColumn } from '../base/column';
import { PressBeside } from '../controls/PressBeside';
import { ModalLayer } from './ModalLayer';

export type DialogFrameProps = {
  isVisible: boolean;
  testID?: string;
  /** The phone's back key and a screen reader's way out. */
  onRequestClose: () => void;
  /** Without it, a tap beside the card does nothing. */
  onPressOutside?: () => void;
  /** Called once the dialog has gone from the screen. */
  onHide?: () => void;
};

type Look = {
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Longer than any phone takes to slide a dialog out. */
const longestSlide = 500;

/**
 * Calls `onHide` once the dialog has gone. Not every phone tells that: then it is called after the longest time that it
 * may take.
 */
function useHideNotice(isVisible: boolean, onHide?: () => void): () => void {
  const wasShown = useRef(false);
  const tell = () => {
    if (isVisible || !wasShown.current) return;
    wasShown.current = false;
    onHide?.();
  };
  const tellLate = useEffectEvent(tell);
  useEffect(() => {
    if (isVisible) wasShown.current = true;
    const timer = isVisible ? undefined : setTimeout(() => tellLate(), longestSlide);
    return () => clearTimeout(timer);
  }, [isVisible]);
  return tell;
}

/** The dimmed window with the card of a dialog in it. */
export function DialogFrame({
  isVisible,
  testID,
  onRequestClose,
  onPressOutside,
  onHide,
  style,
  cardStyle,
  children,
}: DialogFrameProps & Look) {
  const { backdrop, background } = useColors();
  const onDismiss = useHideNotice(isVisible, onHide);
  return (
    <ModalLayer visible={isVisible} animationType="slide" onRequestClose={onRequestClose} onDismiss={onDismiss}>
      <View testID={testID} style={[styles.window, { backgroundColor: backdrop }, style]}>
        {onPressOutside && <PressBeside onPress={onPressOutside} />}
        <View
          accessibilityViewIsModal
          onAccessibilityEscape={onRequestClose}
          style={[styles.card, inColumn, { backgroundColor: background }, cardStyle]}
        >
          {children}
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center' },
  card: { width: '100%', borderRadius: 4 },
});
