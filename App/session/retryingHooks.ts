import { reactHooksModule } from '@reduxjs/toolkit/query/react';
import { useRetryOnReconnect } from './useRetryOnReconnect';

interface Query {
  isError: boolean;
  error?: unknown;
  startedTimeStamp?: number;
  refetch: () => unknown;
}
type QueryHooks = Record<string, ((...args: unknown[]) => Query) | undefined>;

const kit = reactHooksModule();

/** The kit's own hooks, where a query that has failed is asked again with the connection. */
export const retryingHooks: typeof kit = {
  name: kit.name,
  init(api, options, context) {
    const { injectEndpoint } = kit.init(api, options, context);
    const hooks = api as unknown as QueryHooks;
    return {
      injectEndpoint(endpoint, definition) {
        injectEndpoint(endpoint, definition);
        const name = `use${endpoint.charAt(0).toUpperCase()}${endpoint.slice(1)}Query`;
        const useQuery = hooks[name];
        if (!useQuery) return;
        hooks[name] = function useRetriedQuery(...args) {
          const query = useQuery(...args);
          const { isError, error, startedTimeStamp, refetch } = query;
          useRetryOnReconnect(refetch, isError && error, startedTimeStamp);
          return query;
        };
      },
    };
  },
};
