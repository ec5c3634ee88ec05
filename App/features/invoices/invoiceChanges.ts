import { formatIso8601Date } from '@/foundation/dates';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { path } from '@/session/http/paths';
import { enhancedApi, type Invoice } from '@/session/queries/generated/invoices';
import { noteChange } from '@/session/requests/changes';
import { isSettled, totalOf } from './invoice';
import { notePaidInvoice, usePaidAt } from './payment/knownPayments';
import { displayPaymentSucceededSnackBar, trackPaymentSucceeded } from './payment/tracking';

/** A payment is made on its own page, by no request of the app: so what it makes old has to be noted here. */
export const renewInvoice = (documentId: string): void => noteChange(path`invoices/${documentId}`);

const { getInvoices, getInvoicesByInvoiceIdPostpone } = enhancedApi.endpoints;

/** For a payment that has succeeded. A link that says so isn't enough: `usePaymentOutcome` checks it first. */
export function endPayment(invoice: Invoice, screenName: string, text: string): void {
  trackPaymentSucceeded(invoice, screenName);
  displayPaymentSucceededSnackBar(text);
  if (invoice.documentId) notePaidInvoice(invoice.documentId);
}

/**
 * Shows an invoice that was paid here in the last day as reserved, until the operator itself shows it as reserved or
 * paid. Before that the operator may still call it unpaid or overdue, and the customer might pay twice.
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

/** An invoice can be postponed only once: the refusal of a second time is noted before the operator shows it. */
export function notePostponement(documentId: string, dueDate: string): void {
  const refusal = { isPostponable: false, declinedReason: 'previouslyPostponed' } as const;
  acceptInQuery(getInvoices, undefined, [{ documentId, dueDate }]);
  acceptInQuery(getInvoicesByInvoiceIdPostpone, documentId, refusal);
}
