import { failureOf } from '@/foundation/failureOf';
import { getHttpErrorData, getHttpErrorStatus } from '@/foundation/requestErrors';
import type { OrderErrorDetails } from './OrderErrorDetails';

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

interface OrderFailure {
  title?: string;
  text: string;
  responseCode?: string;
  details?: OrderErrorDetails;
}

/** Not every body is a record: gateways answer with pages. */
function bodyOf(error: unknown): OrderFailureBody {
  const body = getHttpErrorData(error);
  return typeof body === 'object' && body !== null ? (body as OrderFailureBody) : {};
}

function textsOf(error: unknown, body: OrderFailureBody, texts: FailureTexts): Pick<OrderFailure, 'title' | 'text'> {
  const status = getHttpErrorStatus(error);
  const { customError, customErrorDueToConflict } = texts;
  if (status === 400 && customError) {
    return { text: (typeof customError === 'function' ? customError(body) : customError) ?? '' };
  }
  if (status === 409 && customErrorDueToConflict) return { text: customErrorDueToConflict };
  if (body.detail && typeof body.detail === 'string') return { text: body.detail };
  return failureOf(error);
}

/** What to tell the user; the text may be empty. */
export function readOrderFailure(error: unknown, texts: FailureTexts = {}): OrderFailure {
  const body = bodyOf(error);
  return {
    ...textsOf(error, body, texts),
    responseCode: body.responseCode,
    details: body.extendedDetails ?? undefined,
  };
}
