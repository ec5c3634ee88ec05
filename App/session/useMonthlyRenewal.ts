import { useEffect, useRef } from 'react';
import { getDateInNorway } from '../foundation/dates';
import { useNow } from '../foundation/useNow';
import { ofMonth, renewTags } from './changes';
import { useAppSelector } from './store';

/** This clock may run ahead of the operator's. */
const marginMs = 60_000;

/** Where the app stays open over the end of a month, the old one's amounts must not pass for those of the new one. */
export function useMonthlyRenewal(): void {
  const month = getDateInNorway(new Date(useNow() - marginMs)).getMonth();
  // A laptop that wakes up has no connection for a moment.
  const isOnline = useAppSelector(({ selfServiceApi }) => selfServiceApi.config.online);
  const renewedIn = useRef(month);
  useEffect(() => {
    if (!isOnline || renewedIn.current === month) return;
    renewedIn.current = month;
    renewTags(ofMonth);
  }, [isOnline, month]);
}
