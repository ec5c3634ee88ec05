import { PortingAvailableDatesResult } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import type { PortingDates } from '../../../session/api/generated/subscriptions';
import { api } from '../../../session/endpoints';
import { getErrorMessage } from './portingTimes';

/** The days and times that a number on its way here can be moved to. */
export function useGetAvailablePortingDates(subscriptionId: number) {
  const texts = useStrings().ChangePortingTime;
  const { state: reply, busy: isLoading } = api.portingDatesForSubscription(subscriptionId).useGet<PortingDates>();
  if (isLoading) return { isLoading };
  if (reply?.response !== PortingAvailableDatesResult.Ok) {
    return { isLoading, error: getErrorMessage(reply?.response ?? '', texts) };
  }
  return { isLoading, portingDates: reply.availablePortingDates ?? [] };
}
