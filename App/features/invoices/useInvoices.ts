import { isNotFound } from '../../foundation/requestErrors';
import { useGetInvoicesQuery } from '../../session/api/generated/invoices';

/** Nothing until they are known. The operator answers 404 to whoever has none. */
export function useInvoices({ skip = false } = {}) {
  const { data, error, isLoading, refetch, fulfilledTimeStamp } = useGetInvoicesQuery(undefined, { skip });
  const hasNone = isNotFound(error);
  return { data: hasNone ? [] : data, error, isLoading, refetch, answeredAt: fulfilledTimeStamp ?? 0 };
}
