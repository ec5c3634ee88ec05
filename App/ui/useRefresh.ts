import { useState } from 'react';
import { tellFailure } from '../foundation/tellFailure';

/** What the `refetch` of a query ends with: it never rejects. */
interface QueryOutcome {
  isError?: boolean;
  /** After a failure, what it had brought before. */
  data?: unknown;
  error?: unknown;
}

const isOutdated = ({ isError, data }: QueryOutcome) => isError && data !== undefined;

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
    const outcomes: QueryOutcome[] = ended.status === 'fulfilled' ? [ended.value].flat().map(Object) : [];
    const outdated = outcomes.find(isOutdated);
    if (outdated) tellFailure(outdated.error);
  };
  return { isRefreshing, refresh };
}
