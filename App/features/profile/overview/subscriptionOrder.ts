import type { SubscriptionListItem, SubscriptionUserSettings } from '@/foundation/records';
import { sortSubscriptions } from '@/foundation/subscriptions';

type Subscriptions = readonly SubscriptionListItem[];

export const getSavedOrder = (
  subscriptions: Subscriptions,
  settings: readonly SubscriptionUserSettings[] | undefined,
): number[] => sortSubscriptions(subscriptions, settings).map(({ id }) => id);

/** Whether an order names just these subscriptions. The one that the customer has made is shown as long as it does. */
export function isOrderOf(order: readonly number[], subscriptions: Subscriptions): boolean {
  const ids = new Set(order);
  return order.length === subscriptions.length && subscriptions.every(({ id }) => ids.has(id));
}

export const moveEntry = <T>(entries: readonly T[], from: number, to: number): T[] => {
  const rest = entries.filter((_entry, index) => index !== from);
  return [...rest.slice(0, to), entries[from]!, ...rest.slice(to)];
};

export const createOrderRecord = (order: readonly number[]) =>
  order.map((subscriptionId, place) => ({ subscriptionId, order: place }));

/** Where a row lands that is dragged over so many others: it passes a neighbour once it covers half of it. */
export function getLandingPlace(count: number, from: number, rows: number): number {
  'worklet';
  return Math.max(0, Math.min(count - 1, from + Math.sign(rows) * Math.round(Math.abs(rows))));
}
