import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { type DateInput, formatDate, toDate } from '@/foundation/dates';
import { upperFirst } from '@/foundation/formatting';
import { DateFormatType } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { Invoice, PostponeInvoiceInfo } from '@/session/queries/generated/invoices';

const hasStatus = (status: Invoice['status']) => (invoice: Pick<Invoice, 'status'>) => invoice.status === status;

export const isPaid = hasStatus('paid');
export const isReserved = hasStatus('reserved');
export const isPostDue = hasStatus('postDue');
export const isUnpaid = hasStatus('unpaid');

export const isPartiallyPaid = ({ amount, remainingAmount = 0 }: Pick<Invoice, 'amount' | 'remainingAmount'>) =>
  remainingAmount > 0 && remainingAmount < amount;

export const hasBeenPostponed = (declinedReason: string | null | undefined) => declinedReason === 'previouslyPostponed';

/** With one date missing, the invoice must not pass for a postponed one. */
export const hasLaterDueDate = ({ dueDate, originalDueDate }: Pick<Invoice, 'dueDate' | 'originalDueDate'>) =>
  Boolean(dueDate && originalDueDate) && dueDate !== originalDueDate;

export function getRelativeDueDate(
  date: DateInput | null | undefined,
  texts: StringTypes['Invoices'],
  today: DateInput = Date.now(),
): string {
  const days = differenceInCalendarDays(toDate(date), toDate(today));
  if (Number.isNaN(days)) return '';
  if (Math.abs(days) <= 6) {
    return days < 0 ? texts.relative_past_due_date(-days) : texts.relative_future_due_date(days);
  }
  const day = formatDate(date, DateFormatType.ShortDate);
  return days < 0 ? texts.past_due_date(day) : texts.future_due_date(day);
}

/** The month by which an invoice is called, for use within a sentence: Norwegian writes it small. */
export const monthOf = ({ start }: Pick<Invoice, 'start'>) => formatDate(start, DateFormatType.Month);
export const titleOf = (invoice: Pick<Invoice, 'start'>) => upperFirst(monthOf(invoice));

/** The identifier may have come as text from a link. */
export const findInvoice = (invoices: readonly Invoice[] | undefined, documentId: string | number | undefined) =>
  documentId ? invoices?.find((invoice) => String(invoice.documentId) === String(documentId)) : undefined;

export const sortNewestFirst = (invoices: readonly Invoice[]) =>
  [...invoices].sort((a, b) => toDate(b.start).getTime() - toDate(a.start).getTime());

export const canOfferPostponement = (
  invoice: Invoice,
  info: PostponeInvoiceInfo | null | undefined,
): info is PostponeInvoiceInfo =>
  Boolean(info) && !isSettled(invoice) && !isPartiallyPaid(invoice) && invoice.dueDate === invoice.originalDueDate;

/** Nothing is left to pay, though the money may only be reserved yet. */
export const isSettled = (invoice: Pick<Invoice, 'status'>) => isPaid(invoice) || isReserved(invoice);

/** The full amount. Until the invoice is paid, the fee of a reminder may make `remainingAmount` exceed `amount`. */
export const totalOf = (invoice: Pick<Invoice, 'amount' | 'remainingAmount' | 'status'>) => {
  const { amount, remainingAmount = amount } = invoice;
  return isSettled(invoice) ? amount : Math.max(amount, remainingAmount);
};
