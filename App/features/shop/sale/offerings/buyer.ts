import { calculateAge, norwegianLegalAge } from '@/foundation/dates';
import type { LoginUser } from '@/foundation/records';
import { isNotFound } from '@/foundation/requestErrors';
import { type Customer, enhancedApi } from '@/session/queries/generated/customer';
import { dispatch } from '@/session/store/store';

export const isBelowLegalAge = ({ isBelowLegalAge, birthDate }: Pick<LoginUser, 'isBelowLegalAge' | 'birthDate'>) =>
  isBelowLegalAge ?? calculateAge(birthDate) < norwegianLegalAge;

/** Nothing but "not found" tells that somebody is no customer yet. */
export async function fetchCustomer(): Promise<Partial<Customer>> {
  const question = enhancedApi.endpoints.getCustomer.initiate(undefined, { subscribe: false, forceRefetch: true });
  const { data, error } = await dispatch(question);
  // After a failure, `data` may still hold an earlier answer.
  if (data && !error) return data;
  if (isNotFound(error)) return {};
  throw error ?? new Error('The answer has nothing in it');
}
