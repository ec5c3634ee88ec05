import { type DependencyList, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import type { CallbackRegistry } from '../foundation/callbackRegistry';
import { failureText } from '../foundation/failureText';
import { logger } from '../foundation/logger';
import { isCancellation } from './http';
import { type ApiRequestSpec, apiRequest, sendUntilCancelled } from './request';
import { useLoad } from './useLoad';

interface PromiseOptions<Value> {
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
  refresh: () => Promise<Value>;
  /** The same record, where the value of the first call stands in for a missing `state`. */
  useDefault: (value: NonNullable<Value>) => PromiseOutput<Value> & { state: NonNullable<Value> };
}

/**
 * Runs a function when the component mounts and when a dependency changes, and holds the newest outcome. The function
 * is told whether this is a refresh, that is, any run but the first.
 */
export function usePromise<Value>(
  run: (isRefresh: boolean) => Value | Promise<Value>,
  dependencies: DependencyList = [],
  { preventLoadOnMount = false, initialState }: PromiseOptions<Value> = {},
): PromiseOutput<Value> {
  const { loaded, busy, start } = useLoad(({ isRefresh }) => run(isRefresh), { isManual: preventLoadOnMount });
  const isMounting = useRef(true);
  const standIn = useRef<{ value: NonNullable<Value> }>(null);

  useEffect(() => {
    const isSkipped = isMounting.current && preventLoadOnMount;
    isMounting.current = false;
    if (!isSkipped) start().catch(() => {});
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

interface ApiRequestState<Body> {
  data: Body | null | undefined;
  isSuccess: boolean;
  isLoading: boolean;
  isError: boolean;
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
    errorMessage: isError ? failureText(error) : null,
    hasFetched: !!loaded,
  };
  return [state, exec];
}

export function useGetRequest<Body = unknown>(url: string, options?: ApiRequestOptions<Body>) {
  return useApiRequest<Body>({ options: { method: 'GET', url }, secure: true }, options);
}

export interface FetchDescription {
  url: string;
  headers?: Record<string, string>;
  returnNullOn404?: boolean;
  expectedStatuses?: readonly number[];
  /** Comes back beside the answer. */
  passThrough?: unknown;
}

export interface FetchResult<Body = unknown, PassThrough = unknown> {
  data: Body | null;
  passThrough: PassThrough;
}

interface FetchState<Response> {
  response: Response | null;
  isLoading: boolean;
  isRefreshing: boolean;
  error: unknown;
}

export interface FetchContainerProps<Response> {
  /** One description gives one result, a list gives the list of theirs. */
  fetch: FetchDescription | readonly FetchDescription[];
  children: (state: FetchState<Response> & { refresh: () => Promise<void> }) => ReactNode;
  onSuccess?: (response: Response) => void;
  /** Told false when another description begins to load, and true when a load has ended. */
  onLoadingChange?: (hasLoaded: boolean) => void;
  /** A refresh starts whenever this turns true. */
  isRefreshing?: boolean;
  onRefreshed?: () => void;
  refreshRegistry?: CallbackRegistry;
  transformError?: (error: unknown) => unknown;
}

/** Loads one or several relative addresses and draws its children with what came of it. */
export function FetchContainer<Response = FetchResult>({
  fetch,
  children,
  onSuccess,
  onLoadingChange,
  isRefreshing = false,
  onRefreshed,
  refreshRegistry,
  transformError,
}: FetchContainerProps<Response>): ReactNode {
  const subject = JSON.stringify(fetch);
  const { loaded, busy, start, settled } = useLoad(
    async ({ cancelToken }) => {
      const fetchOne = async ({ passThrough, returnNullOn404, expectedStatuses, url, headers }: FetchDescription) => {
        const options = { url, cancelToken, ...(headers && { headers }) };
        const spec = { options, secure: true, returnNullOn404, expectedStatuses };
        return { data: await sendUntilCancelled(cancelToken, () => apiRequest(spec, undefined, true)), passThrough };
      };
      try {
        const response = (await ('url' in fetch ? fetchOne(fetch) : Promise.all(fetch.map(fetchOne)))) as Response;
        if (!cancelToken.reason) onSuccess?.(response);
        return response;
      } catch (error) {
        if (isCancellation(error)) throw error;
        logger.warning(error);
        throw transformError ? transformError(error) : error;
      }
    },
    { subject },
  );

  /** A run that a newer one replaces ends together with that one. */
  const load = async () => {
    start().catch(() => {});
    await settled();
  };
  const refresh = async () => {
    await load();
    onRefreshed?.();
  };

  const shown = useRef<string>(undefined);
  const loadFirst = useEffectEvent(async () => {
    if (shown.current !== undefined) onLoadingChange?.(false);
    shown.current = subject;
    await load();
    endFirst();
  });
  const endFirst = useEffectEvent(() => {
    onLoadingChange?.(true);
    if (isRefreshing) onRefreshed?.();
  });
  useEffect(() => {
    loadFirst();
  }, [subject]);

  const wasRefreshing = useRef(isRefreshing);
  const refreshWithParent = useEffectEvent(() => {
    if (isRefreshing && !wasRefreshing.current) refresh();
    wasRefreshing.current = isRefreshing;
  });
  useEffect(() => {
    refreshWithParent();
  }, [isRefreshing]);

  /** A load that is under way brings what the screen asks for. */
  const refreshOrJoin = useEffectEvent(async () => {
    if (!busy) return refresh();
    await settled();
    onRefreshed?.();
  });
  useEffect(() => refreshRegistry?.addCallback(() => refreshOrJoin()), [refreshRegistry]);

  return children({
    response: loaded?.answer?.value ?? null,
    isLoading: !loaded,
    isRefreshing: !!busy,
    error: loaded?.error ?? null,
    refresh,
  });
}

// No screen uses the ones below yet.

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
