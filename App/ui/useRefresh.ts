import { useState } from 'react';

/** One refresh at a time, asked for by the user: it lasts until a promise that `onRefresh` answers with has settled. */
export function useRefresh(onRefresh: (() => unknown) | undefined) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    if (!onRefresh || isRefreshing) return;
    setIsRefreshing(true);
    await Promise.allSettled([onRefresh()]);
    setIsRefreshing(false);
  };
  return { isRefreshing, refresh };
}
