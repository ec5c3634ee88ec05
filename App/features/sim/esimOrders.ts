import type { PayloadAction } from '@reduxjs/toolkit';
import { logger } from '@/foundation/logger';
import type { SubscriptionListItem } from '@/foundation/records';
import { canFetchEsimOrders } from '@/foundation/subscriptions';
import { hurry } from '@/foundation/timers';
import { noteAccepted, useAllAccepted } from '@/session/accepted/useAccepted';
import { CREATE_PENDING_ESIM_ORDER } from '@/session/requests/actionTypes';
import { api } from '@/session/requests/endpoints';
import type { ESimActivation } from '@/session/state/eSimActivation';
import type { EsimInfo, PendingEsimOrder } from '@/session/state/eSimOrders';
import {
  addPendingChange,
  deletePendingChange,
  getPendingChangeForKeyByItemId,
  type IPendingChangeState,
} from '@/session/state/pendingChanges';
import { type AppDispatch, store } from '@/session/store/store';

/** Notes that an eSIM has been ordered, until the server lists a new one of its kind. */
export function createPendingEsimOrder(
  subscriptionId: number,
  type: string,
  known: Pick<PendingEsimOrder, 'listed' | 'replaced'> = {},
): PayloadAction<PendingEsimOrder> {
  logger.breadcrumb('create_pending_esim_order');
  return { type: CREATE_PENDING_ESIM_ORDER, payload: { type, subscriptionId, orderedAt: Date.now(), ...known } };
}

/** The ICCs of the eSIMs that are listed before another one is ordered, so that the new one can be told from them. */
export async function findListedEsims(subscription: SubscriptionListItem | undefined): Promise<string[]> {
  if (!subscription || !canFetchEsimOrders(subscription)) return [];
  const { id } = subscription;
  const answer = await hurry(api.esims(id).GET());
  const { subscriptionId, orders } = store.getState().eSimOrders;
  const known = subscriptionId === id ? orders : null;
  return (answer ?? known ?? []).map(({ icc }) => icc);
}

// An eSIM and a card can be on their way for one SIM: the eSIM counts, as it must not be ordered twice.
const successors = ['eSim', 'card'] as const;
type Successor = (typeof successors)[number];

const keyOfReplaced = (icc: string, successor: Successor) => `SIM ${icc} replaced by ${successor}`;

/** Notes what replaces a SIM, so that no screen offers to activate the old one any more. */
export const noteReplaced = (icc: string, successor: Successor): void =>
  noteAccepted(keyOfReplaced(icc, successor), false, true);

export function useSuccessorOf() {
  const withAccepted = useAllAccepted();
  return (icc: string) => successors.find((successor) => withAccepted(keyOfReplaced(icc, successor), false));
}

type Order = Pick<EsimInfo, 'icc' | 'status'>;
type Activation = ESimActivation | null | undefined;

export const eSimIsInstallable = ({ status }: Order): boolean =>
  ['notInstalled', 'installing', 'failed'].includes(status);
export const isEsimInErrorState = (order?: Order | null): boolean => order?.status === 'failed';

export const isEsimActivating = (activation: Activation, { icc }: Pick<Order, 'icc'>): boolean =>
  !!activation?.isActivating && activation.iccid === icc;
export const isEsimActivated = (activation: Activation, { icc }: Pick<Order, 'icc'>): boolean =>
  !!activation?.hasActivated && activation.iccid === icc;
export const isActivatingOtherEsim = (activation: Activation, { icc }: Pick<Order, 'icc'>): boolean =>
  !!activation?.isActivating && activation.iccid !== icc;

const replacedForOthers = 'ESIM_REPLACEMENT_FOR_OTHERS';
const secondsPerDay = 86_400;

/** The new eSIM goes to another phone, so this one need not offer to activate it. */
export function rememberReplacingEsimOnOtherPhone(dispatch: AppDispatch, subscriptionId: number): void {
  rememberReplacingEsimToThisPhone(dispatch, subscriptionId);
  const change = { id: replacedForOthers, timeOfLastOrder: Date.now(), interval: secondsPerDay };
  dispatch(addPendingChange(String(subscriptionId), change));
}

export function rememberReplacingEsimToThisPhone(dispatch: AppDispatch, subscriptionId: number): void {
  dispatch(deletePendingChange(String(subscriptionId), replacedForOthers));
}

// No screen uses the ones below.

export const hasReplacedEsimToOthers = (subscriptionId: number, pendingChanges: IPendingChangeState): boolean =>
  !!getPendingChangeForKeyByItemId(String(subscriptionId), replacedForOthers, pendingChanges);
