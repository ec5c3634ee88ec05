import type { SubscriptionListItem } from '@/foundation/records';

/** An entry of the selector. One that the screen can't act on is shown, but can't be chosen. */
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

/** The subscription in a route's parameters, where a link may have put it as a text. */
export function subscriptionIdOf(params: unknown): number | undefined {
  const id = Number((params as { subscriptionId?: unknown } | undefined)?.subscriptionId);
  return Number.isInteger(id) && id > 0 ? id : undefined;
}
