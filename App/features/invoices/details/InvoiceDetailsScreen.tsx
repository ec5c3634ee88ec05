import { useEffect, useEffectEvent, useState } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import { openRoute } from '../../../foundation/navigation';
import { useStrings } from '../../../localization';
import {
  type Invoice,
  useGetInvoicesByInvoiceIdPostponeQuery,
  useGetInvoicesQuery,
} from '../../../session/api/generated/invoices';
import { useAppDispatch } from '../../../session/store';
import { useIsToggleOn } from '../../../session/toggles';
import { LoaderView } from '../../../ui/cards';
import { SectionErrorWithInfoBox } from '../../../ui/infoBox';
import { TapNavigationButton } from '../../../ui/navigationRow';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section } from '../../../ui/sections';
import { canOfferPostponement, findInvoice, renewInvoices, titleOf } from '../invoice';
import { displayPaymentSucceededSnackBar, trackPayInvoiceClicked, trackPaymentSucceeded } from '../payment/tracking';
import { InvoiceSummary } from './InvoiceSummary';
import { PaymentWarningSheet } from './PaymentWarningSheet';

const screenName = 'InvoiceDetailsScreen';

type InvoiceDetailsParams = { documentId?: string; paymentSucceeded?: boolean; postponeSucceeded?: boolean };
type InvoiceDetailsScreenProps = {
  navigation: { goBack: () => void };
  route: { params?: InvoiceDetailsParams };
};

/** One invoice: what is to be paid, from where, and until when. */
export function InvoiceDetailsScreen({ navigation, route: { params } }: InvoiceDetailsScreenProps) {
  const { Invoices, Errors } = useStrings();
  const { data: invoices, isLoading, isError, refetch } = useGetInvoicesQuery();
  const invoice = findInvoice(invoices, params?.documentId);
  useArrival(params, invoice);

  const drawBody = () => {
    if (!params || isError) return <SectionErrorWithInfoBox error={Errors.general_error} />;
    if (isLoading || !invoices) return <LoaderView />;
    if (!invoice) return <SectionErrorWithInfoBox error={Invoices.invoice_not_found} />;
    return <InvoiceDetails key={invoice.documentId} invoice={invoice} />;
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Invoices.details_title}
      firstTitle={invoice && titleOf(invoice)}
      refresh={refetch}
      isRefreshing={isLoading}
      render={drawBody}
    />
  );
}

/** Tells once that a payment has succeeded. The list as it was before would offer to pay or postpone again. */
function useArrival(params: InvoiceDetailsParams = {}, invoice: Invoice | undefined) {
  const dispatch = useAppDispatch();
  const { payment_succeeded } = useStrings().Invoices;
  const { paymentSucceeded, postponeSucceeded } = params;
  const [hasTold, setHasTold] = useState(false);
  const arrive = useEffectEvent(() => {
    if (paymentSucceeded && !hasTold) {
      setHasTold(true);
      displayPaymentSucceededSnackBar(payment_succeeded);
      trackPaymentSucceeded(invoice, screenName);
    }
    dispatch(renewInvoices());
  });
  useEffect(() => {
    if (paymentSucceeded || postponeSucceeded) arrive();
  }, [params, paymentSucceeded, postponeSucceeded]);
}

function InvoiceDetails({ invoice }: { invoice: Invoice }) {
  const texts = useStrings().Invoices;
  const canPostpone = useIsToggleOn('enablePostponeInvoice');
  const { documentId = '', paymentWarning } = invoice;
  const { data: postponeInvoiceInfo, isLoading } = useGetInvoicesByInvoiceIdPostponeQuery(documentId);
  const [isWarningOpen, setIsWarningOpen] = useState(false);
  if (isLoading) return <LoaderView />;

  const payNow = () => {
    if (!invoice.paymentUrl) return;
    trackPayInvoiceClicked(invoice, screenName);
    openRoute('InvoicePayNowScreen', { invoice });
  };
  const openPdf = () => {
    eventTracker.track(Event.OpenInvoicePdf);
    openRoute('InvoicePdfScreen', { documentId, documentTitle: titleOf(invoice), invoice });
  };
  return (
    <>
      <Section testID="invoiceDetails">
        <InvoiceSummary
          invoice={invoice}
          postponeInvoiceInfo={postponeInvoiceInfo}
          onPayNow={paymentWarning?.showWarning ? () => setIsWarningOpen(true) : payNow}
        />
      </Section>
      <Section>
        <TapNavigationButton
          hideBorder
          testID="downloadInvoiceButton"
          label={texts.download_button_label}
          onPress={openPdf}
        />
        {canPostpone && canOfferPostponement(invoice, postponeInvoiceInfo) && (
          <TapNavigationButton
            label={texts.postpone_navigation_button}
            onPress={() => openRoute('PostponeInvoiceScreen', { invoice, postponeInvoiceInfo })}
          />
        )}
      </Section>
      <PaymentWarningSheet
        warning={paymentWarning}
        isOpen={isWarningOpen && Boolean(invoice.canPayNow)}
        onPayNow={payNow}
        onClose={() => setIsWarningOpen(false)}
      />
    </>
  );
}
