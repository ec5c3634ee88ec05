/*
 * Prepares, checks and converts the contact details of whoever will own the new subscription.
 * getOwnerDefaults fills the form from the login and the customer record, getOwnerRules builds the
 * checks for the same fields, and the last two functions translate between the form and the
 * OwnerData that the sale screens hand on. The address is optional all the way through, and its
 * key is left out rather than set to nothing.
 */
import { hasTavikAddress } from '@/features/plans';
import type { Address, Customer, LoginUser } from '@/foundation/records';
import type { StringTypes } from '@/localization';
import { nationalNumber } from '@/ui/forms/entries';
import {
  addressValidation,
  getEmailValidationRule,
  isValidContactPhoneNumber,
  type Rules,
  required,
} from '@/ui/forms/rules';
import type { OwnerData } from '../screens';

export interface OwnerForm {
  name: string;
  email: string;
  contactNumber: string;
  /** Existing customers have one. */
  address?: Address;
}

type Owner = Pick<LoginUser, 'fullName' | 'email' | 'registeredWithPhoneNumber'>;

export function getOwnerDefaults(user: Owner, customer: Partial<Customer>): OwnerForm {
  const own = {
    name: user.fullName,
    email: user.email,
    contactNumber: nationalNumber(user.registeredWithPhoneNumber),
  };
  // Without a usable legal address the customer record is ignored altogether, so even its e-mail
  // and phone number give way to those of the login.
  if (!customer.legalAddress || !hasTavikAddress(customer)) return own;
  const { streetAddress, postCode, city } = customer.legalAddress;
  return {
    name: own.name,
    email: customer.email || own.email,
    contactNumber: nationalNumber(customer.customerPhoneNumber) || own.contactNumber,
    address: { streetAddress, postCode: postCode ?? '', city: city ?? '' },
  };
}

/**
 * The address is checked only when hasAddress is true, since spreading false adds no key.
 */
export function getOwnerRules({ OrderSubscription, FormInputs }: StringTypes, hasAddress: boolean): Rules<OwnerForm> {
  const { invalidName, invalidContactNumber } = OrderSubscription.registerForm.ownerDetailStep;
  return {
    name: [required(invalidName)],
    email: [required(FormInputs.email.errors.required), ...getEmailValidationRule(FormInputs)],
    contactNumber: [{ test: isValidContactPhoneNumber, message: invalidContactNumber }],
    ...(hasAddress && { address: addressValidation(FormInputs) }),
  };
}

/** What the customer has entered before, for the fields that she can change. */
export const fromOwnerData = ({ contactNumber, registredAddress }: OwnerData): Partial<OwnerForm> => ({
  contactNumber,
  ...(registredAddress && { address: registredAddress }),
});

export const toOwnerData = ({ email, contactNumber, address }: OwnerForm): OwnerData => ({
  email,
  contactNumber,
  ...(address && { registredAddress: address }),
});
