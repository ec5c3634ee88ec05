import { createAction } from '@reduxjs/toolkit';

/** Makes all parts of the store drop the orders and changes whose time is up at this moment, in epoch milliseconds. */
export const forgetEnded = createAction<number>('ENDED_FORGET');
