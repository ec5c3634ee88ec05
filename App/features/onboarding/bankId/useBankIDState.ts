import { useState } from 'react';
import { Event, eventTracker } from '@/foundation/analytics';
import { failureText } from '@/foundation/failureText';
import { getHttpErrorStatus } from '@/foundation/requestErrors';
import { useStrings } from '@/localization';
import { isSafeStart } from '@/session/http/safeAddress';
import { api } from '@/session/requests/endpoints';

/**
 * Returns the address where the identification begins, empty until the operator has answered; the text of a failure; a
 * function that notes one; and another that gets a new address, as each may work only once.
 */
export function useBankIDState(
  loadErrorMessage?: string,
): [address: string, error: string, fail: (message?: string) => void, restart: () => unknown] {
  const { general_error } = useStrings().Errors;
  const { state, busy, error, refresh: restart } = api.bankIdStart().useGet();
  const [failure, setFailure] = useState('');

  const fail = (message = '') => {
    eventTracker.track(Event.BankIdError);
    setFailure(message);
  };
  if (busy) return ['', '', fail, restart];
  if (isSafeStart(state)) return [state, failure, fail, restart];
  const hasNoConnection = error && !getHttpErrorStatus(error);
  const startFailure = hasNoConnection ? failureText(error) : (loadErrorMessage ?? general_error);
  return ['', startFailure, fail, restart];
}
