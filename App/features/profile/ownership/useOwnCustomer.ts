import { isNotFound } from '../../../foundation/requestErrors';
import { useGetCustomerQuery } from '../../../session/api/generated/customer';

/** Somebody who has never had a subscription of their own has no record, which is no failure. */
export function useOwnCustomer() {
  const query = useGetCustomerQuery(undefined, { refetchOnMountOrArgChange: true });
  const hasNone = isNotFound(query.error);
  return hasNone ? { ...query, data: undefined, error: undefined } : query;
}
