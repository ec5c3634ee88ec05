import { getHttpErrorData, getHttpErrorStatus, type RequestError } from '../../../foundation/requestErrors';
import type { OrderErrorDetails } from './OrderErrorPage';

/** What the server may say about an order that it refuses. */
export interface OrderFailureBody {
  detail?: string;
  responseCode?: string;
  extendedDetails?: OrderErrorDetails | null;
  [field: string]: unknown;
}

export interface FailureTexts {
  /** For an answer with status 400. */
  customError?: string | ((body: OrderFailureBody) => string | undefined);
  /** For an answer with status 409. */
  customErrorDueToConflict?: string;
}

export interface OrderFailure {
  text: string;
  responseCode?: string;
  details?: OrderErrorDetails;
}

/** Not every body is a record: gateways answer with pages. */
function bodyOf(error: unknown): OrderFailureBody {
  const body = getHttpErrorData(error);
  return typeof body === 'object' && body !== null ? (body as OrderFailureBody) : {};
}

function textOf(error: unknown, body: OrderFailureBody, texts: FailureTexts): string {
  const status = getHttpErrorStatus(error);
  const { customError, customErrorDueToConflict } = texts;
  if (status === 400 && customError) {
    return (typeof customError === 'function' ? customError(body) : customError) ?? '';
  }
  if (status === 409 && customErrorDueToConflict) return customErrorDueToConflict;
  if (body.detail && typeof body.detail === 'string') return body.detail;
  const { userFriendlyMessage, message } = error as Partial<RequestError>;
  return userFriendlyMessage || message || '';
}

/** What to tell the user; the text may be empty. */
export function readOrderFailure(error: unknown, texts: FailureTexts = {}): OrderFailure {
  const body = bodyOf(error);
  return {
    text: textOf(error, body, texts),
    responseCode: body.responseCode,
    details: body.extendedDetails ?? undefined,
  };
}
