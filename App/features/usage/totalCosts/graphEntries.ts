import { endOfMonth } from 'date-fns/endOfMonth';
import { isSameMonth } from 'date-fns/isSameMonth';
import { subMonths } from 'date-fns/subMonths';
import { toDate } from '@/foundation/dates';
import type { Invoice } from '@/session/queries/generated/invoices';

export type InvoicedMonth = Pick<Invoice, 'start' | 'amount'>;

/** The bar of one month. */
export interface GraphEntry {
  /** A moment in the month. */
  date: Date;
  /** Kroner; nothing for a month without an invoice. */
  amount?: number;
  /** 0 to 1 */
  progress: number;
  /** Last month's invoice is still being calculated. */
  waiting: boolean;
}

/** The current month and those before it back to the first invoice, the oldest first. */
export function getInvoicesAmountForGraph(
  invoices: readonly InvoicedMonth[],
  monthsBack: number,
  currentAmount: number,
  now: Date,
): GraphEntry[] {
  const firstStart = Math.min(...invoices.map(({ start }) => toDate(start).getTime()));
  const invoicedIn = (month: Date) => {
    const ofMonth = invoices.filter(({ start }) => isSameMonth(toDate(start), month));
    return ofMonth.length ? ofMonth.reduce((sum, { amount }) => sum + amount, 0) : undefined;
  };
  const invoicedMonths = Array.from({ length: monthsBack }, (_, index) => subMonths(now, monthsBack - index))
    .filter((month) => firstStart <= endOfMonth(month).getTime())
    .map((date) => ({ date, amount: invoicedIn(date) }));
  const months = [...invoicedMonths, { date: now, amount: currentAmount }];

  const largest = Math.max(...months.map(({ amount = 0 }) => amount));
  const isInvoiceDue = invoicedIn(subMonths(now, 2)) !== undefined;
  return months.map(({ date, amount = 0 }) => {
    const waiting = !amount && isInvoiceDue && isSameMonth(date, subMonths(now, 1));
    const share = largest > 0 ? Math.max(amount, 0) / largest : 0;
    return { date, amount: amount || undefined, progress: waiting ? 1 : share, waiting };
  });
}
