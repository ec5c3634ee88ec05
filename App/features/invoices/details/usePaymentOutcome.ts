import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStrings } from '@/localization';
import { findInvoice, isSettled } from '../invoice';
import { endPayment, renewInvoice } from '../invoiceChanges';
import { isBeingPaid, notePaidInvoice } from '../payment/knownPayments';
import { trackPaymentCanceled } from '../payment/tracking';
import type { useInvoices } from '../useInvoices';

export type PaymentReturn = {
  documentId?: string;
  /** Whoever comes back without having paid brings `false`. */
  paymentSucceeded?: boolean;
};

type Answer = Pick<ReturnType<typeof useInvoices>, 'data' | 'answeredAt'>;

/**
 * Tells once how a payment has ended that has led the user here. Anybody can write such a link: this app has to have led
 * to the payment page itself, as the operator may book it later, or the operator's newest answer has to agree.
 */
export function usePaymentOutcome(params: PaymentReturn = {}, { data: invoices, answeredAt }: Answer): void {
  const { payment_succeeded } = useStrings().Invoices;
  const { documentId, paymentSucceeded } = params;
  const [arrivedAt, setArrivedAt] = useState(Number.POSITIVE_INFINITY);
  const ours = useRef<string>(undefined);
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
      ours.current = documentId;
      // The user may leave before the invoice has come.
      if (paymentSucceeded) notePaidInvoice(documentId);
    }
    const invoice = findInvoice(invoices, documentId);
    if (!invoice || told.current === documentId) return;
    const isBooked = paymentSucceeded && isNew && isSettled(invoice);
    if (ours.current !== documentId && !isBooked) return;
    told.current = documentId;
    if (paymentSucceeded) endPayment(invoice, 'InvoiceDetailsScreen', payment_succeeded);
    else trackPaymentCanceled(invoice, 'InvoicePayNowScreen');
  });
  useEffect(() => {
    tell();
  }, [isNew, answeredAt, documentId, paymentSucceeded]);
}
