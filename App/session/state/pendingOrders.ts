import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { forgetEnded } from './forgetEnded';

/** An order accepted a moment ago, which the operator may not show yet. */
export interface PendingOrder<Data = Record<string, unknown>> {
  /** The kind of order. */
  name: string;
  /** What was ordered: a service, a subscription or a device. */
  id?: string | number;
  /** Epoch milliseconds. */
  orderTime: number;
  data?: Data;
}

export const PENDING_ORDER_KEY = 'SUBSCRIPTIONSERVICEOFFERING';

type Time = Pick<PendingOrder, 'orderTime'>;

/** Until when an order counts as recent, in epoch milliseconds. */
export const endOfOrder = ({ orderTime }: Time): number => orderTime + 60_000;

export const isRecentOrder = (order: Time, now = Date.now()): boolean => now < endOfOrder(order);

const initialState: { orderItems: PendingOrder[] } = { orderItems: [] };

const slice = createSlice({
  name: 'pendingOrders',
  initialState,
  reducers: {
    addPendingOrder: (state, { payload }: PayloadAction<PendingOrder>) => {
      const now = Date.now();
      state.orderItems = [...state.orderItems.filter((order) => isRecentOrder(order, now)), payload];
    },
  },
  extraReducers: (builder) =>
    builder.addCase(forgetEnded, (state, { payload: now }) => {
      state.orderItems = state.orderItems.filter((order) => isRecentOrder(order, now));
    }),
});

export const pendingOrders = slice.reducer;
export const { addPendingOrder } = slice.actions;

// No screen uses the ones below.

export const getPendingOrderForType = (
  orderItems: readonly PendingOrder[] | null | undefined,
  name: string,
): PendingOrder[] => orderItems?.filter((order) => order.name === name) ?? [];
