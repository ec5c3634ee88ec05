import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ActionDialog } from '@/ui/sheet/ActionDialog';

type ConfirmDialogProps = {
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

/** A dialog that is answered with yes or no. */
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
  const decline = () => {
    if (!disabled) onDeclineTap();
  };
  return (
    <ActionDialog
      isVisible={isVisible}
      header={renderHeader?.()}
      title={title}
      message={message}
      onRequestClose={decline}
      footer={
        <View style={styles.buttons}>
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
      }
    />
  );
}

const { md } = paddingAndMargin;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: md, padding: md },
});
