import { useGetCustomerQuery } from '../../../session/api/generated/customer';
import { isFetchBaseQueryError } from '../../../session/endpointApi';

/** Somebody who has never had a subscription of their own has no record, which is no failure. */
export function useOwnCustomer() {
  const query = useGetCustomerQuery(undefined, { refetchOnMountOrArgChange: true });
  const hasNone = isFetchBaseQueryError(query.error) && query.error.status === 404;
  return hasNone ? { ...query, data: undefined, error: undefined } : query;
}
