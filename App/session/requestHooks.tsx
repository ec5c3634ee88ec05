import {
  Component,
  type DependencyList,
  type ReactNode,
  useCallback,
  useEffect,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
} from 'react';
import type { CallbackRegistry } from '../foundation/callbackRegistry';
import { logger } from '../foundation/logger';
import { createCancelSource } from './http';
import { type ApiRequestSpec, apiRequest, sendUntilCancelled } from './request';

const cancelMessage = 'Operation canceled by the user.';

type CancelSource = ReturnType<typeof createCancelSource>;

interface PromiseOptions<Value> {
  preventLoadOnMount?: boolean;
  initialState?: Value;
}

export interface PromiseOutput<Value> {
  state: Value | undefined;
  error: unknown;
  busy: boolean;
  /** The first run is under way. */
  isLoading: boolean;
  /** A later run is under way. */
  isRefreshing: boolean;
  refresh: () => Promise<Value>;
  /** The same record, where the value of the first call stands in for a missing `state`. */
  useDefault: (value: Value) => PromiseOutput<Value> & { state: Value };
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
  const [busyState, setBusyState] = useState(preventLoadOnMount ? undefined : 'loading');
  const [held, setHeld] = useState<{ response?: Value; error?: unknown }>({ response: initialState });
  const newestRun = useRef(run);
  const runs = useRef({ started: 0, applied: 0 });
  const isMounting = useRef(true);
  const standIn = useRef<{ value: Value }>(null);

  useLayoutEffect(() => {
    newestRun.current = run;
  });

  const refresh = useCallback(async () => {
    const number = ++runs.current.started;
    setBusyState(number === 1 ? 'loading' : 'refreshing');
    const settle = (outcome: { response?: Value; error?: unknown }) => {
      if (number > runs.current.applied) {
        runs.current.applied = number;
        setHeld(outcome);
      }
      if (number === runs.current.started) setBusyState(undefined);
    };
    try {
      const response = await newestRun.current(number > 1);
      settle({ response });
      return response;
    } catch (error) {
      settle({ error });
      throw error;
    }
  }, []);

  useEffect(() => {
    const isSkipped = isMounting.current && preventLoadOnMount;
    isMounting.current = false;
    if (!isSkipped) refresh().catch(() => {});
  }, dependencies);

  const output = {
    state: held.response ?? undefined,
    error: held.error,
    busy: busyState !== undefined,
    isLoading: busyState === 'loading',
    isRefreshing: busyState === 'refreshing',
    refresh,
  };
  const withDefault = (value: Value) => {
    if (standIn.current === null) standIn.current = { value };
    return { ...output, useDefault: withDefault, state: output.state ?? standIn.current.value };
  };
  return { ...output, useDefault: withDefault };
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

interface ApiRequestState<Body> {
  data: Body | undefined;
  isSuccess: boolean;
  isLoading: boolean;
  isError: boolean;
  errorMessage: string | null;
  hasFetched: boolean;
}

type ApiRequestProgress<Body> =
  | { type: 'API_REQUEST' }
  | { type: 'API_REQUEST_SUCCESS'; data: Body }
  | { type: 'API_REQUEST_FAILURE'; error: unknown };

function follow<Body>(state: ApiRequestState<Body>, progress: ApiRequestProgress<Body>): ApiRequestState<Body> {
  switch (progress.type) {
    case 'API_REQUEST':
      return { ...state, isLoading: true, isError: false, errorMessage: null };
    case 'API_REQUEST_SUCCESS':
      return {
        data: progress.data,
        isSuccess: true,
        isLoading: false,
        isError: false,
        errorMessage: null,
        hasFetched: true,
      };
    case 'API_REQUEST_FAILURE': {
      const { message } = (progress.error ?? {}) as { message?: string };
      return { ...state, isLoading: false, isError: true, errorMessage: message ?? null, hasFetched: true };
    }
  }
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
  const [state, tell] = useReducer(follow<Body>, {
    data: initialData,
    isSuccess: false,
    isLoading: autoFetch,
    isError: false,
    errorMessage: null,
    hasFetched: false,
  });
  const running = useRef<CancelSource>(undefined);

  const stop = () => {
    running.current?.cancel(cancelMessage);
    running.current = undefined;
  };

  const exec = async (url = request?.options.url) => {
    stop();
    if (url === undefined) return;
    const source = createCancelSource();
    running.current = source;
    tell({ type: 'API_REQUEST' });
    const options = { ...request?.options, url, cancelToken: source.token };
    const outcome = await sendUntilCancelled(source.token, () =>
      apiRequest<Body>({ ...request, ...extra, options, secure: true }),
    ).then(
      (data) => ({ type: 'API_REQUEST_SUCCESS' as const, data }),
      (error: unknown) => ({ type: 'API_REQUEST_FAILURE' as const, error }),
    );
    if (running.current === source) tell(outcome);
  };

  useEffect(() => {
    if (autoFetch) exec();
    return stop;
  }, [autoFetch]);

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
  data: Body;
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
export class FetchContainer<Response = FetchResult> extends Component<
  FetchContainerProps<Response>,
  FetchState<Response>
> {
  override state: FetchState<Response> = { isRefreshing: true, isLoading: true, error: null, response: null };

  componentIsmounted = false;
  cancelTokenSource: CancelSource | undefined;
  unregisterRefresh: (() => void) | undefined;
  /** The newest fetch while it is under way. */
  private running: Promise<void> | undefined;

  async firstFetch(description: FetchContainerProps<Response>['fetch']): Promise<void> {
    this.safeSetState({ isLoading: true, error: null });
    await this.fetch(description, true);
    this.props.onLoadingChange?.(true);
    if (this.props.isRefreshing) this.props.onRefreshed?.();
  }

  refresh = async (): Promise<void> => {
    this.safeSetState({ isRefreshing: true });
    await this.fetch(this.props.fetch, true);
    this.props.onRefreshed?.();
  };

  /** A load that is under way brings what the screen asks for. */
  private refreshOrJoin = async (): Promise<void> => {
    if (!this.running) return this.refresh();
    await this.running;
    this.props.onRefreshed?.();
  };

  safeSetState(state: Partial<FetchState<Response>>): void {
    if (this.componentIsmounted) this.setState(state as FetchState<Response>);
  }

  cancelPreviousFetch(): void {
    this.cancelTokenSource?.cancel(cancelMessage);
  }

  /** Never fails. A fetch that a newer one replaces ends together with that one. */
  fetch(description: FetchContainerProps<Response>['fetch'], force: boolean): Promise<void> {
    this.cancelPreviousFetch();
    const source = createCancelSource();
    this.cancelTokenSource = source;
    const isReplaced = () => this.cancelTokenSource !== source;

    const fetchOne = async ({ passThrough, returnNullOn404, expectedStatuses, url, headers }: FetchDescription) => {
      const options = { url, cancelToken: source.token, ...(headers && { headers }) };
      const spec = { options, secure: true, returnNullOn404, expectedStatuses };
      return { data: await sendUntilCancelled(source.token, () => apiRequest(spec, undefined, force)), passThrough };
    };
    const load = async () => {
      try {
        const response = (await ('url' in description
          ? fetchOne(description)
          : Promise.all(description.map(fetchOne)))) as Response;
        if (source.token.reason) return;
        this.props.onSuccess?.(response);
        this.safeSetState({ response, isRefreshing: false, isLoading: false, error: null });
      } catch (error) {
        if (source.token.reason) return;
        logger.warning(error);
        const shown = this.props.transformError ? this.props.transformError(error) : error;
        this.safeSetState({ error: shown, isRefreshing: false, isLoading: false });
      }
    };
    const run = load().then(() => {
      if (isReplaced()) return this.running;
      this.running = undefined;
    });
    this.running = run;
    return run;
  }

  override componentDidMount(): void {
    this.unregisterRefresh = this.props.refreshRegistry?.addCallback(this.refreshOrJoin);
    this.componentIsmounted = true;
    this.firstFetch(this.props.fetch);
  }

  override componentDidUpdate(previous: FetchContainerProps<Response>): void {
    const { fetch, isRefreshing, onLoadingChange } = this.props;
    if (isRefreshing && !previous.isRefreshing) this.refresh();
    if (JSON.stringify(fetch) !== JSON.stringify(previous.fetch)) {
      onLoadingChange?.(false);
      this.firstFetch(fetch);
    }
  }

  override componentWillUnmount(): void {
    this.unregisterRefresh?.();
    this.cancelPreviousFetch();
    this.componentIsmounted = false;
  }

  override render(): ReactNode {
    const { response, isLoading, error, isRefreshing } = this.state;
    return this.props.children({ response, isLoading, error, refresh: this.refresh, isRefreshing });
  }
}
