import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { formatIso8601Date, getDateInNorway } from '@/foundation/dates';
import { useNow } from '@/foundation/useNow';
import { api } from '@/session/requests/endpoints';
import { usePromise } from '@/session/requests/requestHooks';
import type { NumberParams } from '../screens';

/** When a number can be moved here. Loaded anew each day and on each return to the screen, as times run out. */
export function usePortingDates({ phoneSetupData, esimSelected }: NumberParams) {
  const today = formatIso8601Date(getDateInNorway(useNow()));
  const dates = usePromise(
    () => (phoneSetupData.isPortin ? api.availableportingdates(esimSelected).GET() : undefined),
    [esimSelected, today],
  );
  const renew = useEffectEvent(() => {
    if (dates.state) dates.refresh();
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) renew();
  }, [isFocused]);
  return dates;
}
