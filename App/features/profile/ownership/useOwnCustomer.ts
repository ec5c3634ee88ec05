import { isNotFound } from '../../../foundation/requestErrors';
import { useGetCustomerQuery } from '../../../session/api/generated/customer';
import { useFormQuery } from '../../../ui/forms/useFormRecord';

/** Somebody who has never had a subscription of their own has no record, which is no failure. */
export function useOwnCustomer() {
  const query = useFormQuery(useGetCustomerQuery(undefined, { refetchOnMountOrArgChange: true }));
  const hasNone = isNotFound(query.error);
  return hasNone ? { ...query, data: undefined, error: undefined } : query;
}
