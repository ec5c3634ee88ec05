import { StyleSheet, View } from 'react-native';
import { formatCost } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import type { Invoice } from '@/session/queries/generated/invoices';
import { useIsSmallScreen } from '@/ui/base/screen';
import { Body } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { CardFooter } from '@/ui/boxes/cards';
import { titleOf, totalOf } from '../invoice';
import { InvoiceStatusInfo } from './InvoiceStatusInfo';

type InvoiceListItemProps = { invoice: Invoice; onPress: () => void; testID?: string };

export function InvoiceListItem({ invoice, onPress, testID }: InvoiceListItemProps) {
  const texts = useStrings().Invoices;
  const isSmall = useIsSmallScreen();
  const title = titleOf(invoice);
  const amount = formatCost(totalOf(invoice));
  return (
    <CardFooter
      testID={testID}
      accessibilityLabel={title}
      accessibilityValue={{ text: `${texts.status(invoice.status ?? '')}. ${amount}` }}
      onPress={onPress}
    >
      <View style={styles.row}>
        <InvoiceStatusInfo status={invoice.status} showLabel={false} />
        <View style={[styles.texts, isSmall && styles.stacked]}>
          <Body highlight>{title}</Body>
          <Body dimmed style={styles.amount}>
            {amount}
          </Body>
        </View>
      </View>
    </CardFooter>
  );
}

/** An invoice without a number has no details that could be found. */
export function openInvoice({ documentId }: Invoice): void {
  if (documentId) openRoute('InvoiceDetailsScreen', { documentId });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: paddingAndMargin.sm },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  // Every amount stands below its month, and not only those that don't fit beside it.
  stacked: { flexDirection: 'column' },
  amount: { fontWeight: FontWeight.Regular },
});
