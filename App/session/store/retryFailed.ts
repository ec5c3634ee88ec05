import { isRefusal } from '@/foundation/requestErrors';
import { selfServiceApi } from '../queries/endpointApi';
import { getOperationalMessages } from '../state/emergencyAlertList';
import { storeRef } from '../storeRef';

/** When the connection is back: repeats generated queries that have failed or still fail, but not after a refusal. */
export function retryFailed(): void {
  const { dispatch, getState } = storeRef();
  const { getRunningQueriesThunk, prefetch } = selfServiceApi.util;
  const calledAt = Date.now();
  const retry = () => {
    for (const query of Object.values(getState().selfServiceApi.queries)) {
      const { status, error, startedTimeStamp = calledAt, endpointName, originalArgs } = query ?? {};
      if (status !== 'rejected' || startedTimeStamp >= calledAt || isRefusal(error)) continue;
      dispatch(prefetch(endpointName as never, originalArgs as never, { force: true }));
    }
  };
  for (const running of dispatch(getRunningQueriesThunk())) running.then(retry);
  retry();
  if (getState().emergencyAlertList.alertsError) dispatch(getOperationalMessages());
}
