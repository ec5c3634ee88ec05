import { isRefusal } from '@/foundation/requestErrors';
import { selfServiceApi } from '../api/endpointApi';
import { getOperationalMessages } from '../state/emergencyAlertList';
import { storeRef } from '../storeRef';

/** Asks again for what the store could not get, or still fails to, for what may pass. */
export function retryFailed(): void {
  const { dispatch, getState } = storeRef();
  const { getRunningQueriesThunk, prefetch } = selfServiceApi.util;
  const now = Date.now();
  const retry = () => {
    for (const query of Object.values(getState().selfServiceApi.queries)) {
      const { status, error, startedTimeStamp = now, endpointName, originalArgs } = query ?? {};
      if (status !== 'rejected' || startedTimeStamp >= now || isRefusal(error)) continue;
      dispatch(prefetch(endpointName as never, originalArgs as never, { force: true }));
    }
  };
  for (const running of dispatch(getRunningQueriesThunk())) running.then(retry);
  retry();
  if (getState().emergencyAlertList.alertsError) dispatch(getOperationalMessages());
}
