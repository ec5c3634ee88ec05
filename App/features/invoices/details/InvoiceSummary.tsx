/*
 * Draws the upper part of the invoice: the amount, the status, the rows for a bank transfer and
 * the pay button. It leaves paying to `onPayNow`, so the caller decides whether a warning comes
 * first. The only thing it does itself is to copy the account number or the KID to the clipboard.
 */
import { setStringAsync } from 'expo-clipboard';
import { StyleSheet } from 'react-native';
import { formatCost } from '@/foundation/formatting';
import { SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { useStrings } from '@/localization';
import type { Invoice, PostponeInvoiceInfo } from '@/session/queries/generated/invoices';
import { LargeTitle } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ListRow } from '@/ui/rows/ListRow';
import { SectionBorder, SectionContent } from '@/ui/rows/sections';
import { hasLaterDueDate, isPartiallyPaid, isUnpaid, totalOf } from '../invoice';
import { InvoiceStatusTag } from '../list/InvoiceStatusTag';

type InvoiceSummaryProps = { invoice: Invoice; postponeInvoiceInfo?: PostponeInvoiceInfo | null; onPayNow: () => void };

/** The amount, how far its payment has come, and all that a payment from a bank needs. */
export function InvoiceSummary({ invoice, postponeInvoiceInfo, onPayNow }: InvoiceSummaryProps) {
  const texts = useStrings().Invoices;
  // The default of 0 is never shown as a remainder: an invoice with an unknown remainder doesn't
  // count as partially paid.
  const { amount, remainingAmount = 0 } = invoice;
  // Decides between two ways of showing the amount. With 200 left of 500 the heading says 200, and
  // two more rows give 500 as the original amount and 300 as paid. Otherwise the heading takes
  // `totalOf` and the two rows are left out.
  const isPartial = isPartiallyPaid(invoice);
  // All three must hold: the invoice has AvtaleGiro, its due date has been moved to a later one,
  // and it is still unpaid.
  const mustMoveDirectDebit = invoice.hasAvtaleGiro && hasLaterDueDate(invoice) && isUnpaid(invoice);
  return (
    <SectionContent style={styles.content}>
      <LargeTitle aria-level={2} style={styles.amount}>
        {formatCost(isPartial ? remainingAmount : totalOf(invoice))}
      </LargeTitle>
      <InvoiceStatusTag invoice={invoice} postponeInvoiceInfo={postponeInvoiceInfo} />
      {mustMoveDirectDebit && <InfoBox text={texts.avtaleGiro_postpone_info} style={styles.notice} />}
      <SectionBorder style={styles.border} />
      {isPartial && (
        <>
          <ListRow label={texts.original_amount} value={formatCost(amount)} />
          <ListRow label={texts.partially_paid_amount} value={formatCost(amount - remainingAmount)} />
        </>
      )}
      <CopyRow label={texts.account} value={invoice.accountNumber} />
      <CopyRow label={texts.kid_nr} value={invoice.kid} />
      {invoice.canPayNow && (
        <Button
          type={ButtonType.Primary}
          fullWidth
          testID="invoicePayNowButton"
          label={texts.pay_now_button_label}
          onPress={onPayNow}
          style={styles.button}
        />
      )}
    </SectionContent>
  );
}

/**
 * A missing value still gets its row, but a press on it then does nothing.
 */
function CopyRow({ label, value }: { label: string; value?: string }) {
  const texts = useStrings().Invoices;
  const copy = async () => {
    // The message waits for the clipboard to report success, so the customer isn't told of a copy
    // that failed.
    if (value && (await setStringAsync(value))) showSnackbar(texts.text_copied_message, SnackbarStatus.Success);
  };
  return (
    <ListRow
      label={label}
      value={value}
      showValueBelow
      onPressValue={copy}
      valueAccessibilityHint={texts.copy_text_accessibility_hint}
    />
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg },
  amount: { marginBottom: md },
  notice: { marginTop: md },
  border: { marginVertical: md },
  button: { marginTop: md },
});
