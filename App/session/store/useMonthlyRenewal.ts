import { useEffect, useRef } from 'react';
import { getDateInNorway } from '@/foundation/dates';
import { isRefusal } from '@/foundation/requestErrors';
import { useNow } from '@/foundation/useNow';
import { selfServiceApi } from '../api/endpointApi';
import { ofMonth, renewTags } from '../requests/changes';
import { useAppDispatch, useAppSelector } from './store';

/** This clock may run ahead of the operator's. */
const marginMs = 60_000;

/** What tells how much is left of the month, and what it costs. */
const awaited = ['getV2Subscriptionlist', 'getCosts', 'getSubscriptionsBySubscriptionIdCosts'];

interface Outcome {
  endpointName?: string;
  isError: boolean;
  error?: unknown;
}

const isStillAwaited = ({ endpointName = '', isError, error }: Outcome): boolean =>
  awaited.includes(endpointName) && isError && !isRefusal(error);

/**
 * Where the app stays open over the end of a month, the old one's amounts must not pass for those of the new one. What
 * isn't answered is asked for again each minute.
 */
export function useMonthlyRenewal(): void {
  const dispatch = useAppDispatch();
  const now = useNow();
  const month = getDateInNorway(now - marginMs).getMonth();
  // A laptop that wakes up has no connection for a moment.
  const isOnline = useAppSelector(({ selfServiceApi }) => selfServiceApi.config.online);
  const renewedIn = useRef<number | undefined>(month);
  useEffect(() => {
    if (!isOnline || renewedIn.current === month) return;
    renewedIn.current = month;
    renewTags(ofMonth);
    Promise.all(dispatch(selfServiceApi.util.getRunningQueriesThunk())).then((outcomes) => {
      if (outcomes.some(isStillAwaited)) renewedIn.current = undefined;
    });
  }, [dispatch, isOnline, now]);
}
