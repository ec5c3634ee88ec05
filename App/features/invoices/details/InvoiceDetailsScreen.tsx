/*
 * Shows one invoice, picked from the loaded list by the document id in the route. The screen
 * component owns the list query, hands its answer to `usePaymentOutcome` and decides what the body
 * shows. Once the invoice is found, the inner component adds the query about postponement and the
 * actions for paying and for the PDF. A press on the pay button leads either straight to `payNow`
 * or first to the warning sheet, whose own button ends in the same `payNow`.
 */
import { useEffect, useState } from 'react';
import { Event, eventTracker } from '@/foundation/analytics';
import { openRoute } from '@/foundation/navigation';
import { useBriefWait } from '@/foundation/useBriefWait';
import { useStrings } from '@/localization';
import { useIsToggleOn } from '@/session/configuration/toggles';
import { type Invoice, useGetInvoicesByInvoiceIdPostponeQuery } from '@/session/queries/generated/invoices';
import { useIsOtpLogin } from '@/session/store/hooks';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox, SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { Section } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { canOfferPostponement, findInvoice, titleOf } from '../invoice';
import { InvoicesForOtpLogin } from '../overview/InvoicesForOtpLogin';
import { trackPayInvoiceClicked } from '../payment/tracking';
import { useInvoices } from '../useInvoices';
import { InvoiceSummary } from './InvoiceSummary';
import { PaymentWarningSheet } from './PaymentWarningSheet';
import { type PaymentReturn, usePaymentOutcome } from './usePaymentOutcome';

type InvoiceDetailsScreenProps = {
  navigation: { goBack: () => void };
  route: { params?: PaymentReturn & { postponeSucceeded?: boolean } };
};

/** One invoice: what is to be paid, from where, and until when. */
export function InvoiceDetailsScreen({ navigation, route: { params } }: InvoiceDetailsScreenProps) {
  const { Invoices, Errors } = useStrings();
  const isOtpLogin = useIsOtpLogin();
  // With an OTP login the list is never asked for, so the refetch after a postponement and the
  // refresh of the wrapper are held back for it as well.
  const answer = useInvoices({ skip: isOtpLogin });
  const { data: invoices, error, isLoading, refetch } = answer;
  const invoice = findInvoice(invoices, params?.documentId);
  // Called here and not in the body, so that the outcome of a payment is handled even while a
  // loader or an error is on display.
  usePaymentOutcome(params, answer);
  const { postponeSucceeded } = params ?? {};
  useEffect(() => {
    // When the list was last loaded, the operator may not have shown the new due date yet.
    if (postponeSucceeded && !isOtpLogin) refetch();
  }, [postponeSucceeded]);

  // The order of the checks matters. The OTP login comes first because its list is skipped and
  // would look like a failed load. Loading comes before the missing list, or an error would flash
  // up at the start. The missing list comes before the missing invoice, so that a failed request
  // isn't reported as an invoice that doesn't exist.
  const drawBody = () => {
    if (isOtpLogin) return <InvoicesForOtpLogin />;
    if (!params) return <SectionErrorWithInfoBox error={Errors.general_error} />;
    if (isLoading) return <LoaderView />;
    if (!invoices) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
    if (!invoice) return <SectionErrorWithInfoBox error={Invoices.invoice_not_found} />;
    // The key gives each invoice an instance of its own, so a warning left open for one can't show
    // up on the next.
    return <InvoiceDetails key={invoice.documentId} invoice={invoice} />;
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Invoices.details_title}
      firstTitle={invoice && titleOf(invoice)}
      refresh={isOtpLogin ? undefined : refetch}
      isRefreshing={isLoading}
      render={drawBody}
    />
  );
}

/**
 * Waits for the answer about postponement before drawing. If that request fails, the info stays
 * undefined, `canOfferPostponement` says no, and the rest of the invoice is shown all the same.
 */
function InvoiceDetails({ invoice }: { invoice: Invoice }) {
  const texts = useStrings().Invoices;
  const canPostpone = useIsToggleOn('enablePostponeInvoice');
  const { documentId = '', paymentWarning } = invoice;
  const { data: postponeInvoiceInfo, isLoading } = useGetInvoicesByInvoiceIdPostponeQuery(documentId);
  const isWaiting = useBriefWait(isLoading);
  const [isWarningOpen, setIsWarningOpen] = useState(false);
  // Must stay below the last hook, as React needs the same hooks in the same order on each render.
  if (isWaiting) return <LoaderView />;

  const payNow = () => {
    // If the warning stayed open, it would cover the invoice again after the payment.
    setIsWarningOpen(false);
    // Without a payment address nothing is tracked or opened; only the sheet closes.
    if (!invoice.paymentUrl) return;
    trackPayInvoiceClicked(invoice, 'InvoiceDetailsScreen');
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
