import { StyleSheet, View } from 'react-native';
import { Tag, type TagProps } from '@/features/feed';
import { formatDate } from '@/foundation/dates';
import { useNow } from '@/foundation/useNow';
import { type StringTypes, useStrings } from '@/localization';
import type { Invoice, PostponeInvoiceInfo } from '@/session/queries/generated/invoices';
import { Body } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { getRelativeDueDate, hasBeenPostponed, isPaid, isPostDue, isReserved } from '../invoice';

function getStatusTag(invoice: Invoice, texts: StringTypes['Invoices'], today: number): TagProps {
  const settled = { backgroundColor: palette.green80, icon: 'DoneSlim', iconScale: 1 } as const;
  if (isPaid(invoice)) return { ...settled, label: texts.invoice_paid_at(formatDate(invoice.endDate)) };
  if (isReserved(invoice)) return { ...settled, label: texts.reserved(formatDate(invoice.endDate)) };
  const label = getRelativeDueDate(invoice.dueDate, texts, today);
  return isPostDue(invoice)
    ? { label, backgroundColor: palette.red80, icon: 'Info', iconScale: 0.66 }
    : { label, backgroundColor: palette.grey80 };
}

type InvoiceStatusTagProps = { invoice: Invoice; postponeInvoiceInfo?: PostponeInvoiceInfo | null };

/** Tells when an invoice is due, or since when it is paid. */
export function InvoiceStatusTag({ invoice, postponeInvoiceInfo }: InvoiceStatusTagProps) {
  const texts = useStrings().Invoices;
  const today = useNow();
  return (
    <View style={styles.block}>
      {hasBeenPostponed(postponeInvoiceInfo?.declinedReason) && (
        <Body accessibilityHint={texts.strike_through_accessibility_hint} style={styles.past}>
          {getRelativeDueDate(invoice.originalDueDate, texts, today)}
        </Body>
      )}
      <Tag {...getStatusTag(invoice, texts, today)} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'flex-start', gap: paddingAndMargin.xs },
  past: { textDecorationLine: 'line-through' },
});
