import type { Address, Customer } from '@/foundation/records';

type Addresses = Partial<Pick<Customer, 'legalAddress' | 'invoiceAddress'>>;

const isComplete = (address: Partial<Address> | null | undefined): boolean =>
  [address?.streetAddress, address?.postCode, address?.city].every((field) => field?.trim());

export const hasCustomerInvoiceAddress = (customer: Addresses | null | undefined): boolean =>
  isComplete(customer?.invoiceAddress);

/** Whoever has an address in the register is a customer. */
export const hasTavikAddress = (customer: Addresses | null | undefined): boolean =>
  Boolean(customer?.legalAddress?.streetAddress?.trim());

// No screen uses the ones below.

export const hasCustomerLegalAddress = (customer: Addresses | null | undefined): boolean =>
  isComplete(customer?.legalAddress);
