/*
 * Ties the shared form checks to the three fields of a customer's data. The error texts come from
 * the strings that are handed in, so the caller must build the schema anew when those change.
 */
import type { Address } from '@/foundation/records';
import type { StringTypes } from '@/localization';
import {
  getAddressWithoutNameValidationRules,
  getEmailValidationRule,
  isValidContactPhoneNumber,
  type Rules,
} from '@/ui/forms/rules';

export type CustomerData = { address: Address; email: string; contactNumber: string };

/** What a customer has to confirm about themselves now and then. */
export const kycValidationSchema = ({ FormInputs }: Pick<StringTypes, 'FormInputs'>): Rules<CustomerData> => ({
  address: getAddressWithoutNameValidationRules(FormInputs),
  email: getEmailValidationRule(FormInputs),
  contactNumber: [{ test: isValidContactPhoneNumber, message: FormInputs.phone.error }],
});
