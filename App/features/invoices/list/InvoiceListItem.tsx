import { StyleSheet, View } from 'react-native';
import { formatCost } from '../../../foundation/formatting';
import { openRoute } from '../../../foundation/navigation';
import { useStrings } from '../../../localization';
import type { Invoice } from '../../../session/api/generated/invoices';
import { Body } from '../../../ui/base/text';
import { FontWeight, paddingAndMargin } from '../../../ui/base/tokens';
import { CardFooter } from '../../../ui/cards';
import { titleOf } from '../invoice';
import { InvoiceStatusInfo } from './InvoiceStatusInfo';

type InvoiceListItemProps = { invoice: Invoice; onPress: () => void; testID?: string };

export function InvoiceListItem({ invoice, onPress, testID }: InvoiceListItemProps) {
  const texts = useStrings().Invoices;
  const title = titleOf(invoice);
  const amount = formatCost(invoice.amount);
  return (
    <CardFooter
      testID={testID}
      accessibilityLabel={title}
      accessibilityValue={{ text: `${texts.status(invoice.status ?? '')}. ${amount}` }}
      onPress={onPress}
    >
      <View style={styles.row}>
        <InvoiceStatusInfo status={invoice.status} showLabel={false} />
        <Body highlight>{title}</Body>
        <Body dimmed style={styles.amount}>
          {amount}
        </Body>
      </View>
    </CardFooter>
  );
}

/** An invoice without a number has no details that could be found. */
export function openInvoice({ documentId }: Invoice): void {
  if (documentId) openRoute('InvoiceDetailsScreen', { documentId });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: paddingAndMargin.sm },
  amount: { marginLeft: 'auto', fontWeight: FontWeight.Regular },
});
