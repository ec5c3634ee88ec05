import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';
import { Varededu } from '../artwork/Varededu';
import type { VarededuMood } from '../foundation/vocabulary';
import { useColors } from '../ui/base/appearance';
import { Body, Title } from '../ui/base/text';
import { FontWeight, paddingAndMargin } from '../ui/base/tokens';
import { Button, ButtonType } from '../ui/press';

type AlertDialogProps = Omit<ModalProps, 'visible' | 'onDismiss'> & {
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
};

/** Longer than any phone takes to slide a dialog out. */
const longestSlide = 500;

/** Not every phone tells when a dialog has gone: there, the time that it takes must do. */
export function useModalHide(isVisible: boolean, onModalHide?: () => void): () => void {
  const [isOnScreen, setIsOnScreen] = useState(isVisible);
  if (isVisible && !isOnScreen) setIsOnScreen(true);
  const isLeaving = isOnScreen && !isVisible;

  const finish = () => {
    if (!isLeaving) return;
    setIsOnScreen(false);
    onModalHide?.();
  };
  const finishLate = useEffectEvent(finish);
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => finishLate(), longestSlide);
    return () => clearTimeout(timer);
  }, [isLeaving]);

  return finish;
}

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
  ...modalProps
}: AlertDialogProps) {
  const { backdrop, background } = useColors();
  const onDismiss = useModalHide(isVisible, onModalHide);
  return (
    <Modal {...modalProps} transparent animationType="slide" visible={isVisible} onDismiss={onDismiss}>
      <View style={[styles.backdrop, { backgroundColor: backdrop }]}>
        <View aria-live="polite" style={[styles.card, { backgroundColor: background }]}>
          {varededuMood && <Varededu mood={varededuMood} size={154} />}
          <Title role="alert" style={styles.title}>
            {title}
          </Title>
          <Body role="alert" style={styles.message}>
            {message}
          </Body>
          {children}
          <Button
            type={buttonType}
            label={neutralButton}
            onPress={onNeutralButtonTap}
            testID="closeAlertDialogButton"
          />
        </View>
      </View>
    </Modal>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: lg },
  card: { width: '100%', maxWidth: 480, alignItems: 'center', gap: md, padding: lg, borderRadius: 4 },
  title: { fontSize: 22, fontWeight: FontWeight.Bold, textAlign: 'center' },
  message: { textAlign: 'center' },
});
