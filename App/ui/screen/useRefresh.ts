import { useState } from 'react';
import { tellFailure } from '@/foundation/tellFailure';

/** What the `refetch` of a query ends with: it never rejects. */
interface QueryOutcome {
  isError?: boolean;
  /** After a failure, what it had brought before. */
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
 * One refresh at a time, asked for by the user: it lasts until a promise that `onRefresh` answers with has settled. When
 * that tells of queries that have failed and keep their old data, so is the user.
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
