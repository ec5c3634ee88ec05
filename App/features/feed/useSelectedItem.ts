import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { useAppSelector } from '@/session/store/store';
import { getCurrentSubscriptionId, getUserRoles } from './selection';

interface SelectedItem {
  id: number | null;
  isToBeStored: boolean;
}

/**
 * What the feed shows: a subscription, a waiting order or the owner's overview. Worked out while drawing, as the store
 * learns of it only once `FeedContent` has been drawn: taken from there, the feed would begin with the wrong cards.
 */
export function useSelectedItem(): SelectedItem {
  const { data: subscriptions } = useGetV2SubscriptionlistQuery();
  const { data, isLoading } = useGetSettingsQuery();
  const { currentSubscriptionId: storedId, subscriptionOrders } = useAppSelector((state) => state.subscriptionList);
  if (!subscriptions) return { id: storedId, isToBeStored: false };

  const settings = data?.subscriptions;
  const roles = getUserRoles(subscriptions);
  const chosen = getCurrentSubscriptionId({ ...roles, subscriptions, subscriptionOrders, settings, storedId });
  const id = chosen ?? storedId;
  return { id, isToBeStored: !isLoading && id !== storedId };
}
