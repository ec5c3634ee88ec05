import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { isNotFound } from '@/foundation/requestErrors';

interface Query {
  data?: unknown;
  isError: boolean;
  error?: unknown;
  refetch: () => unknown;
}

/** What a passing failure has taken away comes back with the next visit. Nobody becomes a customer by asking again. */
export function useRetryOnReturn(queries: readonly Query[]): void {
  const retry = useEffectEvent(() => {
    for (const { data, isError, error, refetch } of queries) {
      const isNoCustomer = isNotFound(error);
      if (data === null || (isError && !isNoCustomer)) refetch();
    }
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) retry();
  }, [isFocused]);
}
