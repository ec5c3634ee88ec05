import { useState } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import { failureText } from '../../../foundation/failureText';
import { getHttpErrorStatus } from '../../../foundation/requestErrors';
import { useStrings } from '../../../localization';
import { apiUrls } from '../../../session/endpoints';
import { useApiRequest } from '../../../session/requestHooks';
import { isSafeStart } from '../../../session/safeAddress';

const startRequest = {
  options: { url: apiUrls.bankIdStart(), timeout: 12_000, takesText: true },
  secure: true,
  expectedStatuses: [409],
};

/**
 * Where the identification begins, empty until the operator has told; what went wrong; how to tell of a failure; and how
 * to begin anew, as an address may work but once.
 */
export function useBankIDState(
  loadErrorMessage?: string,
): [address: string, error: string, fail: (message?: string) => void, restart: () => unknown] {
  const { general_error } = useStrings().Errors;
  const [{ data, isLoading, error }, restart] = useApiRequest<unknown>(startRequest);
  const [failure, setFailure] = useState('');

  const fail = (message = '') => {
    eventTracker.track(Event.BankIdError);
    setFailure(message);
  };
  if (isSafeStart(data) && !isLoading && !error) return [data, failure, fail, restart];
  const hasNoConnection = error && !getHttpErrorStatus(error);
  const startFailure = hasNoConnection ? failureText(error) : (loadErrorMessage ?? general_error);
  return ['', isLoading ? '' : startFailure, fail, restart];
}
