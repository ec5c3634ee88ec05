import { createReducer, type PayloadAction } from '@reduxjs/toolkit';
import { logger } from '@/foundation/logger';
import { CREATE_PENDING_ESIM_ORDER, ESIM_ORDERS } from '../requests/actionTypes';
import { apiUrls } from '../requests/apiUrls';
import { ApiRequestDispatcherAction, type RequestFailure, type RequestSuccess } from '../requests/dispatcher';
import { forgetEnded } from './forgetEnded';

/** One eSIM order as the server lists it. */
export interface EsimInfo {
  icc: string;
  activationCode: string;
  simServiceType: string;
  status: string;
}

/** An eSIM order placed in the app that the server's list does not show yet. */
export interface PendingEsimOrder {
  /** The `simServiceType` ordered. */
  type: string;
  subscriptionId: number;
  /** Epoch milliseconds. */
  orderedAt: number;
  hasRead?: boolean;
  /** The ICCs that were listed when the order went out: none of them is the eSIM ordered. */
  listed?: string[];
  /** The ICC of the SIM that it takes the place of. */
  replaced?: string;
}

export interface ESimOrders {
  /** The subscription whose orders were last asked for. */
  subscriptionId: number | null;
  orders: EsimInfo[] | null;
  error: string | null;
  isLoading: boolean;
  /** Of any subscription, oldest first. */
  pendingOrders: PendingEsimOrder[] | null;
}

/** How long to wait for an eSIM to be listed. One that is on a phone before the app asks next never will be. */
const longestOrderMs = 30 * 60_000;

/** Until when the eSIM must have been listed, in epoch milliseconds. */
export const endOfEsimOrder = ({ orderedAt }: PendingEsimOrder): number => orderedAt + longestOrderMs;

export function getEsimOrders(subscriptionId: number): ApiRequestDispatcherAction {
  logger.breadcrumb('get_esim_orders');
  return new ApiRequestDispatcherAction({
    actionType: ESIM_ORDERS,
    options: { url: apiUrls.getEsims(subscriptionId) },
    secure: true,
    isList: true,
    // A 404 says that the subscription has none.
    returnNullOn404: true,
    shouldLogError: () => false,
    customValues: { subscriptionId },
  });
}

/** The orders that still wait when these eSIMs of a subscription are listed: each eSIM ends one order. */
export function stillPending(
  orders: PendingEsimOrder[],
  subscriptionId: number,
  esims: readonly Pick<EsimInfo, 'icc' | 'simServiceType'>[],
): PendingEsimOrder[] {
  return esims.reduce((pending, { icc, simServiceType }) => {
    const isFor = ({ listed = [], replaced, ...order }: PendingEsimOrder) =>
      order.subscriptionId === subscriptionId && order.type === simServiceType && ![...listed, replaced].includes(icc);
    // The newest order that this eSIM can be for: one placed when it was already listed is for another eSIM.
    const ended = pending.findLast(isFor);
    if (!ended) return pending;
    const others = pending.filter((order) => order !== ended);
    return others.map((order) => ({ ...order, listed: [...(order.listed ?? []), icc] }));
  }, orders);
}

const initialState: ESimOrders = {
  subscriptionId: null,
  orders: null,
  error: null,
  isLoading: false,
  pendingOrders: null,
};

/** Each action names its subscription: its answer may come when the app has asked for another one since. */
interface ForSubscription {
  subscriptionId: number;
}

export const eSimOrders = createReducer(initialState, (builder) =>
  builder
    .addCase(ESIM_ORDERS.requestType, (state, { subscriptionId }: ForSubscription & { type: string }) => {
      if (subscriptionId !== state.subscriptionId) state.orders = null;
      state.subscriptionId = subscriptionId;
      state.isLoading = true;
      state.error = null;
    })
    .addCase(ESIM_ORDERS.successType, (state, action: RequestSuccess<EsimInfo[] | null> & ForSubscription) => {
      const { subscriptionId } = action;
      if (subscriptionId !== state.subscriptionId) return;
      const payload = action.payload || [];
      state.isLoading = false;
      state.orders = payload;
      state.error = null;
      state.pendingOrders = state.pendingOrders && stillPending(state.pendingOrders, subscriptionId, payload);
    })
    .addCase(ESIM_ORDERS.errorType, (state, { error, subscriptionId }: RequestFailure & ForSubscription) => {
      if (subscriptionId !== state.subscriptionId) return;
      state.isLoading = false;
      state.error = error;
    })
    .addCase(
      CREATE_PENDING_ESIM_ORDER,
      (state, { payload }: PayloadAction<PendingEsimOrder, typeof CREATE_PENDING_ESIM_ORDER>) => {
        state.pendingOrders = [...(state.pendingOrders ?? []), payload];
      },
    )
    .addCase(forgetEnded, (state, { payload: now }) => {
      state.pendingOrders = state.pendingOrders?.filter((order) => now < endOfEsimOrder(order)) ?? null;
    }),
);
