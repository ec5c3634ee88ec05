import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useColors } from '@/ui/base/appearance';
import { Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import type { IconType } from '@/ui/icons/Icon';
import { ActionDialog, DialogIcon } from '@/ui/sheet/ActionDialog';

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

/** A dialog that only has to be closed again. */
export function InfoDialog({ icon, closeText, onClose, ...rest }: InfoDialogProps) {
  const { fill } = useColors();
  return (
    <ActionDialog
      {...rest}
      header={<DialogIcon type={icon} ground={fill} />}
      onRequestClose={onClose}
      onPressOutside={onClose}
      footer={
        <AnimatedTapView
          accessibilityLabel={closeText}
          onPress={() => onClose()}
          testID="dialogClose"
          style={styles.close}
        >
          <Label>{closeText}</Label>
        </AnimatedTapView>
      }
    />
  );
}

const styles = StyleSheet.create({ close: { alignItems: 'center', padding: paddingAndMargin.md } });
