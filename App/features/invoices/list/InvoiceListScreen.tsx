import { useStrings } from '@/localization';
import { type Invoice, useGetInvoicesBalanceQuery } from '@/session/queries/generated/invoices';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { InfoMessage } from '@/ui/boxes/InfoMessage';
import { Illustration } from '@/ui/icons/Illustration';
import { Section } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { useInvoices } from '../useInvoices';
import { InvoiceBalance } from './InvoiceBalance';
import { InvoiceListItem, openInvoice } from './InvoiceListItem';

export function InvoiceListScreen({ navigation }: { navigation: { goBack: () => void } }) {
  const { Invoices, Errors } = useStrings();
  const { data: invoices, error, isLoading, refetch } = useInvoices();
  const balance = useGetInvoicesBalanceQuery();
  const isWaiting = isLoading || balance.isLoading;
  const hasNone = !isWaiting && invoices?.length === 0;

  const drawTop = () => {
    if (isWaiting) return <LoaderView />;
    if (hasNone) {
      return (
        <InfoMessage
          graphic={<Illustration type="Waiting" />}
          title={Errors.empty_title}
          message={Invoices.no_invoices}
          withBackButton
        />
      );
    }
    return (
      <>
        <InvoiceBalance balance={balance.data} />
        {!invoices && <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />}
      </>
    );
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Invoices.title}
      render={drawTop}
      // The message of an empty list takes the whole screen.
      rows={hasNone ? undefined : invoiceRows(isWaiting ? [] : invoices)}
    />
  );
}

const invoiceRows = (invoices: readonly Invoice[] = []) =>
  invoices.map((invoice, index) => (
    <Section key={invoice.documentId ?? index} seperator={false}>
      <InvoiceListItem invoice={invoice} onPress={() => openInvoice(invoice)} />
    </Section>
  ));
