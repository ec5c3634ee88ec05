import { useEffect, useState } from 'react';
import { useNow } from '../../foundation/useNow';
import type { OvrinSubscriptionService } from '../../session/api/generated/subscriptions';
import {
  deletePendingChange,
  endOfPendingChange,
  getPendingChangeForKeyByItemId,
} from '../../session/state/pendingChanges';
import { useAppDispatch, useAppSelector } from '../../session/store';
import { getPendingChangeStateForOvrin, PENDING_CHANGE_KEY, shouldCleanUpPendingChangeForOvrin } from './ovrinState';

const useOvrinOrder = (subscriptionId: number) =>
  useAppSelector(({ pendingChanges }) =>
    getPendingChangeForKeyByItemId(String(subscriptionId), PENDING_CHANGE_KEY, pendingChanges),
  );

/** What is on its way: ordered in the app, until the server has caught up or the time for it has run out. */
export function usePendingOvrinState(subscriptionId: number, service: OvrinSubscriptionService | null | undefined) {
  const dispatch = useAppDispatch();
  const key = String(subscriptionId);
  const order = useOvrinOrder(subscriptionId);
  // Whoever sees first what came of an order forgets it for all; an answer from before still goes with it.
  const [last, setLast] = useState({ order, service });
  if (order && (order !== last.order || service !== last.service)) setLast({ order, service });
  const pending = order ?? (service === last.service ? last.order : undefined);
  const isOver = shouldCleanUpPendingChangeForOvrin(pending, service, useNow(pending && endOfPendingChange(pending)));
  useEffect(() => {
    if (isOver) dispatch(deletePendingChange(key, PENDING_CHANGE_KEY));
  }, [isOver, dispatch, key]);
  return getPendingChangeStateForOvrin(isOver ? undefined : pending, service);
}
