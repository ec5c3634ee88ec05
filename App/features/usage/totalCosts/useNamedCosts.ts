import { useGetCostsQuery } from '@/session/queries/generated/costs';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';

/**
 * What the month has cost. The users' names come from the list of subscriptions, which has that of a new user at once.
 */
export function useNamedCosts() {
  const query = useGetCostsQuery();
  const { data: subscriptions } = useGetV2SubscriptionlistQuery();
  const names = new Map(subscriptions?.map(({ id, username }) => [id, username]));
  const data = query.data && {
    ...query.data,
    subscriptionCosts: (query.data.subscriptionCosts ?? []).map((entry) => ({
      ...entry,
      username: names.get(entry.subscriptionId) ?? entry.username,
    })),
  };
  return { ...query, data };
}
