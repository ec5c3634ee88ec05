import { type Dispatch, miniSerializeError, type SerializedError } from '@reduxjs/toolkit';
import {
  type BaseQueryApi,
  type BaseQueryFn,
  createApi,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
  fetchBaseQuery,
  setupListeners,
} from '@reduxjs/toolkit/query/react';
import { randomUUID } from 'expo-crypto';
import { AppState } from 'react-native';
import { logger } from '../foundation/logger';
import { maskSecrets } from '../foundation/maskSecrets';
import { getMappedLanguage, localizedStrings } from '../localization';
import { getAppInstallId } from '../platform/localStorage';
import { onNetworkChange } from '../platform/network';
import type { Tag } from './api/generated/tags';
import type { BankIdToken } from './bankId';
import { ConfigHandler } from './configuration';
import { ApiHeaders, appClientIdHeaderValue, appVersionAndBuildNumber, baseUrl, defaultTimeout } from './http';
import { keepPlus, refuseDotSegments } from './paths';
import { forbiddenTypeOf, setForbiddenNetworkError } from './state/forbiddenNetworkError';
import { ApiTokens } from './tokens';

const clientType = 'generated-endpoints';

/** Takes its text as a JSON string; every other endpoint with a bare text takes it as it stands. */
const endpointWithJsonText = 'putSubscriptionsBySubscriptionIdUserName';

/** Answers 404 for the many subscriptions without such an agreement: there is nothing to tell, and nothing amiss. */
const endpointThatMayFindNothing = 'getSubscriptionsBySubscriptionIdZurezerada';

/** The server answers with null, too, when there is nothing to list. */
const endpointsWithList = new Set([
  'getV2Subscriptionlist',
  'getInvoices',
  'getLogistics',
  'getNetworkStatus',
  'getVessaUserroles',
]);

export class EndpointApiError extends Error {
  override name = 'EndpointApiError';
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

type Outcome = Awaited<ReturnType<BaseQueryFn<FetchArgs, unknown, FetchBaseQueryError, object, FetchBaseQueryMeta>>>;

async function prepareHeaders(headers: Headers, { getState }: Pick<BaseQueryApi, 'getState'>): Promise<Headers> {
  const { bankIdToken } = getState() as { bankIdToken?: BankIdToken };
  const [{ accessToken }, installId] = await Promise.all([ApiTokens.get(), getAppInstallId()]);
  headers.set(ApiHeaders.appInstallId, installId);
  headers.set(ApiHeaders.clientId, appClientIdHeaderValue);
  headers.set(ApiHeaders.appVersion, appVersionAndBuildNumber);
  headers.set(ApiHeaders.acceptedLanguage, getMappedLanguage());
  headers.set('Accept', 'application/json');
  headers.set('Content-Type', 'application/json');
  if (accessToken) headers.set(ApiHeaders.authorization, `Bearer ${accessToken}`);
  if (bankIdToken?.bankIDAccessToken) headers.set(ApiHeaders.bankIdAuthorization, bankIdToken.bankIDAccessToken);
  return headers;
}

/** Only a query needs JSON: an error status or an accepted change counts whatever stands in the body. */
const readBody = (type: BaseQueryApi['type']) => async (response: Response) => {
  const text = await response.text();
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch (error) {
    if (response.ok && type === 'query') throw error;
    return text;
  }
};

/** Phones forget why a request was given up: when it was not the caller, the time had run out. */
const fetchWithin = (caller: AbortSignal) => async (input: RequestInfo | URL) => {
  try {
    return await fetch(input);
  } catch (error) {
    const timedOut = input instanceof Request && input.signal.aborted && !caller.aborted;
    throw timedOut ? Object.assign(new Error('The request took too long'), { name: 'TimeoutError' }) : error;
  }
};

async function shouldLog({ status }: FetchBaseQueryError): Promise<boolean> {
  if (status !== 'TIMEOUT_ERROR') return true;
  try {
    return Boolean((await ConfigHandler.get()).enableNetworkErrorLogging);
  } catch {
    return false;
  }
}

type SelfServiceQuery = BaseQueryFn<
  FetchArgs,
  unknown,
  FetchBaseQueryError | SerializedError,
  object,
  FetchBaseQueryMeta
>;

async function sendAndReport(
  sendOnce: (headers: Record<string, string>) => Promise<Outcome>,
  { endpoint, dispatch, signal }: BaseQueryApi,
): Promise<Outcome> {
  const { session } = ApiTokens;
  const isSamePerson = () => session === ApiTokens.session;
  const correlationId = randomUUID();
  const headers = { [ApiHeaders.correlationId]: correlationId };
  const trace = { clientType, correlationId, endpoint };
  logger.breadcrumb('api_request', trace);

  let outcome = await sendOnce(headers);
  // After a logout the request must not go out again in the next person's name.
  if (outcome.error?.status === 401 && isSamePerson()) {
    await ApiTokens.refresh();
    outcome = await sendOnce(headers);
  }

  const { error, meta } = outcome;
  if (error?.status === 403 && isSamePerson()) dispatch(setForbiddenNetworkError(forbiddenTypeOf(error.data)));
  if (error && !signal.aborted && (await shouldLog(error))) {
    const body = isRecord(error.data) ? (maskSecrets(error.data) as Record<string, unknown>) : {};
    const { status } = error;
    const details = { clientType, ...body, url: endpoint, status, endpoint, correlationId };
    logger.error(new EndpointApiError('api_request_error'), details);
  }
  if (meta?.response) logger.breadcrumb('api_request_success', trace);
  return outcome;
}

export function customBaseQuery({ baseUrl }: { baseUrl: string }): SelfServiceQuery {
  return async (request, api, extraOptions) => {
    const isNothing = ({ status }: Response) => status === 404 && api.endpoint === endpointThatMayFindNothing;
    const read = readBody(api.type);
    const query = fetchBaseQuery({
      baseUrl,
      timeout: defaultTimeout,
      fetchFn: fetchWithin(api.signal),
      responseHandler: async (response) => (isNothing(response) ? null : read(response)),
      validateStatus: (response) => response.ok || isNothing(response),
      prepareHeaders,
    });
    const url = keepPlus(request.url);
    const body = api.endpoint === endpointWithJsonText ? JSON.stringify(request.body) : request.body;
    try {
      refuseDotSegments(url);
      const send = async (headers: Record<string, string>) =>
        query({ ...request, url, body, headers }, api, extraOptions);
      const outcome = await sendAndReport(send, api);
      const isEmptyList = outcome.data === null && endpointsWithList.has(api.endpoint);
      return isEmptyList ? { data: [], meta: outcome.meta } : outcome;
    } catch (failure) {
      // No tokens, or none that the server takes. Thrown on, the kit would print it with the tokens it holds.
      return { error: miniSerializeError(failure) };
    }
  };
}

/** Owns no endpoints: the generated catalogues and some features add theirs when they load. */
export const selfServiceApi = createApi({
  reducerPath: 'selfServiceApi',
  baseQuery: customBaseQuery({ baseUrl }),
  // The kit's default holds a mark back until no request at all is running, which here may take half a minute.
  invalidationBehavior: 'immediately',
  // The catalogues bring theirs when they load; the type of the store's state has them all from the start.
  tagTypes: ['SubscriptionList', 'Customer'] as Tag[],
  endpoints: () => ({}),
});

const queriesByTag = { SubscriptionList: 'getV2Subscriptionlist', Customer: 'getCustomer' } as const;

const startTogetherMs = 1_000;

/**
 * For data that the other request path loads as well: makes its cached twin load again. One that has only just begun
 * brings the same news; an older one may have been answered before the change that is to be shown.
 */
export function markStale(tag: keyof typeof queriesByTag) {
  return (
    dispatch: Dispatch,
    getState: () => { selfServiceApi: ReturnType<(typeof selfServiceApi)['reducer']> },
  ): void => {
    const queries: ({ endpointName?: string; status: string; startedTimeStamp?: number } | undefined)[] = Object.values(
      getState().selfServiceApi.queries,
    );
    const hasJustBegun = queries.some(
      (query) =>
        query?.endpointName === queriesByTag[tag] &&
        query.status === 'pending' &&
        Date.now() - (query.startedTimeStamp ?? 0) < startTogetherMs,
    );
    if (!hasJustBegun) dispatch(selfServiceApi.util.invalidateTags([tag]));
  };
}

interface ProblemDetails {
  title?: string;
  detail: string;
}

export function isFetchBaseQueryError(value: unknown): value is FetchBaseQueryError {
  return isRecord(value) && 'status' in value;
}

export function isProblemDetailsError(value: unknown): value is { status: number; data: ProblemDetails } {
  if (!isRecord(value) || typeof value.status !== 'number' || !isRecord(value.data)) return false;
  const { detail } = value.data;
  return typeof detail === 'string' && detail !== '';
}

function detailFor(error: unknown): string {
  const { Errors, ForbiddenNetworkAccess } = localizedStrings;
  switch (isFetchBaseQueryError(error) && error.status) {
    case 400:
      return Errors.bad_request_error;
    case 403:
      return ForbiddenNetworkAccess.message.otherError;
    case 409:
      return Errors.conflict_error;
    case 'TIMEOUT_ERROR':
      return Errors.timeout_error;
    case 'FETCH_ERROR':
      return Errors.network_error;
    default:
      return Errors.unknown_error;
  }
}

export function getErrorDetailFallback(error: unknown): { title: string; detail: string } {
  return { title: localizedStrings.Errors.default_error_title, detail: detailFor(error) };
}

/** What a screen shows of a failed endpoint request stands in `data` of the result. */
export function getErrorWithFallback(error: unknown): { data: ProblemDetails } {
  return isProblemDetailsError(error)
    ? error
    : { ...(isRecord(error) ? error : {}), data: getErrorDetailFallback(error) };
}

let isSubscribed = false;

/** Keeps the endpoint API informed whether the app is in front and on line. */
export function setupStoreListeners(dispatch: Dispatch): () => void {
  return setupListeners(dispatch, (tell, { onFocus, onFocusLost, onOnline, onOffline }) => {
    if (isSubscribed) return () => {};
    isSubscribed = true;
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active') tell(onFocus());
      if (state === 'background') tell(onFocusLost());
    });
    const stopNetwork = onNetworkChange(({ isConnected }) => tell(isConnected ? onOnline() : onOffline()));
    return () => {
      appState.remove();
      stopNetwork();
      isSubscribed = false;
    };
  });
}
