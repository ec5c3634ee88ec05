import { type ReactNode, useId } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useColors } from '../../../ui/base/appearance';
import { Body, Title } from '../../../ui/base/text';
import { FontWeight, paddingAndMargin } from '../../../ui/base/tokens';
import { Button, ButtonType } from '../../../ui/press';
import { SectionBorder } from '../../../ui/sections';

export type ConfirmDialogProps = {
  isVisible: boolean;
  title: string;
  renderHeader?: () => ReactNode;
  message: string;
  declineText: string;
  confirmText: string;
  onDeclineTap: () => unknown;
  onConfirmTap: () => unknown;
  /** Neither button can be pressed, nor the phone's back key. */
  disabled?: boolean;
  loading?: boolean;
};

/** A dialog over the whole window that is answered with yes or no. */
export function ConfirmDialog({
  isVisible,
  title,
  renderHeader,
  message,
  declineText,
  confirmText,
  onDeclineTap,
  onConfirmTap,
  disabled = false,
  loading = false,
}: ConfirmDialogProps) {
  const { backdrop, background } = useColors();
  const nameId = useId();
  const decline = () => {
    if (!disabled) onDeclineTap();
  };
  return (
    <Modal
      visible={isVisible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="slide"
      onRequestClose={decline}
      aria-labelledby={nameId}
    >
      <View style={[styles.backdrop, { backgroundColor: backdrop }]}>
        <View
          accessibilityViewIsModal
          onAccessibilityEscape={decline}
          style={[styles.card, { backgroundColor: background }]}
        >
          <View style={styles.content}>
            {renderHeader?.()}
            <Title id={nameId} style={styles.title}>
              {title}
            </Title>
            <Body style={styles.message}>{message}</Body>
          </View>
          <SectionBorder />
          <View style={styles.footer}>
            <Button type={ButtonType.Outline} label={declineText} disabled={disabled} onPress={decline} />
            <Button
              type={ButtonType.Primary}
              label={confirmText}
              disabled={disabled}
              loading={loading}
              onPress={onConfirmTap}
              testID="confirmDialogButton"
            />
          </View>
        </View>
      </View>
    </Modal>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: lg },
  card: { width: '100%', maxWidth: 480, borderRadius: 4 },
  content: { alignItems: 'center', gap: md, padding: lg },
  title: { fontSize: 22, fontWeight: FontWeight.Bold, textAlign: 'center' },
  message: { textAlign: 'center' },
  footer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: md, padding: md },
});
