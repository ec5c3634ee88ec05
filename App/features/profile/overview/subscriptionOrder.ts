import type { SubscriptionListItem, SubscriptionUserSettings } from '../../../foundation/records';
import { sortSubscriptions } from '../../../foundation/subscriptions';

type Subscriptions = readonly SubscriptionListItem[];

export const getSavedOrder = (
  subscriptions: Subscriptions,
  settings: readonly SubscriptionUserSettings[] | undefined,
): number[] => sortSubscriptions(subscriptions, settings).map(({ id }) => id);

/** An order holds until there are other subscriptions: what the server saves of it comes back later. */
export const isOrderOf = (order: readonly number[], subscriptions: Subscriptions): boolean =>
  order.length === subscriptions.length && subscriptions.every(({ id }) => order.includes(id));

export const moveEntry = <T>(entries: readonly T[], from: number, to: number): T[] => {
  const rest = entries.filter((_entry, index) => index !== from);
  return [...rest.slice(0, to), entries[from]!, ...rest.slice(to)];
};

export const createOrderRecord = (order: readonly number[]) =>
  order.map((subscriptionId, place) => ({ subscriptionId, order: place }));

/** Where a dragged row lands: it passes a neighbour once it covers half of it. */
export function getLandingPlace(heights: readonly number[], from: number, distance: number): number {
  'worklet';
  const step = distance < 0 ? -1 : 1;
  let left = Math.abs(distance);
  let place = from;
  for (;;) {
    const next = heights[place + step];
    if (next === undefined || left < next / 2) return place;
    left -= next;
    place += step;
  }
}
