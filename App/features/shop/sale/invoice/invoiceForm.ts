import { hasCustomerInvoiceAddress } from '@/features/plans';
import { type Address, type Customer, emptyAddress } from '@/foundation/records';
import { InvoiceType } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import { addressValidation, getEmailValidationRule, type Rules, required } from '@/ui/forms/rules';
import type { InvoiceData, OwnerData } from '../screens';

export interface InvoiceForm {
  useEmail: boolean;
  email: string;
  address: Address;
}

type InvoiceCustomer = Partial<Customer>;
export type InvoiceVariant = 'eFaktura' | 'avtaleGiro' | 'newCustomer' | 'email' | 'paper';

/** Which form about the invoices the customer gets. */
export function getInvoiceVariant(customer: InvoiceCustomer): InvoiceVariant {
  if (customer.invoiceType === InvoiceType.Efaktura) return 'eFaktura';
  if (customer.invoiceType === InvoiceType.Suppress) return 'avtaleGiro';
  if (customer.invoiceType === InvoiceType.Email) return 'email';
  return hasCustomerInvoiceAddress(customer) ? 'paper' : 'newCustomer';
}

export const getInvoiceDefaults = (
  customer: InvoiceCustomer,
  { email }: Pick<OwnerData, 'email'>,
  entered?: InvoiceData,
): InvoiceForm => ({
  useEmail: entered?.useEmail ?? customer.invoiceType === InvoiceType.Email,
  email: entered?.email || customer.invoiceEmail || email,
  address: { ...emptyAddress, ...customer.invoiceAddress, ...entered?.address },
});

/** Checks the e-mail or the address, whichever the invoices go to. */
export const getInvoiceRules =
  ({ FormInputs }: StringTypes) =>
  ({ useEmail }: InvoiceForm): Rules<InvoiceForm> =>
    useEmail
      ? { email: [required(FormInputs.email.errors.required), ...getEmailValidationRule(FormInputs)] }
      : { address: addressValidation(FormInputs) };

const partsOf = ({ streetAddress, postCode, city }: Partial<Address>) => ({ streetAddress, postCode, city });

export const toInvoiceData = ({ useEmail, email, address }: InvoiceForm): InvoiceData => ({
  useEmail,
  email,
  address: partsOf(address),
});

/** For a customer whose invoices go through her bank: that stays as agreed there. */
export const getBankData = ({ invoiceType, invoiceAddress }: InvoiceCustomer): InvoiceData => ({
  isEfaktura: invoiceType === InvoiceType.Efaktura,
  isAvtaleGiro: invoiceType === InvoiceType.Suppress,
  useEmail: false,
  email: null,
  address: partsOf(invoiceAddress ?? {}),
});
