import type { Address, Customer } from '@/foundation/records';

type Addresses = Partial<Pick<Customer, 'legalAddress' | 'invoiceAddress'>>;

const isComplete = (address: Partial<Address> | null | undefined): boolean =>
  [address?.streetAddress, address?.postCode, address?.city].every((field) => field?.trim());

export const hasCustomerInvoiceAddress = (customer: Addresses | null | undefined): boolean =>
  isComplete(customer?.invoiceAddress);

/** Whether somebody is a customer already: only of customers does the operator have an address. */
export const hasTavikAddress = (customer: Addresses | null | undefined): boolean =>
  Boolean(customer?.legalAddress?.streetAddress?.trim());

// No screen uses the ones below.

export const hasCustomerLegalAddress = (customer: Addresses | null | undefined): boolean =>
  isComplete(customer?.legalAddress);
