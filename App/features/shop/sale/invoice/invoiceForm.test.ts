import type { Customer } from '@/foundation/records';
import { tables } from '@/localization/tables';
import { findFailures } from '@/ui/forms/rules';
import { getInvoiceDefaults, getInvoiceRules, getInvoiceVariant } from './invoiceForm';

jest.mock('react-native-webview', () => ({}));

const invoiceAddress = { streetAddress: 'Storgata 1', postCode: '0150', city: 'Oslo' };
const customer = (invoiceType: string, rest = {}) => ({ invoiceType, invoiceAddress, ...rest }) as Customer;
const noStreet = { invoiceAddress: { ...invoiceAddress, streetAddress: '' } };

it.each([
  ['eFaktura', customer('eFaktura', noStreet)],
  ['avtaleGiro', customer('suppress', noStreet)],
  ['newCustomer', customer('paper', noStreet)],
  ['newCustomer', {}],
  ['email', customer('email', noStreet)],
  ['paper', customer('paper')],
])('the variant is %s', (variant, record) => expect(getInvoiceVariant(record)).toBe(variant));

it('checks e-mail or address, whichever the invoices go to', () => {
  const form = getInvoiceDefaults(customer('email', noStreet), { email: '' });
  const failures = (useEmail: boolean) => findFailures(getInvoiceRules(tables.en), { ...form, useEmail });
  expect(failures(true).map(({ path }) => path)).toEqual(['email']);
  expect(failures(false).map(({ path }) => path)).toEqual(['address.streetAddress']);
});
