import { StyleSheet, View } from 'react-native';
import { formatCost } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import type { InvoiceBalance as Balance } from '@/session/queries/generated/invoices';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { CardFooter } from '@/ui/boxes/cards';
import { Illustration } from '@/ui/icons/Illustration';
import { Section } from '@/ui/rows/sections';

/** What the customer has paid too much; nothing when there is no such amount. */
export function InvoiceBalance({ balance, bottomMargin }: { balance?: Balance | null; bottomMargin?: boolean }) {
  const texts = useStrings().Invoices;
  if (!balance || !(balance.outstanding < 0)) return null;
  return (
    <View style={bottomMargin && styles.apart}>
      <Section seperator={false} testID="invoiceBalance">
        <CardFooter>
          <View style={styles.row}>
            <View style={styles.amount}>
              <Body>{texts.invoice_balance_title}</Body>
              <Heading>{formatCost(Math.abs(balance.outstanding))}</Heading>
            </View>
            <Illustration type="SaveMoney" size={56} />
          </View>
          <Body style={styles.description}>{texts.invoice_balance_description}</Body>
        </CardFooter>
      </Section>
    </View>
  );
}

const { xs, sm } = paddingAndMargin;

const styles = StyleSheet.create({
  apart: { marginBottom: 12, borderRadius: 4, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: sm },
  amount: { flexShrink: 1, gap: xs },
  description: { fontSize: 14, marginTop: sm },
});
