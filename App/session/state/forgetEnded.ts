import { createAction } from '@reduxjs/toolkit';

/** For the parts that keep what the operator doesn't show yet: what has run out by now goes. */
export const forgetEnded = createAction('ENDED_FORGET', (now: number) => ({ payload: now }));
