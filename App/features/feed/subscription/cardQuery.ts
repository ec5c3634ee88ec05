interface CachedQuery<Data> {
  data?: Data;
  isUninitialized: boolean;
  isFetching: boolean;
  isSuccess: boolean;
}

/** How a card sees a cached query: an answer that is there stays while it is renewed, also when that fails. */
export function cardQuery<Data>({ data, isUninitialized, isFetching, isSuccess }: CachedQuery<Data>) {
  const isMissing = !isUninitialized && data === undefined;
  return { data, isSuccess, isLoading: isMissing && isFetching, isError: isMissing && !isFetching };
}
