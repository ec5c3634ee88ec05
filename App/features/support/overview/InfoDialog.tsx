import { type ReactNode, useId } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useModalHide } from '../../../shell/alertDialog';
import { useColors } from '../../../ui/base/appearance';
import { Body, Label, Title } from '../../../ui/base/text';
import { FontWeight, paddingAndMargin } from '../../../ui/base/tokens';
import { Icon, type IconType } from '../../../ui/icons/Icon';
import { AnimatedTapView } from '../../../ui/press';
import { SectionBorder } from '../../../ui/sections';

type InfoDialogProps = {
  isVisible: boolean;
  icon: IconType;
  title: string;
  message?: string;
  closeText: string;
  testID?: string;
  children?: ReactNode;
  onClose: () => void;
  /** Called once the dialog has gone from the screen. */
  onHide?: () => void;
};

export function InfoDialog(props: InfoDialogProps) {
  const { isVisible, icon, title, message, closeText, testID, children, onClose, onHide } = props;
  const { backdrop, background, fill } = useColors();
  const onDismiss = useModalHide(isVisible, onHide);
  const titleId = useId();
  return (
    <Modal
      visible={isVisible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="slide"
      onRequestClose={onClose}
      onDismiss={onDismiss}
      aria-labelledby={titleId}
    >
      <View testID={testID} style={[styles.screen, { backgroundColor: backdrop }]}>
        {/* Not a button: neither the keyboard nor a screen reader is to stop here. */}
        <View onStartShouldSetResponder={() => true} onResponderRelease={onClose} style={StyleSheet.absoluteFill} />
        <View
          accessibilityViewIsModal
          onAccessibilityEscape={onClose}
          style={[styles.card, { backgroundColor: background }]}
        >
          <View style={styles.content}>
            <View style={[styles.icon, { backgroundColor: fill }]}>
              <Icon type={icon} />
            </View>
            <Title id={titleId} style={styles.title}>
              {title}
            </Title>
            {message ? <Body style={styles.message}>{message}</Body> : null}
            {children}
          </View>
          <SectionBorder />
          <AnimatedTapView
            accessibilityLabel={closeText}
            onPress={() => onClose()}
            testID="dialogClose"
            style={styles.close}
          >
            <Label>{closeText}</Label>
          </AnimatedTapView>
        </View>
      </View>
    </Modal>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: lg },
  card: { width: '100%', maxWidth: 480, borderRadius: 4 },
  content: { padding: lg, gap: md },
  icon: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontWeight: FontWeight.Bold, textAlign: 'center' },
  message: { textAlign: 'center' },
  close: { alignItems: 'center', padding: md },
});
