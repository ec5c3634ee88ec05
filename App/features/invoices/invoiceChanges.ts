import { formatIso8601Date } from '@/foundation/dates';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { enhancedApi, type Invoice } from '@/session/api/generated/invoices';
import { path } from '@/session/http/paths';
import { noteChange } from '@/session/requests/changes';
import { isSettled, totalOf } from './invoice';
import { notePaidInvoice, usePaidAt } from './payment/knownPayments';
import { displayPaymentSucceededSnackBar, trackPaymentSucceeded } from './payment/tracking';

/** A payment goes past the operator's interface, so nobody else notes what it makes old. */
export const renewInvoice = (documentId: string): void => noteChange(path`invoices/${documentId}`);

const { getInvoices, getInvoicesByInvoiceIdPostpone } = enhancedApi.endpoints;

/** The good end of a payment that this app has led to, or that the operator has booked. */
export function endPayment(invoice: Invoice, screenName: string, text: string): void {
  trackPaymentSucceeded(invoice, screenName);
  displayPaymentSucceededSnackBar(text);
  if (invoice.documentId) notePaidInvoice(invoice.documentId);
}

/**
 * Shows what has been paid here as reserved until the operator has the money. Whatever else becomes of the invoice
 * meanwhile, such as that it falls due, says nothing of the payment.
 */
export function useReservations() {
  const paidAtOf = usePaidAt();
  return (invoice: Invoice): Invoice => {
    const paidAt = paidAtOf(invoice.documentId ?? '');
    if (isSettled(invoice) || !paidAt) return invoice;
    const endDate = formatIso8601Date(paidAt);
    return { ...invoice, amount: totalOf(invoice), status: 'reserved', canPayNow: false, remainingAmount: 0, endDate };
  };
}

/** An invoice can be postponed once. */
export function notePostponement(documentId: string, dueDate: string): void {
  const refusal = { isPostponable: false, declinedReason: 'previouslyPostponed' } as const;
  acceptInQuery(getInvoices, undefined, [{ documentId, dueDate }]);
  acceptInQuery(getInvoicesByInvoiceIdPostpone, documentId, refusal);
}
