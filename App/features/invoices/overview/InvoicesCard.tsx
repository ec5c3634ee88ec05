import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import type { Invoice } from '@/session/queries/generated/invoices';
import { Label } from '@/ui/base/text';
import { Card, CardFooter, CardHeader } from '@/ui/boxes/cards';
import { sortNewestFirst } from '../invoice';
import { InvoiceListItem, openInvoice } from '../list/InvoiceListItem';

const shownCount = 3;

type InvoicesCardProps = { invoices: readonly Invoice[]; hasSettings: boolean };

/** The newest invoices, with links to the whole list and to the delivery settings. */
export function InvoicesCard({ invoices, hasSettings }: InvoicesCardProps) {
  const { Invoices, Invoice: texts } = useStrings();
  return (
    <Card testID="invoiceList">
      <CardHeader
        title={Invoices.title}
        onPress={() => openRoute('InvoiceListScreen')}
        onPressAccessibilityLabel={Invoices.show_invoices_accessibility_label}
      />
      {sortNewestFirst(invoices)
        .slice(0, shownCount)
        .map((invoice, index) => (
          <InvoiceListItem
            key={invoice.documentId ?? index}
            invoice={invoice}
            onPress={() => openInvoice(invoice)}
            testID={`invoiceListItem_${index}`}
          />
        ))}
      {hasSettings && (
        <CardFooter
          testID="settingsButton"
          accessibilityLabel={texts.settings.title}
          onPress={() => openRoute('InvoiceSettingsScreen')}
        >
          <Label>{texts.settings.title}</Label>
        </CardFooter>
      )}
    </Card>
  );
}
