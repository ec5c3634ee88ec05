import type { CallbackRegistry } from '../../../foundation/callbackRegistry';

interface CachedQuery<Data> {
  data?: Data;
  isUninitialized: boolean;
  isFetching: boolean;
  isSuccess: boolean;
  refetch: () => unknown;
}

/**
 * How a card sees a cached query that the feed's refresh renews: an answer that is there stays while it is renewed,
 * also when that fails.
 */
export function useCardQuery<Data>(query: CachedQuery<Data>, refreshRegistry: CallbackRegistry) {
  const { data, isUninitialized, isFetching, isSuccess, refetch } = query;
  refreshRegistry.useRegister(() => (isUninitialized ? undefined : refetch()));
  const isMissing = !isUninitialized && data === undefined;
  return { data, isSuccess, isLoading: isMissing && isFetching, isError: isMissing && !isFetching };
}
