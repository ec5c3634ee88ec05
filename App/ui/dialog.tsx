import { type ReactNode, useId } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useColors } from './base/appearance';
import { Body, Title } from './base/text';
import { FontWeight, paddingAndMargin } from './base/tokens';
import { Icon, type IconType } from './icons/Icon';
import { SectionBorder } from './sections';

type DialogProps = {
  isVisible: boolean;
  header?: ReactNode;
  title: string;
  message?: string;
  children?: ReactNode;
  /** The buttons, under a line. */
  footer: ReactNode;
  testID?: string;
  /** The phone's back key and a screen reader's way out. */
  onRequestClose: () => void;
  /** Without it, a tap beside the card does nothing. */
  onPressOutside?: () => void;
  /** Only some phones tell that the dialog has gone from the screen. */
  onDismiss?: () => void;
};

/** A card in the middle of the dimmed window, with what the user is asked or told. */
export function Dialog({
  isVisible,
  header,
  title,
  message,
  children,
  footer,
  testID,
  onRequestClose,
  onPressOutside,
  onDismiss,
}: DialogProps) {
  const { backdrop, background } = useColors();
  const titleId = useId();
  return (
    <Modal
      visible={isVisible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="slide"
      onRequestClose={onRequestClose}
      onDismiss={onDismiss}
      aria-labelledby={titleId}
    >
      <View testID={testID} style={[styles.window, { backgroundColor: backdrop }]}>
        {onPressOutside && (
          // Not a button: neither the keyboard nor a screen reader is to stop here.
          <View
            onStartShouldSetResponder={() => true}
            onResponderRelease={onPressOutside}
            style={StyleSheet.absoluteFill}
          />
        )}
        <View
          accessibilityViewIsModal
          onAccessibilityEscape={onRequestClose}
          style={[styles.card, { backgroundColor: background }]}
        >
          <View style={styles.content}>
            {header}
            <Title id={titleId} style={styles.title}>
              {title}
            </Title>
            {message ? <Body style={styles.message}>{message}</Body> : null}
            {children}
          </View>
          <SectionBorder />
          {footer}
        </View>
      </View>
    </Modal>
  );
}

export const DialogIcon = ({ type, color, ground }: { type: IconType; color?: string; ground: string }) => (
  <View style={[styles.icon, { backgroundColor: ground }]}>
    <Icon type={type} color={color} />
  </View>
);

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: lg },
  card: { width: '100%', maxWidth: 480, borderRadius: 4 },
  content: { gap: md, padding: lg },
  icon: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: 22, fontWeight: FontWeight.Bold, textAlign: 'center' },
  message: { textAlign: 'center' },
});
