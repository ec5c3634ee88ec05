import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { isNotFound } from '@/foundation/requestErrors';

interface Query {
  data?: unknown;
  isError: boolean;
  error?: unknown;
  refetch: () => unknown;
}

/** Asks again for what is missing each time the screen is shown. A 404 stays: the person is no customer. */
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
