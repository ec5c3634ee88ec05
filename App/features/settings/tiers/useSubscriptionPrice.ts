import { failureText } from '../../../foundation/failureText';
import { getPrice, getSubscriptionOfferingTypeMonthlyCost } from '../../../foundation/prices';
import type { SubscriptionListItem } from '../../../foundation/records';
import { api } from '../../../session/endpoints';
import { usePromise } from '../../../session/requestHooks';

type Subscription = Pick<SubscriptionListItem, 'id' | 'isBusinessSubscription'>;

/** What the plan costs each month; nothing before the answer has come. */
export function useSubscriptionPrice({ id, isBusinessSubscription }: Subscription) {
  const { state: costs, error, busy, refresh } = usePromise(() => api.costs(id).neverEmpty().GET(), [id]);
  return {
    subscriptionPrice: costs && getPrice(getSubscriptionOfferingTypeMonthlyCost(costs), isBusinessSubscription),
    subscriptionPriceError: error && !busy ? failureText(error) : undefined,
    retryPrice: () => refresh().catch(() => {}),
  };
}
