import {
  ErrorType,
  forbiddenTypeOf,
  getHttpErrorData,
  getHttpErrorStatus,
  getHttpErrorType,
  isRequestError,
  isUnanswered,
} from './requestErrors';
import { strings } from './strings';

export interface FailureTexts {
  title?: string;
  text: string;
}

/** How the generated queries tell of a failure; the status is a word when the server didn't answer. */
interface QueryFailure {
  status: number | string;
  data?: { title?: string; detail?: unknown } | null;
}

const isQueryFailure = (error: object): error is QueryFailure => 'status' in error && !isRequestError(error);

function queryText(status: number | string): string {
  const { Errors, ForbiddenNetworkAccess } = strings();
  switch (status) {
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

function answerText(status: number | undefined, body: unknown): string {
  const { Errors, ForbiddenNetworkAccess } = strings();
  if (!status) return Errors.general_error;
  if (status === 400) return Errors.bad_request_error;
  if (status === 403) {
    const { invalidUser, otpError, otherError } = ForbiddenNetworkAccess.message;
    return { invalidUser, notAllowedForSubscriptionLogins: otpError, otherError }[forbiddenTypeOf(body)];
  }
  if (status === 409) return Errors.conflict_error;
  return status < 500 ? Errors.request_error : Errors.server_error;
}

function requestText(error: unknown): string {
  const { Errors } = strings();
  const type = getHttpErrorType(error);
  if (type === ErrorType.Normal) return answerText(getHttpErrorStatus(error), getHttpErrorData(error));
  return type === ErrorType.Timeout ? Errors.timeout_error : Errors.network_error;
}

/** What a screen tells the customer in place of the usual words. */
export interface OwnWords {
  /** For a change that is refused because an earlier one is still under way. */
  conflict?: string;
  /** For a change without an answer, where trying again isn't safe: it may be refused, or make the change twice. */
  unanswered?: string;
}

/**
 * What to tell the customer of any failure. Of a change without an answer she is told only that it may have been made.
 * An error's `message` is meant for developers and never shown.
 */
export function failureOf(error: unknown, { conflict, unanswered }: OwnWords = {}): FailureTexts {
  const { Errors } = strings();
  if (isUnanswered(error)) return { text: unanswered ?? Errors.unanswered_change };
  if (typeof error !== 'object' || error === null) return { text: Errors.general_error };
  const isQuery = isQueryFailure(error);
  if (conflict && (isQuery ? error.status : getHttpErrorStatus(error)) === 409) return { text: conflict };
  if ('userFriendlyMessage' in error && typeof error.userFriendlyMessage === 'string') {
    return { text: error.userFriendlyMessage };
  }
  if (!isQuery) return { text: isRequestError(error) ? requestText(error) : Errors.general_error };
  const { status, data } = error;
  const detail = typeof status === 'number' && data?.detail;
  return typeof detail === 'string' && detail
    ? { title: data?.title, text: detail }
    : { title: Errors.default_error_title, text: queryText(status) };
}
