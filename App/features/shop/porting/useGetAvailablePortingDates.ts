import { PortingAvailableDatesResult } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetV2SubscriptionsBySubscriptionIdPortingAvailableportingdatesQuery } from '@/session/queries/generated/subscriptions';
import { useSubscriptionById } from '@/session/store/hooks';
import { getErrorMessage } from './portingTimes';

/** The days and times that a number on its way here can be moved to. */
export function useGetAvailablePortingDates(subscriptionId: number) {
  const texts = useStrings().ChangePortingTime;
  const subscription = useSubscriptionById(subscriptionId);
  const { data: reply, isLoading } = useGetV2SubscriptionsBySubscriptionIdPortingAvailableportingdatesQuery(
    subscriptionId,
    { refetchOnMountOrArgChange: true },
  );
  if (isLoading) return { isLoading };
  if (reply?.response !== PortingAvailableDatesResult.Ok) {
    return { isLoading, error: getErrorMessage(reply?.response ?? '', texts, subscription) };
  }
  return { isLoading, portingDates: reply.availablePortingDates ?? [] };
}
