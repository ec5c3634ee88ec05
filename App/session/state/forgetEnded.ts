import { createAction } from '@reduxjs/toolkit';

/** For the parts that keep what the operator doesn't show yet: what has run out by this time, in epoch ms, goes. */
export const forgetEnded = createAction<number>('ENDED_FORGET');
