import type { Store } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { renewAll, resumeChanges } from '../requests/changes';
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

type Term = [since: number, until: number];

/** From when and until when each order and change counts that the operator may not show yet. */
function termsOf({ pendingChanges, pendingOrders, subscriptionList, eSimOrders }: RootState): Term[] {
  return [
    ...allOf(pendingChanges).map((change): Term => [change.timeOfLastOrder, endOfPendingChange(change)]),
    ...pendingOrders.orderItems.map((order): Term => [order.orderTime, endOfOrder(order)]),
    ...(subscriptionList.subscriptionOrders ?? []).map(
      (order): Term => [order.timestampInMs, endOfSubscriptionOrder(order)],
    ),
    ...(eSimOrders.pendingOrders ?? []).map((order): Term => [order.orderedAt, endOfEsimOrder(order)]),
  ];
}

const minute = 60_000;

/**
 * Loads again what was changed before a restart, and drops each order and change from the state when its time is up: it
 * would otherwise stay in the storage for ever.
 */
export function followEndings(store: Store<RootState>): void {
  store.dispatch(forgetEnded(Date.now()));
  resumeChanges(termsOf(store.getState()).map(([since]) => since));
  let timer: ReturnType<typeof setTimeout> | undefined;
  let nextEnd = Number.POSITIVE_INFINITY;
  const forgetDue = () => {
    clearTimeout(timer);
    if (nextEnd === Number.POSITIVE_INFINITY) return;
    const now = Date.now();
    if (now < nextEnd) {
      // Looks at the clock each minute, as timers stand still while the device sleeps.
      timer = setTimeout(forgetDue, Math.min(nextEnd - now, minute));
      return;
    }
    const changes = allOf(store.getState().pendingChanges);
    store.dispatch(forgetEnded(now));
    if (changes.some((change) => shouldCleanUpPendingChangeByTimestamp(change, now))) renewAll();
  };
  const followNextEnd = () => {
    const end = Math.min(...termsOf(store.getState()).map(([, until]) => until));
    if (end === nextEnd) return;
    nextEnd = end;
    forgetDue();
  };
  followNextEnd();
  store.subscribe(followNextEnd);
  AppState.addEventListener('change', forgetDue);
}
