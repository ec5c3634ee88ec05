import { type DependencyList, useMemo } from 'react';
import { failureText } from '@/foundation/failureText';
import { logger } from '@/foundation/logger';
import { mergeRecords } from '@/foundation/mergeRecords';
import { watchSession } from '../currentSession';
import { readList } from '../http/answers';
import type { RequestOptions } from '../http/http';
import type { PathValue } from '../http/paths';
import { getBankIdToken } from '../login/bankIdProof';
import { storeRef } from '../storeRef';
import { noteRead } from './changes';
import { ApiRequestActionType } from './dispatcher';
import { type ApiRequestSpec, apiRequest, createBankIdHeader, type LogMetadata, sendUntilCancelled } from './request';
import { type PromiseOptions, type PromiseOutput, useCancellable } from './requestHooks';

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';
type Parameters = Record<string, PathValue | null | undefined>;

/** Takes any function of one value; each endpoint knows the bodies and answers it deals in. */
type Step = (value: never) => unknown;
const runStep = (step: Step, value: unknown): unknown => step(value as never);

interface RequestDraft extends Omit<ApiRequestSpec, 'options' | 'secure'> {
  options?: Partial<RequestOptions>;
}

interface Settings {
  secure?: boolean;
  shouldAddBankId?: boolean;
  /** Writes records as JSON text, too, and not only texts. */
  shouldStringify?: boolean;
  shouldRefresh?: boolean;
  noError?: boolean;
  valueOnErrors?: Map<Method, unknown>;
  /** Turns the answer to a read into what `GET` gives. */
  readAnswer?: (answer: unknown) => unknown;
  errorHandler?: (error: unknown) => unknown;
  logMetadata?: LogMetadata;
}

function readQuery(query: string): [string, string][] {
  return query
    .split('&')
    .filter(Boolean)
    .map((pair) => {
      const [name = '', ...value] = pair.split('=');
      return [decodeURIComponent(name), decodeURIComponent(value.join('='))];
    });
}

/** Records and lists are copied level by level, everything else is shared. */
function copy<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(copy) as Value;
  if (value instanceof Map) return new Map([...value].map(([key, entry]) => [key, copy(entry)])) as Value;
  if (typeof value !== 'object' || value === null || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, copy(entry)])) as Value;
}

function append<Key, Entry>(lists: Map<Key, Entry[]>, key: Key, entry: Entry | undefined): void {
  if (entry) lists.set(key, [...(lists.get(key) ?? []), entry]);
}

/** Collects what one request needs. Every operation that changes the endpoint answers with the endpoint itself. */
export class EndpointBase<Answer = unknown> {
  baseUrl: string;
  searchParams: Map<string, PathValue | null | undefined>;
  bodyTransforms = new Map<Method, Step[]>();
  responseTransforms = new Map<Method, Step[]>();
  /** Keys are a method, or a method followed by "_SUCCESS" or "_ERROR". */
  routines = new Map<string, Step[]>();
  actions = new Map<Method, ApiRequestActionType[]>();
  body = new Map<Method, unknown>();
  method: Method = 'GET';

  constructor(
    url: string,
    params: Parameters = {},
    public request: RequestDraft = {},
    public settings: Settings = {},
  ) {
    const [path = '', query = ''] = url.split(/\?(.*)/s);
    this.baseUrl = path;
    this.searchParams = new Map([...readQuery(query), ...Object.entries(params)]);
  }

  get url(): string {
    const query = [...this.searchParams]
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
      .join('&');
    return query ? `${this.baseUrl}?${query}` : this.baseUrl;
  }

  get requiresBankId(): boolean {
    return Boolean(this.settings.shouldAddBankId);
  }

  /** Dispatches store actions before and after each request with this method. */
  withDispatch(method: Method, ...types: (string | ApiRequestActionType | undefined)[]): this {
    for (const type of types) {
      append(this.actions, method, typeof type === 'string' ? new ApiRequestActionType(type) : type);
    }
    return this;
  }

  clone(): this {
    const Endpoint = this.constructor as new (...args: ConstructorParameters<typeof EndpointBase>) => this;
    const clone = new Endpoint(this.url, {}, copy(this.request), copy(this.settings));
    clone.bodyTransforms = copy(this.bodyTransforms);
    clone.responseTransforms = copy(this.responseTransforms);
    clone.routines = copy(this.routines);
    clone.actions = copy(this.actions);
    clone.body = copy(this.body);
    clone.method = this.method;
    return clone;
  }

  /** The plain request, without transforms, routines, actions and failure settings. */
  asRequest(method = this.method, body: unknown = this.body.get(method)): ApiRequestSpec {
    return this.makeRequest(method, body);
  }

  private makeRequest(method: Method, body: unknown): ApiRequestSpec {
    const options = { ...this.request.options, url: this.url, method };
    const data = body === undefined ? options.data : body;
    if (data !== undefined && (method === 'POST' || method === 'PUT')) {
      options.data = this.settings.shouldStringify || typeof data === 'string' ? JSON.stringify(data) : data;
    }
    return { ...this.request, options, secure: this.settings.secure ?? true };
  }

  async fetch<Result = Answer>(
    method = this.method,
    body: unknown = this.body.get(method),
    force = false,
  ): Promise<Result> {
    const { shouldAddBankId, shouldRefresh, logMetadata, errorHandler, valueOnErrors, noError, readAnswer } =
      this.settings;
    const isSameSession = watchSession();
    if (method === 'GET') noteRead(this.url);
    const dispatchAll = (makeAction: (type: ApiRequestActionType) => { type: string }) => {
      for (const type of this.actions.get(method) ?? []) {
        try {
          if (isSameSession()) storeRef().dispatch(makeAction(type));
        } catch (error) {
          logger.error(error);
        }
      }
    };

    dispatchAll(({ requestType }) => ({ type: requestType }));
    try {
      let data = body;
      for (const transform of this.bodyTransforms.get(method) ?? []) data = await runStep(transform, data);

      const addBankId = async () => {
        if (shouldAddBankId) this.withHeaders(createBankIdHeader(await getBankIdToken()));
      };
      // The routines may still change the body in place.
      const routines = (this.routines.get(method) ?? []).map(async (routine) => runStep(routine, data));
      await Promise.all([addBankId(), Promise.allSettled(routines)]);

      const request = this.makeRequest(method, data);
      let answer = await sendUntilCancelled(request.options.cancelToken, () =>
        apiRequest(request, logMetadata, shouldRefresh || force),
      );
      if (method === 'GET' && readAnswer) answer = readAnswer(answer);
      for (const transform of this.responseTransforms.get(method) ?? []) answer = await runStep(transform, answer);

      dispatchAll(({ successType }) => ({ type: successType, payload: answer }));
      // What the server has accepted stays accepted, whatever comes of the routines.
      for (const routine of this.routines.get(`${method}_SUCCESS`) ?? []) {
        (async () => runStep(routine, answer))().catch((error) => logger.error(error));
      }
      return answer as Result;
    } catch (error) {
      dispatchAll(({ errorType }) => ({ type: errorType, error: failureText(error) }));
      for (const routine of this.routines.get(`${method}_ERROR`) ?? []) await runStep(routine, error);
      if (errorHandler) return errorHandler(error) as Result;
      if (valueOnErrors?.has(method)) return valueOnErrors.get(method) as Result;
      if (noError) return undefined as Result;
      throw error;
    }
  }

  ensureRoutines(key: string): Step[] {
    const routines = this.routines.get(key) ?? [];
    this.routines.set(key, routines);
    return routines;
  }

  onSuccess(method: Method, routine?: Step): this {
    if (routine) this.ensureRoutines(`${method}_SUCCESS`).push(routine);
    return this;
  }

  onError(method: Method, routine?: Step): this {
    if (routine) this.ensureRoutines(`${method}_ERROR`).push(routine);
    return this;
  }

  withTransform(method: Method, transform?: Step): this {
    append(this.responseTransforms, method, transform);
    return this;
  }

  withMethod<Named extends Method>(method: Named): this & { method: Named } {
    return Object.assign(this, { method });
  }

  withPostBody(body: unknown): this {
    this.body.set('POST', body);
    return this;
  }

  withPutBody(body: unknown): this {
    this.body.set('PUT', body);
    return this;
  }

  /** The transform added last runs first. */
  withBodyTransform(method: Method, transform: Step): this {
    this.bodyTransforms.set(method, [transform, ...(this.bodyTransforms.get(method) ?? [])]);
    return this;
  }

  withoutError(noError = true): this {
    this.settings.noError = noError;
    return this;
  }

  withExpectedStatuses(expectedStatuses: readonly number[]): this {
    this.request.expectedStatuses = expectedStatuses;
    return this;
  }

  withNullOn404(returnNullOn404 = true): this {
    this.request.returnNullOn404 = returnNullOn404;
    return this;
  }

  /** For a list that the operator may not know: an empty answer gives null, and not an empty list. */
  withList(isList = true): this {
    this.request.isList = isList;
    return this;
  }

  withOptions(options: Partial<RequestOptions>): this {
    this.request.options = mergeRecords(this.request.options ?? {}, options);
    return this;
  }

  withHeaders(headers?: Record<string, string>): this {
    return this.withOptions({ headers });
  }

  withBankId(shouldAddBankId = true): this {
    this.settings.shouldAddBankId = shouldAddBankId;
    return this;
  }

  withJsonContentType(): this {
    return this.withHeaders({ 'Content-Type': 'application/json' });
  }

  withTimeout(timeout = 10_000): this {
    return this.withOptions({ timeout });
  }

  withCancelToken(cancelToken?: RequestOptions['cancelToken']): this {
    return this.withOptions({ cancelToken });
  }

  withSecure(secure = true): this {
    this.settings.secure = secure;
    return this;
  }

  /** Runs before the request goes out and is waited for; its failure is ignored. */
  onRequest(method: Method, routine?: Step): this {
    if (routine) this.ensureRoutines(method).push(routine);
    return this;
  }

  // No screen uses the ones from here to the end of the class.

  withParameters(params: Parameters = {}): this {
    for (const [name, value] of Object.entries(params)) {
      if (value !== undefined && value !== null) this.searchParams.set(name, value);
    }
    return this;
  }

  withParameter(name: string, value: PathValue | null | undefined): this {
    return this.withParameters({ [name]: value });
  }

  withLogMetadata(logMetadata: LogMetadata): this {
    this.settings.logMetadata = logMetadata;
    return this;
  }

  withValueOnError(method: Method, value: unknown): this {
    this.settings.valueOnErrors = new Map(this.settings.valueOnErrors).set(method, value);
    return this;
  }

  withErrorHandler(errorHandler: (error: unknown) => unknown): this {
    this.settings.errorHandler = errorHandler;
    return this;
  }

  withLogNetworkError(shouldLogNetworkError = true): this {
    this.request.shouldLogNetworkError = shouldLogNetworkError;
    return this;
  }

  withShouldLogError(shouldLogError: (error: unknown) => boolean): this {
    this.request.shouldLogError = shouldLogError;
    return this;
  }

  withStringify(shouldStringify = true): this {
    this.settings.shouldStringify = shouldStringify;
    return this;
  }

  /** Asks past the cache of answers, which is off. */
  withRefresh(shouldRefresh = true): this {
    this.settings.shouldRefresh = shouldRefresh;
    return this;
  }
}

/** `Empty` is what a read gives when the answer has nothing in it. */
export class EndpointWithGetClass<Answer = unknown, Empty = null> extends EndpointBase<Answer> {
  /** `force` is of use only while answers are kept, which they aren't: see `ApiRequestCache`. */
  GET<Result = Answer>(force?: boolean): Promise<Result | Empty> {
    return this.fetch<Result | Empty>('GET', undefined, force);
  }

  /** Loads when the component mounts and again whenever the address or one of the dependencies changes. */
  useGet<Result = Answer>(
    dependencies: DependencyList = [],
    options?: PromiseOptions<Result | Empty>,
  ): PromiseOutput<Result | Empty> {
    return useCancellable(
      ({ isRefresh, cancelToken }) => this.clone().withCancelToken(cancelToken).GET<Result>(isRefresh),
      [this.url, ...dependencies],
      options,
    );
  }
}

export class EndpointWithPostClass<Answer = unknown, Empty = null> extends EndpointWithGetClass<Answer, Empty> {
  POST<Result = Answer>(body?: unknown): Promise<Result> {
    return this.fetch<Result>('POST', body);
  }
}

export class EndpointWithPutClass<Answer = unknown, Empty = null> extends EndpointWithPostClass<Answer, Empty> {
  PUT<Result = Answer>(body?: unknown): Promise<Result> {
    return this.fetch<Result>('PUT', body);
  }
}

export class EndpointWithDeleteClass<Answer = unknown, Empty = null> extends EndpointWithPutClass<Answer, Empty> {
  DELETE<Result = Answer>(): Promise<Result> {
    return this.fetch<Result>('DELETE');
  }
}

export class EndpointClass<Answer = unknown, Empty = null> extends EndpointWithDeleteClass<Answer, Empty> {
  /** What `GET` gives for an empty answer, most often an empty list, so that no caller has to check for null. */
  orWhenEmpty(value: Answer): EndpointClass<Answer, never> {
    this.settings.readAnswer = (answer) => (Array.isArray(value) ? readList(answer, value) : (answer ?? value));
    return this as EndpointClass<Answer, never>;
  }

  /** For what always exists: an empty answer is a failure. */
  neverEmpty(): EndpointClass<Answer, never> {
    const { readAnswer } = this.settings;
    this.settings.readAnswer = (answer) => {
      if (answer === null) throw new Error('The answer has nothing in it');
      return readAnswer ? readAnswer(answer) : answer;
    };
    return this as EndpointClass<Answer, never>;
  }
}

/** The path is relative to the API address and may carry a query. */
export function buildEndpoint<Answer = unknown>(path: string, params?: Parameters): EndpointClass<Answer> {
  return new EndpointClass(path, params);
}

/** Keeps the endpoint for as long as the arguments stay the same. */
export function useEndpoint<Args extends unknown[], Endpoint extends EndpointBase>(
  factory: (...args: Args) => Endpoint,
  ...args: Args
): Endpoint {
  return useMemo(() => factory(...args), [factory, ...args]);
}
