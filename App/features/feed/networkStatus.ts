import type { SubscriptionNetworkStatus } from '@/session/api/generated/network';

/** That of the subscription the user has chosen; of the first one listed while the list says nothing about it. */
export function shownNetworkStatus(
  list: readonly SubscriptionNetworkStatus[] | null | undefined,
  chosenId: number | null,
): SubscriptionNetworkStatus['networkStatus'] | undefined {
  const chosen = list?.find(({ subscriptionId }) => subscriptionId === chosenId);
  return chosen?.networkStatus || list?.[0]?.networkStatus;
}
