import { getHttpErrorStatus, type RequestError } from './requestErrors';
import { strings } from './strings';

/**
 * What to tell of a failed request; an order already under way has a text of its own. The message of any other error
 * speaks to developers.
 */
export function failureText(error: unknown, conflict?: string): string {
  if (conflict && getHttpErrorStatus(error) === 409) return conflict;
  return (error as Partial<RequestError> | null | undefined)?.userFriendlyMessage || strings().Errors.general_error;
}
