interface Query {
  data?: unknown;
  error?: unknown;
  isLoading: boolean;
}

const nothingCame = new Error('The answer has nothing in it');

const reasonOf = ({ data, error, isLoading }: Query): unknown =>
  data || isLoading ? undefined : (error ?? (data === null ? nothingCame : undefined));

/**
 * Why a screen has nothing to show: the first failure among these queries. They ask for what always exists, so an empty
 * answer is one. Undefined while there is an older answer to show, or a query is loading.
 */
export const whyMissing = (...queries: readonly Query[]): unknown => queries.map(reasonOf).find(Boolean);

/** Sends those of the queries again that `whyMissing` tells a failure of. */
export function retryMissing(...queries: readonly (Query & { refetch: () => unknown })[]): void {
  for (const query of queries) if (reasonOf(query)) query.refetch();
}
