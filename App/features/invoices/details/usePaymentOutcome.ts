import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStrings } from '@/localization';
import { findInvoice, isSettled } from '../invoice';
import { endPayment, renewInvoice } from '../invoiceChanges';
import { isBeingPaid, notePaidInvoice } from '../payment/knownPayments';
import { trackPaymentCanceled } from '../payment/tracking';
import type { useInvoices } from '../useInvoices';

export type PaymentReturn = {
  documentId?: string;
  /** Set when a link leads the customer back from the payment page: false if she hasn't paid there. */
  paymentSucceeded?: boolean;
};

type Answer = Pick<ReturnType<typeof useInvoices>, 'data' | 'answeredAt'>;

/**
 * Reports once how a payment has ended, when a link from the payment page has led the customer back. Anybody can write
 * such a link, so it counts only if this app has opened the payment page itself, or if the operator's newest answer
 * shows the invoice as reserved or paid. The first is enough, as the operator may book a payment hours later.
 */
export function usePaymentOutcome(params: PaymentReturn = {}, { data: invoices, answeredAt }: Answer): void {
  const { payment_succeeded } = useStrings().Invoices;
  const { documentId, paymentSucceeded } = params;
  const [arrivedAt, setArrivedAt] = useState(Number.POSITIVE_INFINITY);
  const openedHere = useRef<string>(undefined);
  const told = useRef<string>(undefined);

  useEffect(() => {
    if (!documentId || paymentSucceeded === undefined) return;
    setArrivedAt(paymentSucceeded ? Date.now() : 0);
    if (paymentSucceeded) renewInvoice(documentId);
  }, [params, documentId, paymentSucceeded]);

  const isNew = answeredAt >= arrivedAt;
  const tell = useEffectEvent(async () => {
    if (!documentId || paymentSucceeded === undefined) return;
    if (await isBeingPaid(documentId)) {
      openedHere.current = documentId;
      // Doesn't wait for the invoice to be loaded: the customer may leave before.
      if (paymentSucceeded) notePaidInvoice(documentId);
    }
    const invoice = findInvoice(invoices, documentId);
    if (!invoice || told.current === documentId) return;
    const isBooked = paymentSucceeded && isNew && isSettled(invoice);
    if (openedHere.current !== documentId && !isBooked) return;
    told.current = documentId;
    if (paymentSucceeded) endPayment(invoice, 'InvoiceDetailsScreen', payment_succeeded);
    else trackPaymentCanceled(invoice, 'InvoicePayNowScreen');
  });
  useEffect(() => {
    tell();
  }, [isNew, answeredAt, documentId, paymentSucceeded]);
}
