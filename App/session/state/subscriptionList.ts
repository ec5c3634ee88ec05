import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SubscriptionListItem } from '@/foundation/records';
import {
  ADD_SUBSCRIPTION_ORDER,
  SET_CURRENT_SUBSCRIPTION_ID,
  SET_SUBSCRIPTION_USERNAME,
  SUBSCRIPTIONS_LIST,
} from '../requests/actionTypes';
import type { RequestFailure, RequestSuccess } from '../requests/dispatcher';
import { forgetEnded } from './forgetEnded';
import { addPendingChange, patienceSeconds } from './pendingChanges';

/** A subscription ordered in the app, shown until the server lists it. */
export interface SubscriptionOrder extends SubscriptionOrderDetails {
  id: number;
  timestampInMs: number;
  /** The order is through when more subscriptions than this are listed. Null until the first list has come. */
  subscriptionAndPendingOrderLengthWhenOrdered: number | null;
}

export interface SubscriptionOrderDetails {
  productName: string;
  isEsim: boolean;
  /** An existing number is moved in from another operator. */
  isPortin: boolean;
  phoneNumber?: string;
  portingTimeUtc?: string;
}

export interface SubscriptionList {
  subscriptions: SubscriptionListItem[];
  /** Whether the subscriptions have been loaded: until then the list is empty. */
  hasCome?: boolean;
  isLoading: boolean;
  error?: string | null;
  /** Still waiting, oldest first; null when none waits. */
  subscriptionOrders: SubscriptionOrder[] | null;
  /** What the home feed shows: a subscription, a waiting order, or -1 for the owner's overview. */
  currentSubscriptionId: number | null;
}

const orderLifetimeMs = 24 * 60 * 60 * 1000;

/** Until when the operator may take to list an ordered subscription, in epoch milliseconds. */
export const endOfSubscriptionOrder = ({ timestampInMs }: SubscriptionOrder): number =>
  timestampInMs + orderLifetimeMs + 1;

export const setSubscriptionUsername = createAction(
  SET_SUBSCRIPTION_USERNAME,
  (subscriptionId: number, username: string) => ({ payload: { subscriptionId, username } }),
);

export const reopeningId = 'REOPENING';

export const addNewUnfreezeOrder = (subscriptionId: number) =>
  addPendingChange(String(subscriptionId), {
    id: reopeningId,
    timeOfLastOrder: Date.now(),
    interval: patienceSeconds,
  });

export const addPendingSubscriptionOrder = createAction<SubscriptionOrderDetails, typeof ADD_SUBSCRIPTION_ORDER>(
  ADD_SUBSCRIPTION_ORDER,
);

export const setCurrentSubscriptionId = createAction(SET_CURRENT_SUBSCRIPTION_ID, (subscriptionId: number | null) => ({
  payload: { subscriptionId },
}));

type Orders = readonly SubscriptionOrder[] | null | undefined;

export const generateNextSubscriptionOrderId = (orders: Orders): number => (orders?.at(-1)?.id ?? 0) + 1;

export const getSubscriptionOrder = (id: number | null | undefined, orders: Orders): SubscriptionOrder | undefined =>
  orders?.find((order) => order.id === id);

export const getFirstSubscriptionOrder = (orders: Orders): SubscriptionOrder | undefined => orders?.[0];

export const getPendingSubscriptionOrder = (orders: Orders, id?: number | null): SubscriptionOrder | undefined =>
  getSubscriptionOrder(id, orders) ?? getFirstSubscriptionOrder(orders);

/** Used subscriptions first, each group by name; the server's order decides between equal names. */
export function sortForDisplay(subscriptions: readonly SubscriptionListItem[]): SubscriptionListItem[] {
  const name = ({ username, msisdn }: SubscriptionListItem) => (username || msisdn)?.toUpperCase();
  return [...subscriptions].sort((a, b) => {
    if (!a.isSubscriptionUser !== !b.isSubscriptionUser) return a.isSubscriptionUser ? -1 : 1;
    const [nameA, nameB] = [name(a), name(b)];
    if (!nameA || !nameB || nameA === nameB) return 0;
    return nameA < nameB ? -1 : 1;
  });
}

/** Drops the orders that the server lists by now, and those it has not listed within a day. */
export function pruneSubscriptionOrders(listedCount: number, orders: Orders, now: number): SubscriptionOrder[] | null {
  const waiting = orders?.filter(
    (order) =>
      listedCount <= (order.subscriptionAndPendingOrderLengthWhenOrdered ?? listedCount) &&
      now < endOfSubscriptionOrder(order),
  );
  return waiting?.length ? waiting : null;
}

const fillMissingCounts = (listedCount: number, orders: Orders) =>
  orders?.map((order, index) => ({
    ...order,
    subscriptionAndPendingOrderLengthWhenOrdered:
      order.subscriptionAndPendingOrderLengthWhenOrdered ?? listedCount + index,
  }));

const initialState: SubscriptionList = {
  subscriptions: [],
  isLoading: false,
  subscriptionOrders: null,
  currentSubscriptionId: null,
};

export const subscriptionList = createReducer(initialState, (builder) =>
  builder
    .addCase(SUBSCRIPTIONS_LIST.requestType, (state) => {
      state.isLoading = true;
    })
    .addCase(SUBSCRIPTIONS_LIST.successType, (state, { payload }: RequestSuccess<SubscriptionListItem[] | null>) => {
      const listed = payload ?? [];
      const shownOrderIndex = state.subscriptionOrders?.findIndex(({ id }) => id === state.currentSubscriptionId) ?? -1;
      const knownIds = state.subscriptions.map(({ id }) => id);
      state.subscriptions = sortForDisplay(listed);
      state.hasCome = true;
      state.error = null;
      state.isLoading = false;
      const orders = fillMissingCounts(listed.length, state.subscriptionOrders);
      state.subscriptionOrders = pruneSubscriptionOrders(listed.length, orders, Date.now());
      // If the home feed shows an order that has become a subscription, it goes on with that: the first order with the
      // first new subscription, and so on.
      if (shownOrderIndex >= 0 && !getSubscriptionOrder(state.currentSubscriptionId, state.subscriptionOrders)) {
        const added = listed.filter(({ id }) => !knownIds.includes(id))[shownOrderIndex];
        if (added) state.currentSubscriptionId = added.id;
      }
    })
    .addCase(SUBSCRIPTIONS_LIST.errorType, (state, { error }: RequestFailure) => {
      state.error = error;
      state.isLoading = false;
    })
    .addCase(setSubscriptionUsername, (state, { payload }) => {
      const subscription = state.subscriptions.find(({ id }) => id === payload.subscriptionId);
      if (subscription) subscription.username = payload.username;
    })
    .addCase(addPendingSubscriptionOrder, (state, { payload }) => {
      const now = Date.now();
      const listedCount = state.subscriptions.length;
      const waiting = pruneSubscriptionOrders(listedCount, state.subscriptionOrders, now) ?? [];
      const id = generateNextSubscriptionOrderId(waiting);
      const subscriptionAndPendingOrderLengthWhenOrdered = state.hasCome ? listedCount + waiting.length : null;
      state.subscriptionOrders = [
        ...waiting,
        { id, timestampInMs: now, subscriptionAndPendingOrderLengthWhenOrdered, ...payload },
      ];
      state.currentSubscriptionId = id;
    })
    .addCase(setCurrentSubscriptionId, (state, { payload }) => {
      state.currentSubscriptionId = payload.subscriptionId;
    })
    .addCase(forgetEnded, (state, { payload: now }) => {
      state.subscriptionOrders = pruneSubscriptionOrders(state.subscriptions.length, state.subscriptionOrders, now);
    }),
);
