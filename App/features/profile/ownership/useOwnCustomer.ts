import { isNotFound } from '@/foundation/requestErrors';
import { useGetCustomerQuery } from '@/session/api/generated/customer';
import { useKeptQuery, useKeptRecord } from '@/ui/forms/useKeptRecord';

/**
 * Somebody who has never had a subscription of their own has no record, which is no failure. Asking again doesn't put
 * that in doubt: what stands over the answer would be gone meanwhile.
 */
export function useOwnCustomer() {
  const query = useKeptQuery(useGetCustomerQuery(undefined, { refetchOnMountOrArgChange: true }));
  const hasNone = useKeptRecord(isNotFound(query.error) || undefined) && !query.data;
  return hasNone ? { ...query, data: undefined, error: undefined, isLoading: false } : query;
}
