import { formatIso8601Date } from '../../foundation/dates';
import { acceptInQuery } from '../../session/acceptInQuery';
import { enhancedApi, type Invoice } from '../../session/api/generated/invoices';
import { noteChange } from '../../session/changes';
import { forgetOpenedPayment } from '../../session/openedPayment';
import { path } from '../../session/paths';
import { noteAccepted, useAllAccepted } from '../../session/useAccepted';
import { isSettled, totalOf } from './invoice';
import { displayPaymentSucceededSnackBar, trackPaymentSucceeded } from './payment/tracking';

/** A payment goes past the operator's interface, so nobody else notes what it makes old. */
export const notePayment = (documentId: string): void => noteChange(path`invoices/${documentId}`);

const { getInvoices, getInvoicesByInvoiceIdPostpone } = enhancedApi.endpoints;

/** A payment may be booked hours later, and until then nobody is to pay again. */
const longestBookingSeconds = 24 * 60 * 60;

const keyOf = ({ documentId }: Invoice) => `payment of invoice ${documentId}`;
const settledOn = (invoice: Invoice) => (isSettled(invoice) ? (invoice.endDate ?? '') : null);

/** The good end of a payment that this app has led to, or that the operator has booked. */
export function endPayment(invoice: Invoice, screenName: string, text: string): void {
  trackPaymentSucceeded(invoice, screenName);
  displayPaymentSucceededSnackBar(text);
  forgetOpenedPayment().catch(() => {});
  if (isSettled(invoice)) return;
  noteAccepted<string | null>(keyOf(invoice), null, formatIso8601Date(Date.now()), { interval: longestBookingSeconds });
}

/**
 * Shows what has been paid here as reserved until the operator has the money. Whatever else becomes of the invoice
 * meanwhile, such as that it falls due, says nothing of the payment.
 */
export function useReservations() {
  const withAccepted = useAllAccepted();
  return (invoice: Invoice): Invoice => {
    const endDate = withAccepted(keyOf(invoice), settledOn(invoice));
    if (isSettled(invoice) || !endDate) return invoice;
    return { ...invoice, amount: totalOf(invoice), status: 'reserved', canPayNow: false, remainingAmount: 0, endDate };
  };
}

/** An invoice can be postponed once. */
export function notePostponement(documentId: string, dueDate: string): void {
  const refusal = { isPostponable: false, declinedReason: 'previouslyPostponed' } as const;
  acceptInQuery(getInvoices, undefined, [{ documentId, dueDate }]);
  acceptInQuery(getInvoicesByInvoiceIdPostpone, documentId, refusal);
}
