import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Varededu } from '@/artwork/Varededu';
import type { VarededuMood } from '@/foundation/vocabulary';
import { Body, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { DialogFrame } from '@/ui/sheet/DialogFrame';

type AlertDialogProps = {
  title: string;
  message: string;
  varededuMood?: VarededuMood;
  neutralButton: string;
  onNeutralButtonTap: () => void;
  buttonType?: ButtonType;
  isVisible: boolean;
  /** Called once the dialog has gone from the screen. */
  onModalHide?: () => void;
  children?: ReactNode;
  testID?: string;
};

const stayOpen = () => {};

/** A dialog over the whole window. It closes through its buttons alone, not by the phone's back key. */
export function AlertDialog({
  title,
  message,
  varededuMood,
  neutralButton,
  onNeutralButtonTap,
  buttonType = ButtonType.Primary,
  isVisible,
  onModalHide,
  children,
  testID,
}: AlertDialogProps) {
  return (
    <DialogFrame
      isVisible={isVisible}
      testID={testID}
      onRequestClose={stayOpen}
      onHide={onModalHide}
      style={styles.window}
      cardStyle={styles.card}
    >
      <View aria-live="polite" style={styles.content}>
        {varededuMood && <Varededu mood={varededuMood} size={154} />}
        <Title role="alert" style={styles.title}>
          {title}
        </Title>
        <Body role="alert" style={styles.message}>
          {message}
        </Body>
        {children}
        <Button type={buttonType} label={neutralButton} onPress={onNeutralButtonTap} testID="closeAlertDialogButton" />
      </View>
    </DialogFrame>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  window: { alignItems: 'center', padding: lg },
  card: { maxWidth: 480 },
  content: { alignItems: 'center', gap: md, padding: lg },
  title: { fontSize: 22, fontWeight: FontWeight.Bold, textAlign: 'center' },
  message: { textAlign: 'center' },
});
