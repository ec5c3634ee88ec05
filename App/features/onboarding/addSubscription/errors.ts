import { getHttpErrorData, getHttpErrorStatus } from '@/foundation/requestErrors';
import { AddSubscriptionResponse, VerificationCodeValidationStatus } from '@/foundation/vocabulary';
import { localizedStrings } from '@/localization';

const texts = () => localizedStrings.AddSubscription.errors;

/** What the operator says of a number that gets no code. */
function getNumberError(error: unknown): string | undefined {
  const { addSubscriptionResponse } = getHttpErrorData<{ addSubscriptionResponse?: string }>(error) ?? {};
  if (!addSubscriptionResponse) return undefined;
  switch (addSubscriptionResponse) {
    case AddSubscriptionResponse.MsisdnNotFound:
    case AddSubscriptionResponse.MsisdnNotActive:
      return texts().phone_not_found;
    case AddSubscriptionResponse.MsisdnAssigning:
      return texts().being_activated;
    default:
      return texts().general;
  }
}

/** Why no code could be sent to a phone. */
export function getAddError(error: unknown): string {
  if (!getHttpErrorStatus(error)) return texts().data_access;
  return getNumberError(error) ?? texts().unknown_error;
}

/** Why a code was not accepted. */
export function getVerifyError(error: unknown): string {
  const status = getHttpErrorStatus(error);
  if (!status) return texts().data_access;
  if (status !== 400) return texts().general;
  switch (getHttpErrorData<{ validationStatus?: string }>(error)?.validationStatus) {
    case VerificationCodeValidationStatus.Expired:
      return texts().otp_expired;
    case VerificationCodeValidationStatus.Invalid:
      return texts().wrong_otp;
    case VerificationCodeValidationStatus.NumberOfTriesExceeded:
      return texts().tries_exceeded;
    default:
      return texts().unknown_error;
  }
}

/** Why no further code could be sent. */
export function getResendError(error: unknown): string {
  const status = getHttpErrorStatus(error);
  if (!status) return texts().data_access;
  if (status === 404) return texts().phone_not_found;
  return getNumberError(error) ?? texts().general;
}
