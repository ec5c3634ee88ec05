import { fetchSubscriptionCost } from '@/features/plans';
import { failureText } from '@/foundation/failureText';
import { getPrice, getSubscriptionOfferingTypeMonthlyCost } from '@/foundation/prices';
import type { SubscriptionListItem } from '@/foundation/records';
import { usePromise } from '@/session/requests/requestHooks';

type Subscription = Pick<SubscriptionListItem, 'id' | 'isBusinessSubscription'>;

/** What the plan costs each month; nothing before the answer has come. */
export function useGetSubscriptionPrice({ id, isBusinessSubscription }: Subscription) {
  const { state: costs, error, busy, refresh } = usePromise(() => fetchSubscriptionCost(id), [id]);
  return {
    subscriptionPrice: costs && getPrice(getSubscriptionOfferingTypeMonthlyCost(costs), isBusinessSubscription),
    subscriptionPriceError: costs || busy ? undefined : failureText(error),
    retryPrice: refresh,
  };
}
