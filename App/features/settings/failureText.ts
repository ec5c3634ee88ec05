import { getHttpErrorStatus } from '../../foundation/requestErrors';
import { strings } from '../../foundation/strings';

/** What to tell of a failed request; an order already under way has a text of its own. */
export function failureText(error: unknown, conflict?: string): string {
  if (conflict && getHttpErrorStatus(error) === 409) return conflict;
  return (error as Partial<Error> | undefined)?.message || strings().Errors.general_error;
}
