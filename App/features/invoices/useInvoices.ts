import { isNotFound } from '@/foundation/requestErrors';
import { useGetInvoicesQuery } from '@/session/queries/generated/invoices';
import { useReservations } from './invoiceChanges';

/** `data` is undefined until the invoices are known. The operator answers 404 to a customer who has none. */
export function useInvoices({ skip = false } = {}) {
  const { data, error, isLoading, refetch, fulfilledTimeStamp } = useGetInvoicesQuery(undefined, { skip });
  const withReservation = useReservations();
  const hasNone = isNotFound(error);
  return {
    data: hasNone ? [] : data?.map(withReservation),
    error,
    isLoading,
    refetch,
    answeredAt: fulfilledTimeStamp ?? 0,
  };
}
