import type { AxiosError } from 'axios';
import { failureText } from '@/foundation/failureText';
import { logger } from '@/foundation/logger';
import {
  ErrorType,
  forbiddenTypeOf,
  getHttpErrorData,
  getHttpErrorStatus,
  getHttpErrorType,
  type RequestError,
} from '@/foundation/requestErrors';
import { localizedStrings } from '@/localization';
import { createErrorInterceptor } from '../http/http';
import { storeRef } from '../storeRef';
import { setForbiddenNetworkError } from './forbiddenNetworkError';
import { endExpiredLogin } from './login';
import { ApiTokens } from './tokens';

/** A late refusal to a customer who has logged out must not open the dialog for the next one. */
function isOfThisSession(error: unknown): boolean {
  return (error as Partial<AxiosError>).config?.isSameSession?.() ?? true;
}

function handleError(error: unknown): Promise<never> {
  if (!error) return Promise.reject(new Error(localizedStrings.Errors.unknown_error));
  if (getHttpErrorStatus(error) === 403 && isOfThisSession(error)) {
    storeRef().dispatch(setForbiddenNetworkError(forbiddenTypeOf(getHttpErrorData(error))));
  }
  (error as RequestError).userFriendlyMessage = failureText(error);
  return Promise.reject(error);
}

/** Logs the user out when the identity server no longer takes the refresh token. */
function handleRefreshFailure(error: unknown): void {
  const hasAnswer = getHttpErrorType(error) === ErrorType.Normal;
  logger.breadcrumb('failed_refresh', { message: hasAnswer ? 'Token expired' : 'Network error' });
  const body = getHttpErrorData<{ error?: unknown }>(error);
  if (getHttpErrorStatus(error) === 400 && body?.error === 'invalid_grant') {
    // Must not be awaited: the logout waits for this refresh to end, so both would hang.
    storeRef().dispatch(endExpiredLogin());
  }
  logger.info(error, { message: 'Failed to get refreshed token' });
}

const errorInterceptor = createErrorInterceptor(handleError);

/** Run once, before anything is shown. */
export function setupAllRoutines(): void {
  ApiTokens.refreshErrorRoutines.add(handleRefreshFailure);
  errorInterceptor.enable();
}
