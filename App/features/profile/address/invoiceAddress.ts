import deepEqual from 'fast-deep-equal';
import { InvoiceType } from '@/foundation/vocabulary';
import type { Customer } from '@/session/queries/generated/customer';

export const getsInvoicesOnPaper = ({ invoiceType }: Pick<Customer, 'invoiceType'>): boolean =>
  invoiceType === InvoiceType.Paper;

/** Whether paper invoices go to the customer's home. If so, she will want them at her next home, too. */
export const sendsInvoicesHome = (
  customer: Pick<Customer, 'invoiceType' | 'legalAddress' | 'invoiceAddress'>,
): boolean => getsInvoicesOnPaper(customer) && deepEqual(customer.legalAddress, customer.invoiceAddress);
