import type { Store } from '@reduxjs/toolkit';
import { resumeChanges } from './changes';
import { endOfEsimOrder } from './state/eSimOrders';
import { forgetEnded } from './state/forgetEnded';
import { endOfPendingChange } from './state/pendingChanges';
import { endOfOrder } from './state/pendingOrders';
import { endOfSubscriptionOrder } from './state/subscriptionList';
import type { RootState } from './store';

/** Of everything that waits for the operator: since when, and until when at the latest. */
function termsOf({ pendingChanges, pendingOrders, subscriptionList, eSimOrders }: RootState): [number, number][] {
  const changes = Object.values(pendingChanges).flatMap((list) => list ?? []);
  return [
    ...changes.map((change): [number, number] => [change.timeOfLastOrder, endOfPendingChange(change)]),
    ...pendingOrders.orderItems.map((order): [number, number] => [order.orderTime, endOfOrder(order)]),
    ...(subscriptionList.subscriptionOrders ?? []).map((order): [number, number] => [
      order.timestampInMs,
      endOfSubscriptionOrder(order),
    ]),
    ...(eSimOrders.pendingOrders ?? []).map((order): [number, number] => [order.orderedAt, endOfEsimOrder(order)]),
  ];
}

/** The longest time that a timer can take. */
const longestMs = 2 ** 31 - 1;

/**
 * Takes up what waited for the operator before a restart, and forgets everything as its time runs out: it lies in the
 * storage, too.
 */
export function followEndings(store: Store<RootState>): void {
  store.dispatch(forgetEnded(Date.now()));
  resumeChanges(termsOf(store.getState()).map(([since]) => since));
  let timer: ReturnType<typeof setTimeout> | undefined;
  let next = Number.POSITIVE_INFINITY;
  const follow = () => {
    const end = Math.min(...termsOf(store.getState()).map(([, until]) => until));
    if (end === next) return;
    next = end;
    clearTimeout(timer);
    if (end === Number.POSITIVE_INFINITY) return;
    timer = setTimeout(
      () => {
        next = Number.NaN;
        store.dispatch(forgetEnded(Date.now()));
      },
      Math.min(end - Date.now(), longestMs),
    );
  };
  follow();
  store.subscribe(follow);
}
