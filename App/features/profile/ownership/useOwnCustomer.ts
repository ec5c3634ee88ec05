import { type Customer, useGetCustomerQuery } from '../../../session/api/generated/customer';
import { isFetchBaseQueryError } from '../../../session/endpointApi';

type Query = { data?: unknown; error?: unknown; isLoading: boolean };

interface OwnCustomer {
  /** Nothing for somebody who has never had a subscription of their own. */
  customer?: Customer;
  isLoading: boolean;
  /** Only while nothing is known: a customer must not be taken for a new one. */
  error?: unknown;
}

export function useOwnCustomer(): OwnCustomer {
  const { data, error, isLoading } = useGetCustomerQuery(undefined, { refetchOnMountOrArgChange: true });
  if (isFetchBaseQueryError(error) && error.status === 404) return { isLoading };
  return { customer: data, isLoading, error: failureOf({ data, error, isLoading }) };
}

/** Nothing while there is an older answer to show, or another try is under way. */
export const failureOf = ({ data, error, isLoading }: Query): unknown => (data || isLoading ? undefined : error);
