import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { useHasValidBankIDToken } from '@/session/store/hooks';
import { useColors } from '@/ui/base/appearance';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ErrorText } from '@/ui/boxes/ErrorText';
import { Button, ButtonType } from '@/ui/controls/Button';
import type { OrderConfirmProps } from './OrderConfirm';
import type { Order, OrderState } from './useOrder';

type OrderFooterProps<Answer> = Pick<
  OrderConfirmProps<Answer>,
  | 'withBankId'
  | 'disabledConfirmButton'
  | 'onDisabledPress'
  | 'loadingConfirmButton'
  | 'confirmButtonLabel'
  | 'orderAgainLabel'
  | 'confirmButtonAccessibilityHint'
  | 'cancelButtonLabel'
  | 'closeButtonLabel'
  | 'shouldShowUpfrontPaymentForB2B'
> & { order: Order<Answer>; onClose: () => unknown };

/** What went wrong, and the buttons that the state of the order allows. */
export function OrderFooter<Answer>(props: OrderFooterProps<Answer>) {
  const { order, onClose, shouldShowUpfrontPaymentForB2B: isStacked } = props;
  const { state } = order;
  const { divider } = useColors();
  const { errorTitle, errorText } = 'errorText' in state ? state : {};
  const closeButton = (
    <Button
      testID="closeButton"
      type={ButtonType.Outline}
      label={useCloseLabel(state, props)}
      loading={state.step === 'sending'}
      onPress={onClose}
      fullWidth={isStacked}
      style={isStacked && styles.wide}
    />
  );
  return (
    <View>
      <ErrorText testID="orderError" title={errorTitle} text={errorText} style={styles.error} />
      <View style={[styles.buttons, { borderTopColor: divider }, !isStacked && styles.row]}>
        {isStacked ? (
          <>
            {state.step === 'confirm' && <PaymentButtons {...props} />}
            {closeButton}
          </>
        ) : (
          <>
            {closeButton}
            {state.step === 'confirm' && <ConfirmButton {...props} isAgain={state.mayBeOrdered} />}
          </>
        )}
      </View>
    </View>
  );
}

function useCloseLabel<Answer>(
  state: OrderState<Answer>,
  { cancelButtonLabel, closeButtonLabel }: OrderFooterProps<Answer>,
) {
  const { loadingButton, closeButton, cancelButton } = useStrings().OrderConfirm;
  switch (state.step) {
    case 'sending':
      return loadingButton;
    case 'refused':
    case 'outdated':
      return closeButton;
    case 'accepted':
      return closeButtonLabel || closeButton;
    default:
      // What may have been ordered can't be cancelled here any more.
      return state.step === 'confirm' && state.mayBeOrdered ? closeButton : cancelButtonLabel || cancelButton;
  }
}

function ConfirmButton<Answer>({
  order,
  withBankId,
  isAgain,
  ...props
}: OrderFooterProps<Answer> & { isAgain?: boolean }) {
  const { confirmButton, confirmBankIdButton, orderAgainButton } = useStrings().OrderConfirm;
  const needsBankId = !useHasValidBankIDToken().hasValidBankIdToken && withBankId;
  const usualLabel = props.confirmButtonLabel || (needsBankId ? confirmBankIdButton : confirmButton);
  return (
    <Button
      testID="confirmButton"
      type={ButtonType.Primary}
      label={isAgain ? (props.orderAgainLabel ?? orderAgainButton) : usualLabel}
      rightIcon={needsBankId ? 'BankId' : undefined}
      accessibilityHint={props.confirmButtonAccessibilityHint}
      loading={props.loadingConfirmButton}
      disabled={props.disabledConfirmButton}
      onDisabledPress={props.onDisabledPress}
      onPress={order.confirm}
    />
  );
}

function PaymentButtons<Answer>({ order, disabledConfirmButton, onDisabledPress }: OrderFooterProps<Answer>) {
  const { confirmUpfrontPaymentButton, confirmInvoicePaymentButton } = useStrings().OrderConfirm;
  const look = { disabled: disabledConfirmButton, onDisabledPress, fullWidth: true, style: styles.wide };
  return (
    <>
      <Button
        {...look}
        testID="confirmUpfrontPaymentButton"
        type={ButtonType.Primary}
        label={confirmUpfrontPaymentButton}
        onPress={order.pay}
      />
      <Button
        {...look}
        testID="confirmInvoicePaymentButton"
        type={ButtonType.Secondary}
        label={confirmInvoicePaymentButton}
        onPress={order.payByInvoice}
      />
    </>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  error: { textAlign: 'center', paddingHorizontal: lg, paddingVertical: sm },
  buttons: { borderTopWidth: 1, padding: md, gap: md },
  // The confirm button goes on top where the two don't fit side by side.
  row: { flexDirection: 'row', flexWrap: 'wrap-reverse', justifyContent: 'center' },
  wide: { minHeight: 48 },
});
