export enum ErrorType {
  Unknown = 0,
  /** The server answered, with an error status. */
  Normal = 1,
  NetworkError = 2,
  Timeout = 3,
}

interface ErrorResponse {
  status: number;
  statusText: string;
  headers: Record<string, unknown>;
  data: unknown;
}

/** What the shared HTTP client rejects with. */
export interface RequestError extends Error {
  isRequestError: true;
  /** When the time ran out "ECONNABORTED", or "ETIMEDOUT" in a browser. */
  code?: string;
  response?: ErrorResponse;
  userFriendlyMessage?: string;
}

export function isRequestError(error: unknown): error is RequestError {
  return typeof error === 'object' && error !== null && 'isRequestError' in error && error.isRequestError === true;
}

export function markAsRequestError(error: unknown): void {
  if (typeof error === 'object' && error !== null) Object.assign(error, { isRequestError: true });
}

/** Marks the failure of a change that got no answer: it may have been made all the same. */
export const markAsUnanswered = (error: object): unknown => Object.assign(error, { isUnanswered: true });

/**
 * Whether a change got no answer. Also true for an error that was caused by such a failure and words it for the
 * customer.
 */
export function isUnanswered(error: unknown): boolean {
  if (typeof error !== 'object' || error === null) return false;
  return 'isUnanswered' in error || ('cause' in error && isUnanswered(error.cause));
}

type Failure = { response?: Partial<ErrorResponse>; code?: unknown } | null | undefined;

export function getHttpErrorType(error: unknown): ErrorType {
  if (!error) return ErrorType.Unknown;
  const { response, code } = error as NonNullable<Failure>;
  if (response) return ErrorType.Normal;
  return code === 'ECONNABORTED' || code === 'ETIMEDOUT' ? ErrorType.Timeout : ErrorType.NetworkError;
}

export function getHttpErrorStatus(error: unknown): number | undefined {
  return (error as Failure)?.response?.status || undefined;
}

/** The status of a failed request, whether it was sent by `api.x()` or by a generated query. */
const statusOf = (error: unknown): unknown =>
  getHttpErrorStatus(error) ?? (error as { status?: unknown } | null | undefined)?.status;

export const isNotFound = (error: unknown): boolean => statusOf(error) === 404;

/** Whether the operator refuses the request, and would do so again. Any other failure may pass. */
export function isRefusal(error: unknown): boolean {
  const status = statusOf(error);
  return typeof status === 'number' && status < 500;
}

/** The body that came with an error status, in the form the caller knows it to have. */
export function getHttpErrorData<T = unknown>(error: unknown): T | undefined {
  return ((error as Failure)?.response?.data as T) || undefined;
}

/** Why the server closed something to the user. */
export type ForbiddenType = 'invalidUser' | 'notAllowedForSubscriptionLogins' | 'otherError';

/** Reads the body of a 403 answer. */
export function forbiddenTypeOf(body: unknown): ForbiddenType {
  const kind = typeof body === 'object' && body !== null && 'error' in body ? body.error : undefined;
  return kind === 'invalidUser' || kind === 'notAllowedForSubscriptionLogins' ? kind : 'otherError';
}
