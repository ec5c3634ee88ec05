/*
 * Puts the operator's warning between the press on the pay button and the payment itself. The
 * sheet keeps no state: the caller opens and closes it through `isOpen` and gets both possible
 * answers through callbacks.
 */
import { StyleSheet } from 'react-native';
import { useStrings } from '@/localization';
import type { Invoice } from '@/session/queries/generated/invoices';
import { Body, Headline5 } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { SheetScrollView } from '@/ui/sheet/SheetScrollView';

type PaymentWarningSheetProps = {
  /**
   * May be missing, since the caller mounts the sheet for invoices without a warning too and
   * merely keeps it closed.
   */
  warning: Invoice['paymentWarning'];
  isOpen: boolean;
  onPayNow: () => void;
  /**
   * Runs for the cancel button and for the sheet's own request to close. It has to turn `isOpen`
   * false, or the sheet stays up.
   */
  onClose: () => void;
};

/** What the operator wants the customer to know before paying. */
export function PaymentWarningSheet({ warning, isOpen, onPayNow, onClose }: PaymentWarningSheetProps) {
  const { Invoices, Commons } = useStrings();
  return (
    <BottomSheet visible={isOpen} onRequestClose={onClose}>
      <SheetScrollView style={styles.content}>
        <Headline5>{warning?.title}</Headline5>
        <Body>{warning?.message}</Body>
        <Button type={ButtonType.Primary} fullWidth label={Invoices.pay_now_button_label} onPress={onPayNow} />
        <Button type={ButtonType.Outline} fullWidth label={Commons.cancel} onPress={onClose} />
      </SheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ content: { padding: paddingAndMargin.lg, gap: paddingAndMargin.md } });
