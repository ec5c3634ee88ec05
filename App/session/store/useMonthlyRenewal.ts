import { useEffect, useRef } from 'react';
import { getDateInNorway } from '@/foundation/dates';
import { isRefusal } from '@/foundation/requestErrors';
import { useNow } from '@/foundation/useNow';
import { selfServiceApi } from '../queries/endpointApi';
import { monthlyTags, renewTags } from '../requests/changes';
import { useAppDispatch, useAppSelector } from './store';

/** The device's clock may run ahead of the operator's, which would still answer with the old month. */
const marginMs = 60_000;

const monthAt = (time: number): number => getDateInNorway(time).getMonth();

/** The queries that tell how much is left of the month, and what it costs. */
const awaited = ['getV2Subscriptionlist', 'getCosts', 'getSubscriptionsBySubscriptionIdCosts'];

interface Outcome {
  endpointName?: string;
  isError: boolean;
  error?: unknown;
}

const isStillAwaited = ({ endpointName = '', isError, error }: Outcome): boolean =>
  awaited.includes(endpointName) && isError && !isRefusal(error);

/**
 * Loads the amounts again when a new month begins while the app is open: those of the old month would pass for the new
 * one's. What fails is tried again each minute.
 */
export function useMonthlyRenewal(): void {
  const dispatch = useAppDispatch();
  const time = useNow() - marginMs;
  // Waits for the connection, which a laptop lacks for a moment when it wakes up.
  const isOnline = useAppSelector(({ selfServiceApi }) => selfServiceApi.config.online);
  const renewedAt = useRef(time);
  useEffect(() => {
    const before = renewedAt.current;
    // The month is not worked out at the start: that sets up a time zone, and would hold up the first page.
    if (!isOnline || time === before || monthAt(time) === monthAt(before)) return;
    renewedAt.current = time;
    renewTags(monthlyTags);
    Promise.all(dispatch(selfServiceApi.util.getRunningQueriesThunk())).then((outcomes) => {
      if (outcomes.some(isStillAwaited)) renewedAt.current = before;
    });
  }, [dispatch, isOnline, time]);
}
