/*
 * Sends API requests through a chain of decorators and keeps track of the changes they make.
 * `apiRequest` calls `request`, which runs the routines around the extraction of the body; beneath
 * that come the access token, the sharing of identical requests, and the correlation id with
 * logging around the bare HTTP call. The answer returns the same way, and `apiRequest` then notes
 * the change and checks the body. The order matters: a repeat by the token layer passes the lower
 * layers again and so gets an id and breadcrumbs of its own.
 */
import { randomUUID } from 'expo-crypto';
import { logger } from '@/foundation/logger';
import { mergeRecords } from '@/foundation/mergeRecords';
import {
  ErrorType,
  getHttpErrorStatus,
  getHttpErrorType,
  isNotFound,
  isRequestError,
  isUnanswered,
  markAsRequestError,
  type RequestError,
} from '@/foundation/requestErrors';
import { ConfigHandler } from '../configuration/configuration';
import { watchSession } from '../currentSession';
import { readList, refuseMessage } from '../http/answers';
import {
  ApiHeaders,
  type ApiRequestSpec,
  type ApiResponse,
  apiRequestPure,
  baseUrl,
  isAbsoluteAddress,
  isCancellation,
  isOnApiHost,
} from '../http/http';
import { CachingHandler, EXPIRATIONS } from '../http/requestCache';
import {
  decorateWithExtractResponseData,
  decorateWithRoutines,
  extractCacheControl,
  RoutinesHandler,
} from '../http/routines';
import { ApiTokens } from '../login/tokens';
import { beginChange, noteChange, noteLostChange, noteRead } from './changes';
import { watchForAnswer } from './watchForAnswer';

export type { ApiRequestSpec };

export type LogMetadata = Record<string, unknown>;

/** Reports one attempt of a request. */
export class RequestLogger {
  readonly metaData: LogMetadata;

  constructor(
    readonly correlationId: string,
    readonly requestToTrack: ApiRequestSpec,
    metadata?: LogMetadata,
  ) {
    // Spread last, so the caller's metadata can replace `clientType`.
    this.metaData = { clientType: 'axios', ...metadata };
  }

  request(): void {
    const { method = 'GET' } = this.requestToTrack.options;
    logger.breadcrumb('api_request', { ...this.metaData, method, correlationId: this.correlationId });
  }

  success(): void {
    logger.breadcrumb('api_success', { ...this.metaData, correlationId: this.correlationId });
  }

  failure(error: unknown): void {
    const { metaData, correlationId } = this;
    logger.log(error, { ...metaData, correlationId, status: getHttpErrorStatus(error) });
  }
}

/**
 * Decides in order: a network error or timeout is reported if the spec or the configuration asks
 * for it; next a non-empty `expectedStatuses` settles the matter, without asking `shouldLogError`;
 * then that rule decides, and without one the error is reported.
 */
async function shouldLog(error: unknown, spec: ApiRequestSpec): Promise<boolean> {
  const { expectedStatuses, shouldLogError, shouldLogNetworkError } = spec;
  const errorType = getHttpErrorType(error);
  if (errorType === ErrorType.NetworkError || errorType === ErrorType.Timeout) {
    if (shouldLogNetworkError || (await ConfigHandler.get()).enableNetworkErrorLogging) return true;
  }
  // An error without a status counts as 0 and so as unexpected, unless the list holds 0.
  if (expectedStatuses?.length) return !expectedStatuses.includes(getHttpErrorStatus(error) ?? 0);
  return shouldLogError ? shouldLogError(error) : true;
}

const isChange = ({ options: { method = 'GET' } }: ApiRequestSpec) => method !== 'GET';

export function decorateWithCorrelationIdAndLogging(
  request: (spec: ApiRequestSpec) => Promise<ApiResponse>,
): (spec: ApiRequestSpec, metadata?: LogMetadata) => Promise<ApiResponse | null> {
  return async (spec, metadata) => {
    const correlationId = randomUUID();
    const requestLogger = new RequestLogger(correlationId, spec, metadata);
    requestLogger.request();
    const markUnanswered = isChange(spec) ? watchForAnswer(spec.options.url) : undefined;
    try {
      const headers = { [ApiHeaders.correlationId]: correlationId };
      // The id is added below the cache, after the key was made, so it does not keep identical
      // requests apart.
      const response = await request(mergeRecords(spec, { options: { headers } }));
      requestLogger.success();
      return response;
    } catch (error) {
      // Comes first, so that a cancelled request is neither reported nor turned into null.
      if (isCancellation(error)) throw error;
      if (isRequestError(error)) markUnanswered?.(error, getHttpErrorStatus(error));
      if (spec.returnNullOn404 && isNotFound(error)) return null;
      // If `shouldLogError` fails itself, the request's own error is reported all the same.
      if (await shouldLog(error, spec).catch(() => true)) {
        requestLogger.failure(error);
        markAsRequestError(error);
      }
      const { userFriendlyMessage } = error as RequestError;
      // Follows the logging, so `logger.log` is called while the technical message is still in
      // place.
      if (userFriendlyMessage) (error as RequestError).message = userFriendlyMessage;
      throw error;
    }
  };
}

export const ApiRequestCache = new CachingHandler(EXPIRATIONS);
// Only requests in flight are shared: screens show what the server says now.
ApiRequestCache.disable();

export const ApiRequestRoutines = {
  success: new RoutinesHandler<unknown>(),
  error: new RoutinesHandler<unknown>(),
};

const requestOnce = ApiRequestCache.decorate(decorateWithCorrelationIdAndLogging(apiRequestPure), {
  // Callers with the same key get the same outcome, so whatever alters the outcome below this
  // layer belongs here. `isList` is applied later, per caller, and can stay out. The text is
  // compared as it is: a missing `method` and an explicit `GET` give different keys.
  key: ({ options: { url, method, data, headers }, returnNullOn404 }) =>
    JSON.stringify({ url, method, data, headers, returnNullOn404 }),
  address: ({ options: { url } }) => (isAbsoluteAddress(url) ? url : baseUrl + url).replace(/^https?:\/\//, ''),
  lifetime(response) {
    // Checked by type and not by truthiness, so a `max-age` of 0 counts as a lifetime.
    const maxAge = response && extractCacheControl(response, true)['max-age'];
    return typeof maxAge === 'number' ? maxAge : undefined;
  },
  // The reason is there as soon as the token is cancelled, before the request has settled.
  isCancelled: ({ options: { cancelToken } }) => Boolean(cancelToken?.reason),
});

const requestWithToken = ApiTokens.decorateWithAccessToken(
  (spec, metadata?: LogMetadata, force?: boolean, lifetime?: number) => requestOnce(force, lifetime, spec, metadata),
  1,
  ({ options: { url } }) => isAbsoluteAddress(url) && isOnApiHost(url),
);

const request = decorateWithRoutines(
  decorateWithExtractResponseData(requestWithToken),
  ApiRequestRoutines.success,
  ApiRequestRoutines.error,
);

/**
 * Sends a request to the self-service API and answers with the body, or null when there is none.
 * Identical requests in flight are sent once. The metadata goes along with every breadcrumb and error report.
 */
export async function apiRequest<Body = unknown>(
  spec: ApiRequestSpec,
  metadata?: LogMetadata,
  force?: boolean,
  lifetime?: number,
): Promise<Body | null> {
  const { url, method = 'GET' } = spec.options;
  // Must be taken before sending: after a logout in between, the outcome is no longer noted.
  const isSameSession = watchSession();
  const change = isChange(spec) ? beginChange() : undefined;
  if (!change) noteRead(url);
  const body = await request(spec, metadata, force, lifetime).catch((error) => {
    // An unanswered change may have reached the server or not, so it is noted as lost. A refusal
    // that was answered is not.
    if (change && isUnanswered(error) && isSameSession()) noteLostChange(url, change);
    throw error;
  });
  // Comes before the body is checked: the server has accepted the change even if the body is then
  // rejected.
  if (change && isSameSession()) noteChange(url, change);
  if (body === '' || body === null) return null;
  if (spec.isList) return readList(body) as Body;
  return (method === 'GET' ? refuseMessage(body) : body) as Body;
}

/** Identical requests are sent once, and fail for all if one caller cancels: the others send again with this. */
export async function sendUntilCancelled<Body>(
  token: ApiRequestSpec['options']['cancelToken'],
  send: () => Promise<Body>,
): Promise<Body> {
  // Does not spin on the cancelled request, since the cache lets nobody join that one; each round
  // sends or joins a live request.
  for (;;) {
    try {
      return await send();
    } catch (error) {
      if (!isCancellation(error) || token?.reason) throw error;
    }
  }
}

/** The header for requests that need BankID; empty without a token. */
export function createBankIdHeader(token?: string | null): Record<string, string> {
  return token ? { [ApiHeaders.bankIdAuthorization]: token } : {};
}
