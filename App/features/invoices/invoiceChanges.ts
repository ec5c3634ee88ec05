import { formatIso8601Date } from '../../foundation/dates';
import { acceptInQuery } from '../../session/acceptInQuery';
import { enhancedApi, type Invoice } from '../../session/api/generated/invoices';
import { noteChange } from '../../session/changes';
import { path } from '../../session/paths';

/** A payment goes past the operator's interface, so nobody else notes what it makes old. */
export const notePayment = (documentId: string): void => noteChange(path`invoices/${documentId}`);

const { getInvoices, getInvoicesByInvoiceIdPostpone } = enhancedApi.endpoints;

/** The operator books a payment a while later; until then nobody is to pay again. */
export function reserve({ documentId }: Invoice): void {
  const endDate = formatIso8601Date(Date.now());
  const booked = { status: 'reserved', canPayNow: false, remainingAmount: 0, endDate } as const;
  acceptInQuery(getInvoices, undefined, [{ documentId, ...booked }]);
}

/** An invoice can be postponed once. */
export function notePostponement(documentId: string, dueDate: string): void {
  const refusal = { isPostponable: false, declinedReason: 'previouslyPostponed' } as const;
  acceptInQuery(getInvoices, undefined, [{ documentId, dueDate }]);
  acceptInQuery(getInvoicesByInvoiceIdPostpone, documentId, refusal);
}
