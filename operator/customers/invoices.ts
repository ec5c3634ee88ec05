import { TZDate } from '@date-fns/tz';
import { addDays, endOfMonth, formatISO, startOfMonth, subMonths } from 'date-fns';
import type { Invoice, PostponeInvoiceInfo } from '../../App/session/queries/generated/invoices';
import { both, type Text } from '../language';
import { costsOf } from '../routes/usage';
import type { DemoCustomer } from './records';

type PaymentWarning = { showWarning: boolean; title: Text; message: Text };
export type OwnInvoice = Omit<Invoice, 'paymentWarning' | 'documentId'> & {
  documentId: string;
  paymentWarning?: PaymentWarning;
};

type Progress = 'open' | 'postponed' | 'partlyPaid' | 'reserved' | 'paid';

/** How far each customer's invoices have come, newest first. Each list has an entry for every month with an invoice. */
const progressOf: Record<string, Progress[]> = {
  private: ['open', 'partlyPaid', 'reserved', 'paid', 'paid'],
  owner: ['reserved', 'paid', 'paid', 'paid'],
  family: ['postponed', 'paid', 'paid', 'paid'],
};
const usualProgress: Progress[] = ['open', 'paid', 'paid', 'paid'];

const paidByBank = new Set(['owner', 'family']);

/** What each month cost, compared to the current one. */
const shares = [1.05, 0.92, 1.18, 0.98, 1.1];

const day = (date: Date) => formatISO(date, { representation: 'date' });

const reminder: PaymentWarning = {
  showWarning: true,
  title: both('A reminder is on its way', 'En purring er på vei'),
  message: both(
    'Pay this amount only if you have not paid it in your bank already.',
    'Betal dette beløpet bare hvis du ikke allerede har betalt det i banken.',
  ),
};

function createInvoices(customer: DemoCustomer, now: Date): OwnInvoice[] {
  const { totalCost, subscriptionCosts } = costsOf({ customer });
  const today = new TZDate(now, 'Europe/Oslo');
  const first = subscriptionCosts[0];
  if (!first) return [];

  return (progressOf[customer.key] ?? usualProgress).map((progress, index) => {
    const start = startOfMonth(subMonths(today, index + 1));
    const amount = Math.round(totalCost * (shares[index] ?? 1));
    const isSettled = progress === 'reserved' || progress === 'paid';
    const dueDate = addDays(today, index === 0 ? 12 : -9 - 30 * (index - 1));
    const documentId = `${first.subscriptionId}${day(start).slice(0, 7).replace('-', '')}`;
    return {
      documentId,
      documentDate: day(addDays(endOfMonth(start), 1)),
      start: day(start),
      endDate: day(isSettled ? addDays(dueDate, -1) : dueDate),
      dueDate: day(dueDate),
      originalDueDate: day(progress === 'postponed' ? addDays(dueDate, -14) : dueDate),
      amount,
      remainingAmount: isSettled ? 0 : progress === 'partlyPaid' ? Math.round(amount * 0.4) : amount,
      status: progress === 'reserved' || progress === 'paid' ? progress : dueDate < today ? 'postDue' : 'unpaid',
      accountNumber: '15062299460',
      kid: `${documentId}7`,
      canPayNow: !isSettled,
      paymentWarning: progress === 'partlyPaid' ? reminder : undefined,
      hasAvtaleGiro: paidByBank.has(customer.key),
      customerNumber: customer.customer?.customerNumber,
    };
  });
}

export function invoicesOf(customer: DemoCustomer, now: Date): OwnInvoice[] {
  customer.invoices ??= createInvoices(customer, now);
  return customer.invoices;
}

/** Below zero the customer has paid too much. */
export const balanceOf = ({ key }: DemoCustomer) => ({ outstanding: key === 'owner' ? -250 : 0 });

const postponeDays = 14;

export function postponementOf({ dueDate = '', originalDueDate, status }: OwnInvoice): PostponeInvoiceInfo {
  if (dueDate !== originalDueDate) {
    return {
      isPostponable: false,
      declinedReason: 'previouslyPostponed',
      nextPossiblePostponementDate: day(addDays(dueDate, 30)),
    };
  }
  if (status === 'postDue') return { isPostponable: false, declinedReason: 'overdue' };
  return { isPostponable: status === 'unpaid', dueDate: day(addDays(dueDate, postponeDays)) };
}

/**
 * Notes that the customer has paid: the money is reserved in her bank. The status becomes "paid" when the operator has
 * it.
 */
export function settle(invoice: OwnInvoice, now: Date) {
  Object.assign(invoice, { status: 'reserved', remainingAmount: 0, canPayNow: false, endDate: day(now) });
}
