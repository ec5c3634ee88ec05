import type { SubscriptionNetworkStatus } from '@/session/queries/generated/network';

/** The status of the subscription that the user has chosen, or of the first one if nothing is known of that. */
export function shownNetworkStatus(
  list: readonly SubscriptionNetworkStatus[] | null | undefined,
  chosenId: number | null,
): SubscriptionNetworkStatus['networkStatus'] | undefined {
  const chosen = list?.find(({ subscriptionId }) => subscriptionId === chosenId);
  return chosen?.networkStatus || list?.[0]?.networkStatus;
}
