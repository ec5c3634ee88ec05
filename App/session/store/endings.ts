import type { Store } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { renewAfterEnd, resumeChanges } from '../requests/changes';
import { endOfEsimOrder } from '../state/eSimOrders';
import { forgetEnded } from '../state/forgetEnded';
import {
  endOfPendingChange,
  type IPendingChangeState,
  shouldCleanUpPendingChangeByTimestamp,
} from '../state/pendingChanges';
import { endOfOrder } from '../state/pendingOrders';
import { endOfSubscriptionOrder } from '../state/subscriptionList';
import type { RootState } from './store';

const allOf = (changes: IPendingChangeState) => Object.values(changes).flatMap((list) => list ?? []);

/** Of everything that waits for the operator: since when, and until when at the latest. */
function termsOf({ pendingChanges, pendingOrders, subscriptionList, eSimOrders }: RootState): [number, number][] {
  return [
    ...allOf(pendingChanges).map((change): [number, number] => [change.timeOfLastOrder, endOfPendingChange(change)]),
    ...pendingOrders.orderItems.map((order): [number, number] => [order.orderTime, endOfOrder(order)]),
    ...(subscriptionList.subscriptionOrders ?? []).map((order): [number, number] => [
      order.timestampInMs,
      endOfSubscriptionOrder(order),
    ]),
    ...(eSimOrders.pendingOrders ?? []).map((order): [number, number] => [order.orderedAt, endOfEsimOrder(order)]),
  ];
}

const minute = 60_000;

/**
 * Takes up what waited for the operator before a restart, and forgets everything as its time runs out: it lies in the
 * storage, too.
 */
export function followEndings(store: Store<RootState>): void {
  store.dispatch(forgetEnded(Date.now()));
  resumeChanges(termsOf(store.getState()).map(([since]) => since));
  let timer: ReturnType<typeof setTimeout> | undefined;
  let next = Number.POSITIVE_INFINITY;
  const look = () => {
    clearTimeout(timer);
    if (next === Number.POSITIVE_INFINITY) return;
    const now = Date.now();
    if (now < next) {
      // Timers stand still while the device sleeps.
      timer = setTimeout(look, Math.min(next - now, minute));
      return;
    }
    const changes = allOf(store.getState().pendingChanges);
    store.dispatch(forgetEnded(now));
    if (changes.some((change) => shouldCleanUpPendingChangeByTimestamp(change, now))) renewAfterEnd();
  };
  const follow = () => {
    const end = Math.min(...termsOf(store.getState()).map(([, until]) => until));
    if (end === next) return;
    next = end;
    look();
  };
  follow();
  store.subscribe(follow);
  AppState.addEventListener('change', look);
}
