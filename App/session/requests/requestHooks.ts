import { type DependencyList, useEffect, useRef } from 'react';
import { failureText } from '@/foundation/failureText';
import { type ApiRequestSpec, apiRequest, sendUntilCancelled } from './request';
import type { Run } from './runs';
import { useLoad } from './useLoad';

export interface PromiseOptions<Value> {
  preventLoadOnMount?: boolean;
  initialState?: Value;
}

export interface PromiseOutput<Value> {
  state: NonNullable<Value> | undefined;
  error: unknown;
  busy: boolean;
  /** The first run is under way. */
  isLoading: boolean;
  /** A later run is under way. */
  isRefreshing: boolean;
  /** Its failure stands in `error`, too: only callers that await the promise have to catch it. */
  refresh: () => Promise<Value>;
  /** The same record with this value in place of a missing `state`. In later renders the first value stays. */
  useDefault: (value: NonNullable<Value>) => PromiseOutput<Value> & { state: NonNullable<Value> };
}

/**
 * Runs a function when the component mounts and when a dependency changes, and holds the newest outcome. The function
 * is told whether this is a refresh, that is, any run but the first. When a dependency changes, the old value stays
 * until the new one is there: where that would mislead, give the component a key.
 */
export function usePromise<Value>(
  run: (isRefresh: boolean) => Value | Promise<Value>,
  dependencies: DependencyList = [],
  options?: PromiseOptions<Value>,
): PromiseOutput<Value> {
  return useCancellable(({ isRefresh }) => run(isRefresh), dependencies, options);
}

/** The same for a request that ends with the component: the next visit would otherwise wait for the old request. */
export function useCancellable<Value>(
  load: (run: Run) => Value | Promise<Value>,
  dependencies: DependencyList,
  { preventLoadOnMount = false, initialState }: PromiseOptions<Value> = {},
): PromiseOutput<Value> {
  const { loaded, busy, start } = useLoad(load, { isManual: preventLoadOnMount });
  const isMounting = useRef(true);
  const standIn = useRef<{ value: NonNullable<Value> }>(null);

  useEffect(() => {
    const isSkipped = isMounting.current && preventLoadOnMount;
    isMounting.current = false;
    if (!isSkipped) start();
  }, dependencies);

  const value = loaded ? loaded.answer?.value : initialState;
  const output = {
    state: (loaded?.failures ? undefined : value) ?? undefined,
    error: loaded?.error,
    busy: busy !== undefined,
    isLoading: busy === 'loading',
    isRefreshing: busy === 'refreshing',
    refresh: start,
  };
  const withDefault = (value: NonNullable<Value>) => {
    if (standIn.current === null) standIn.current = { value };
    return { ...output, useDefault: withDefault, state: output.state ?? standIn.current.value };
  };
  return { ...output, useDefault: withDefault };
}

// No screen uses the ones below.

interface ApiRequestState<Body> {
  data: Body | null | undefined;
  isSuccess: boolean;
  isLoading: boolean;
  isError: boolean;
  error: unknown;
  errorMessage: string | null;
  hasFetched: boolean;
}

interface ApiRequestOptions<Body> extends Partial<Omit<ApiRequestSpec, 'options' | 'secure'>> {
  initialData?: Body;
  autoFetch?: boolean;
}

/** Runs one request, by itself on mount unless `autoFetch` is off; a newer run replaces the one before. */
export function useApiRequest<Body = unknown>(
  request: ApiRequestSpec | undefined,
  { initialData, autoFetch = true, ...extra }: ApiRequestOptions<Body> = {},
): [ApiRequestState<Body>, exec: (url?: string) => Promise<void>] {
  const { loaded, busy, start, stop } = useLoad(
    ({ cancelToken }, url: string) => {
      const spec = { ...request, ...extra, options: { ...request?.options, url, cancelToken }, secure: true };
      return sendUntilCancelled(cancelToken, () => apiRequest<Body>(spec));
    },
    { isManual: !autoFetch },
  );
  const exec = async (url = request?.options.url) => {
    if (url === undefined) return stop();
    await start(url).catch(() => {});
  };

  useEffect(() => {
    if (autoFetch) exec();
    return stop;
  }, [autoFetch]);

  const { answer, error, failures = 0 } = loaded ?? {};
  const isError = !busy && failures > 0;
  const state = {
    data: (answer ? answer.value : initialData) ?? undefined,
    isSuccess: !!answer,
    isLoading: !!busy,
    isError,
    error: isError ? error : undefined,
    errorMessage: isError ? failureText(error) : null,
    hasFetched: !!loaded,
  };
  return [state, exec];
}

export function useGetRequest<Body = unknown>(url: string, options?: ApiRequestOptions<Body>) {
  return useApiRequest<Body>({ options: { method: 'GET', url }, secure: true }, options);
}

export function usePromiseMemo<Value>(...args: Parameters<typeof usePromise<Value>>) {
  const { state, error, busy, refresh } = usePromise(...args);
  return [state, error, busy, refresh] as const;
}

export function usePromiseAll<Value>(
  run: (isRefresh: boolean) => readonly Promise<Value>[],
  dependencies?: DependencyList,
  options?: PromiseOptions<Value[]>,
): PromiseOutput<Value[]> {
  return usePromise((isRefresh) => Promise.all(run(isRefresh)), dependencies, options);
}
