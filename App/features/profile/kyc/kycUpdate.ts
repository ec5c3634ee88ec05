import type { BankIdUserInfo } from '@/session/queries/generated/bankId';
import type { Customer } from '@/session/queries/generated/customer';
import type { KycDetails } from '@/session/queries/generated/kyc';
import { nationalNumber } from '@/ui/forms/entries';
import type { CustomerData } from '../customerDataRules';

/** What the form begins with; a customer may lack any of it. */
export const getCustomerData = ({ email, customerPhoneNumber, legalAddress }: Customer): CustomerData => ({
  email: email ?? '',
  contactNumber: nationalNumber(customerPhoneNumber),
  address: {
    streetAddress: legalAddress?.streetAddress ?? '',
    postCode: legalAddress?.postCode ?? '',
    city: legalAddress?.city ?? '',
  },
});

export const getFullName = ({ firstName, lastName }: BankIdUserInfo): string => `${firstName} ${lastName}`;

/** The name is always that of the person who has identified themselves. */
export const createKycUpdate = (
  { email, contactNumber, address }: CustomerData,
  { firstName, lastName }: BankIdUserInfo,
): KycDetails => ({ firstName, lastName, email, phoneNumber: contactNumber, address });
