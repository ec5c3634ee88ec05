import type { SubscriptionListItem } from '@/foundation/records';

/** An entry of the selector; one that the screen cannot act on is shown but not to be chosen. */
export type ListedSubscription = SubscriptionListItem & { disabledForSelector?: boolean };
export type SubscriptionFilter = (subscription: SubscriptionListItem) => boolean;

export function listForSelector(
  subscriptions: readonly SubscriptionListItem[],
  accepts: SubscriptionFilter | undefined,
  disabledIfFiltered: boolean,
): ListedSubscription[] {
  if (!accepts) return [...subscriptions];
  if (!disabledIfFiltered) return subscriptions.filter(accepts);
  return subscriptions.map((subscription) => ({ ...subscription, disabledForSelector: !accepts(subscription) }));
}

export const eligibleOf = (listed: readonly ListedSubscription[]) =>
  listed.filter(({ disabledForSelector }) => !disabledForSelector);

/** Links carry the id as text. */
export function subscriptionIdOf(params: unknown): number | undefined {
  const id = Number((params as { subscriptionId?: unknown } | undefined)?.subscriptionId);
  return Number.isInteger(id) && id > 0 ? id : undefined;
}
