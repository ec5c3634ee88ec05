import { isNotFound } from '../../../foundation/requestErrors';
import { useGetCustomerQuery } from '../../../session/api/generated/customer';
import { useKeptQuery } from '../../../ui/forms/useKeptRecord';

/** Somebody who has never had a subscription of their own has no record, which is no failure. */
export function useOwnCustomer() {
  const query = useKeptQuery(useGetCustomerQuery(undefined, { refetchOnMountOrArgChange: true }));
  const hasNone = isNotFound(query.error);
  return hasNone ? { ...query, data: undefined, error: undefined } : query;
}
