import type { AxiosError } from 'axios';
import { logger } from '../foundation/logger';
import {
  ErrorType,
  getHttpErrorData,
  getHttpErrorStatus,
  getHttpErrorType,
  type RequestError,
} from '../foundation/requestErrors';
import { localizedStrings } from '../localization';
import { createErrorInterceptor } from './http';
import { initLogout } from './login';
import { forbiddenTypeOf, setForbiddenNetworkError } from './state/forbiddenNetworkError';
import { storeRef } from './storeRef';
import { ApiTokens } from './tokens';

function statusText(status: number | undefined, body: unknown): string {
  const { Errors, ForbiddenNetworkAccess } = localizedStrings;
  if (!status) return Errors.general_error;
  if (status === 400) return Errors.bad_request_error;
  if (status === 403) {
    const { invalidUser, otpError, otherError } = ForbiddenNetworkAccess.message;
    return { invalidUser, notAllowedForSubscriptionLogins: otpError, otherError }[forbiddenTypeOf(body)];
  }
  if (status === 409) return Errors.conflict_error;
  return status < 500 ? Errors.request_error : Errors.server_error;
}

/** What the user is told about a failed request. */
export function errorText(error: unknown): string {
  const { Errors } = localizedStrings;
  switch (getHttpErrorType(error)) {
    case ErrorType.Normal:
      return statusText(getHttpErrorStatus(error), getHttpErrorData(error));
    case ErrorType.Timeout:
      return Errors.timeout_error;
    case ErrorType.NetworkError:
      return Errors.network_error;
    case ErrorType.Unknown:
      return Errors.unknown_error;
  }
}

/** A late answer for somebody who has logged out says nothing about the next person. */
function isOfThisSession(error: unknown): boolean {
  return (error as Partial<AxiosError>).config?.isSameSession?.() ?? true;
}

function handleError(error: unknown): Promise<never> {
  if (!error) return Promise.reject(new Error(errorText(error)));
  if (getHttpErrorStatus(error) === 403 && isOfThisSession(error)) {
    storeRef().dispatch(setForbiddenNetworkError(forbiddenTypeOf(getHttpErrorData(error))));
  }
  (error as RequestError).userFriendlyMessage = errorText(error);
  return Promise.reject(error);
}

/** Logs the user out when the identity server no longer takes the refresh token. */
function handleRefreshFailure(error: unknown): void {
  const hasAnswer = getHttpErrorType(error) === ErrorType.Normal;
  logger.breadcrumb('failed_refresh', { message: hasAnswer ? 'Token expired' : 'Network error' });
  const body = getHttpErrorData<{ error?: unknown }>(error);
  if (getHttpErrorStatus(error) === 400 && body?.error === 'invalid_grant') {
    // Not waited for: the logout itself waits for the refresh that has just failed.
    storeRef().dispatch(initLogout({ revokeTokens: false, triggerLogin: false }));
  }
  logger.info(error, { message: 'Failed to get refreshed token' });
}

const errorInterceptor = createErrorInterceptor(handleError);

/** Run once, before anything is shown. */
export function setupAllRoutines(): void {
  ApiTokens.refreshErrorRoutines.add(handleRefreshFailure);
  errorInterceptor.enable();
}
