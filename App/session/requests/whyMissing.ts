interface Query {
  data?: unknown;
  error?: unknown;
  isLoading: boolean;
}

const nothingCame = new Error('The answer has nothing in it');

const reasonOf = ({ data, error, isLoading }: Query): unknown =>
  data || isLoading ? undefined : (error ?? (data === null ? nothingCame : undefined));

/**
 * The failure to tell of queries for something that is always there: an answer with nothing in it says as little as a
 * failure. None while there is an older answer to show, or another try is under way.
 */
export const whyMissing = (...queries: readonly Query[]): unknown => queries.map(reasonOf).find(Boolean);

/** Asks again for what is missing of these. */
export function retryMissing(...queries: readonly (Query & { refetch: () => unknown })[]): void {
  for (const query of queries) if (reasonOf(query)) query.refetch();
}
