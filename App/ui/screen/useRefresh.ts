import { useState } from 'react';
import { tellFailure } from '@/foundation/tellFailure';

/** What the `refetch` of a query answers with; it never rejects. */
interface QueryOutcome {
  isError?: boolean;
  /** After a failure, the data from before. */
  data?: unknown;
  error?: unknown;
}

const isOutdated = ({ isError, data }: QueryOutcome) => isError && data !== undefined;

/** Tells of the first of these queries that fails and keeps its old data, as soon as it does. */
export function tellOutdated(queries: readonly (QueryOutcome | PromiseLike<QueryOutcome>)[]): void {
  let hasTold = false;
  for (const query of queries) {
    Promise.resolve(query).then((outcome) => {
      if (hasTold || !isOutdated(outcome)) return;
      hasTold = true;
      tellFailure(outcome.error);
    });
  }
}

/**
 * Loads again for the customer, once at a time: it lasts until a promise that `onRefresh` answers with has settled. If
 * that answers with queries that have failed and go on showing old data, the customer is told.
 */
export function useRefresh(onRefresh: (() => unknown) | undefined) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    if (!onRefresh || isRefreshing) return;
    setIsRefreshing(true);
    const [ended] = await Promise.allSettled([onRefresh()]);
    setIsRefreshing(false);
    if (ended.status === 'fulfilled') tellOutdated([ended.value].flat().map(Object));
  };
  return { isRefreshing, refresh };
}
