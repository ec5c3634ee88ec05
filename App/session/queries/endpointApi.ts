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
import { failureOf } from '@/foundation/failureOf';
import { logger } from '@/foundation/logger';
import { maskSecrets } from '@/foundation/maskSecrets';
import { forbiddenTypeOf, isNotFound, isUnanswered, type RequestError } from '@/foundation/requestErrors';
import { getMappedLanguage, localizedStrings } from '@/localization';
import { getAppInstallId } from '@/platform/localStorage';
import { onNetworkChange } from '@/platform/network';
import { unstored } from '@/platform/unstored';
import { ConfigHandler } from '../configuration/configuration';
import { endpointsWithList } from '../contract/lists';
import { tags } from '../contract/tags';
import { readList, refuseMessage, refuseWebPage } from '../http/answers';
import { ApiHeaders, appClientIdHeaderValue, appVersionAndBuildNumber, baseUrl, defaultTimeout } from '../http/http';
import { keepPlus, refuseDotSegments } from '../http/paths';
import type { BankIdToken } from '../login/bankId';
import { setForbiddenNetworkError } from '../login/forbiddenNetworkError';
import { ApiTokens } from '../login/tokens';
import { beginChange, noteChange, noteLostChange } from '../requests/changes';
import { watchForAnswer } from '../requests/watchForAnswer';
import { withAccepted } from '../state/acceptances';

const clientType = 'generated-endpoints';

/** Most subscriptions have no annual agreement and get a refusal here: it gives null, and is no fault to report. */
const endpointThatMayFindNothing = 'getSubscriptionsBySubscriptionIdZurezerada';

/** A 401 or 403 is about the login instead. */
const meansNoAgreement = (status: number) => status >= 400 && status < 500 && status !== 401 && status !== 403;

/** The operator answers 404 here for a person who is no customer yet, which is no fault to report. */
const endpointOfCustomers = 'getCustomer';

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
  for (const [name, value] of Object.entries(unstored.headers)) headers.set(name, value);
  headers.set('Accept', 'application/json');
  headers.set('Content-Type', 'application/json');
  if (accessToken) headers.set(ApiHeaders.authorization, `Bearer ${accessToken}`);
  if (bankIdToken?.bankIDAccessToken) headers.set(ApiHeaders.bankIdAuthorization, bankIdToken.bankIDAccessToken);
  return headers;
}

/** Only a query's answer has to be JSON: whether a change was accepted, or anything refused, the status tells. */
async function readBody(response: Response, { type, endpoint }: BaseQueryApi): Promise<unknown> {
  const text = await response.text();
  if (response.ok) refuseWebPage(text);
  const needsJson = response.ok && type === 'query';
  let body: unknown = null;
  try {
    if (text) body = JSON.parse(text);
  } catch (error) {
    if (needsJson) throw error;
    return text;
  }
  if (!needsJson) return body;
  return endpointsWithList.has(endpoint) ? readList(body) : refuseMessage(body);
}

/** On phones, `fetch` doesn't tell why a request was aborted. If the caller hasn't done it, the time has run out. */
const fetchWithin = (caller: AbortSignal) => async (input: RequestInfo | URL) => {
  try {
    return await fetch(input, unstored.fetchOptions);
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

type TokenFailure = SerializedError & Pick<RequestError, 'userFriendlyMessage'>;

type SelfServiceQuery = BaseQueryFn<FetchArgs, unknown, FetchBaseQueryError | TokenFailure, object, FetchBaseQueryMeta>;

async function sendAndReport(
  url: string,
  sendOnce: (headers: Record<string, string>) => Promise<Outcome>,
  { endpoint, type, dispatch, signal }: BaseQueryApi,
): Promise<Outcome> {
  const { loginNumber } = ApiTokens;
  const isSameLogin = () => loginNumber === ApiTokens.loginNumber;
  const change = type === 'mutation' ? beginChange() : undefined;
  const markUnanswered = change && watchForAnswer(url);
  const correlationId = randomUUID();
  const headers = { [ApiHeaders.correlationId]: correlationId };
  const trace = { clientType, correlationId, endpoint };
  logger.breadcrumb('api_request', trace);

  let outcome = await sendOnce(headers);
  // After a logout the request must not go out again in the next person's name.
  if (outcome.error?.status === 401 && isSameLogin()) {
    await ApiTokens.refresh();
    outcome = await sendOnce(headers);
  }

  const { error, meta } = outcome;
  if (error?.status === 403 && isSameLogin()) dispatch(setForbiddenNetworkError(forbiddenTypeOf(error.data)));
  const isNoCustomer = isNotFound(error) && endpoint === endpointOfCustomers;
  if (error && !isNoCustomer && !signal.aborted && (await shouldLog(error))) {
    const body = isRecord(error.data) ? (maskSecrets(error.data) as Record<string, unknown>) : {};
    const { status } = error;
    const details = { clientType, ...body, url: endpoint, status, endpoint, correlationId };
    logger.error(new EndpointApiError('api_request_error'), details);
  }
  if (meta?.response) logger.breadcrumb('api_request_success', trace);
  if (error) markUnanswered?.(error, error.status);
  if (change && !error && isSameLogin()) noteChange(url, change);
  if (change && isUnanswered(error) && isSameLogin()) noteLostChange(url, change);
  return outcome;
}

export function customBaseQuery({ baseUrl }: { baseUrl: string }): SelfServiceQuery {
  return async (request, api, extraOptions) => {
    const isNothing = ({ status }: Response) => meansNoAgreement(status) && api.endpoint === endpointThatMayFindNothing;
    const query = fetchBaseQuery({
      baseUrl,
      timeout: defaultTimeout,
      fetchFn: fetchWithin(api.signal),
      responseHandler: async (response) => (isNothing(response) ? null : readBody(response, api)),
      validateStatus: (response) => response.ok || isNothing(response),
      prepareHeaders,
    });
    const url = keepPlus(request.url);
    // RTK Query turns only records and lists into JSON, and would send a text without its quotes.
    const body = typeof request.body === 'object' ? request.body : JSON.stringify(request.body);
    try {
      refuseDotSegments(url);
      const send = async (headers: Record<string, string>) =>
        query({ ...request, url, body, headers }, api, extraOptions);
      const outcome = await sendAndReport(url, send, api);
      return outcome.error ? outcome : { ...outcome, data: withAccepted(api.queryCacheKey, outcome.data) };
    } catch (failure) {
      // No tokens, or the server refuses them. If this was thrown, RTK Query would print it, with the tokens in it.
      const { userFriendlyMessage = localizedStrings.Errors.unknown_error } = Object(failure) as Partial<RequestError>;
      return { error: { ...miniSerializeError(failure), userFriendlyMessage } };
    }
  };
}

/** Owns no endpoints: the generated catalogues and some features add theirs when they load. */
export const selfServiceApi = createApi({
  reducerPath: 'selfServiceApi',
  baseQuery: customBaseQuery({ baseUrl }),
  // By default RTK Query renews old answers only when no other request is running, which may take half a minute.
  invalidationBehavior: 'immediately',
  tagTypes: tags,
  endpoints: () => ({}),
});

let isSubscribed = false;

/** Tells RTK Query when the app comes to the front or leaves it, and when the connection is lost or back. */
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

// No screen uses the ones below.

export function isFetchBaseQueryError(value: unknown): value is FetchBaseQueryError {
  return isRecord(value) && 'status' in value;
}

interface ProblemDetails {
  title?: string;
  detail: string;
}

/** Whether the server itself tells what went wrong. */
export function isProblemDetailsError(value: unknown): value is { status: number; data: ProblemDetails } {
  if (!isRecord(value) || typeof value.status !== 'number' || !isRecord(value.data)) return false;
  const { detail } = value.data;
  return typeof detail === 'string' && detail !== '';
}

/** What to tell the customer where the server doesn't say. */
export function getErrorDetailFallback(error: unknown): { title: string; detail: string } {
  const { text } = failureOf({ status: undefined, ...(isRecord(error) && error), data: undefined });
  return { title: localizedStrings.Errors.default_error_title, detail: text };
}

/** Gives any failure a title and a text, in the form that the server's own explanations have. */
export function getErrorWithFallback(error: unknown): { data: ProblemDetails } {
  if (isProblemDetailsError(error)) return error;
  return { ...(isRecord(error) && error), data: getErrorDetailFallback(error) };
}
