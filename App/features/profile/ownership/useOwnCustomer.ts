import { isNotFound } from '@/foundation/requestErrors';
import { useGetCustomerQuery } from '@/session/queries/generated/customer';
import { useKeptQuery, useKeptRecord } from '@/ui/forms/useKeptRecord';

/**
 * The customer's record. Somebody who has never owned a subscription has none: that is no failure, and stays the answer
 * while it is asked for again. Otherwise a loader would take the place of the page in the meantime.
 */
export function useOwnCustomer() {
  const query = useKeptQuery(useGetCustomerQuery(undefined, { refetchOnMountOrArgChange: true }));
  const hasNone = useKeptRecord(isNotFound(query.error) || undefined) && !query.data;
  return hasNone ? { ...query, data: undefined, error: undefined, isLoading: false } : query;
}
