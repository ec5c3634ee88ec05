import { createReducer, type PayloadAction } from '@reduxjs/toolkit';
import { ACTIVATE_ESIM, ACTIVATE_ESIM_FAILED, ACTIVATE_ESIM_SUCCESS } from '../requests/actionTypes';

export const ActivationErrorReason = {
  RetryLimitReached: 'RetryLimitReached',
  NotEnoughStorage: 'NotEnoughStorage',
  MatchingIdRefused: 'MatchingIdRefused',
  PhoneDefective: 'PhoneDefective',
  PhoneBlocked: 'PhoneBlocked',
  Unknown: 'Unknown',
} as const;
export type ActivationErrorReason = (typeof ActivationErrorReason)[keyof typeof ActivationErrorReason];

/** On Android the phone's own details stand beside the reason. */
export interface EsimActivationError {
  reason: ActivationErrorReason;
  [detail: string]: unknown;
}

/** The download of one eSIM profile to this phone. */
export interface ESimActivation {
  isActivating: boolean;
  hasActivated: boolean;
  error: EsimActivationError | null;
  /** The eSIM being activated, or the last one. */
  iccid: string;
}

const initialState: ESimActivation = { isActivating: false, hasActivated: false, error: null, iccid: '' };

export const eSimActivation = createReducer(initialState, (builder) =>
  builder
    .addCase(ACTIVATE_ESIM, (_state, { payload }: PayloadAction<{ iccid: string }, typeof ACTIVATE_ESIM>) => ({
      isActivating: true,
      hasActivated: false,
      iccid: payload.iccid,
      error: null,
    }))
    .addCase(ACTIVATE_ESIM_SUCCESS, (state) => ({ ...state, hasActivated: true, isActivating: false, error: null }))
    .addCase(
      ACTIVATE_ESIM_FAILED,
      (state, { payload }: PayloadAction<{ error: EsimActivationError }, typeof ACTIVATE_ESIM_FAILED>) => ({
        ...state,
        isActivating: false,
        error: payload.error,
      }),
    ),
);
