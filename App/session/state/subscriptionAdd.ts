import { createReducer } from '@reduxjs/toolkit';
import {
  SUBSCRIPTION_ADD,
  SUBSCRIPTION_ADD_RESET_INITIAL_STATE,
  SUBSCRIPTION_VERIFY_ADD,
  SUBSCRIPTION_VERIFY_SEND_NEW_CODE,
} from '../requests/actionTypes';
import type { RequestFailure } from '../requests/dispatcher';

/** How far adding a subscription by number and code has come. */
export interface SubscriptionAdd {
  isRequesting: boolean;
  addError: string | null;
  verifyError: string | null;
  sendNewCodeError: string | null;
  isAdded: boolean;
  isVerified: boolean;
  isSentNewCode: boolean;
}

const initialState: SubscriptionAdd = {
  isRequesting: false,
  addError: null,
  verifyError: null,
  sendNewCodeError: null,
  isAdded: false,
  isVerified: false,
  isSentNewCode: false,
};

const codeErrors = { verifyError: null, sendNewCodeError: null };

export const subscriptionAdd = createReducer(initialState, (builder) =>
  builder
    .addCase(SUBSCRIPTION_ADD.requestType, () => ({ ...initialState, isRequesting: true }))
    .addCase(SUBSCRIPTION_ADD.successType, (state) => ({
      ...state,
      addError: null,
      isAdded: true,
      isRequesting: false,
    }))
    .addCase(SUBSCRIPTION_ADD.errorType, (state, { error }: RequestFailure) => ({
      ...state,
      addError: error,
      isRequesting: false,
    }))
    .addCase(SUBSCRIPTION_ADD_RESET_INITIAL_STATE, () => initialState)
    .addCase(SUBSCRIPTION_VERIFY_ADD.requestType, (state) => ({ ...state, isRequesting: true }))
    .addCase(SUBSCRIPTION_VERIFY_ADD.successType, (state) => ({ ...state, isVerified: true, isRequesting: false }))
    .addCase(SUBSCRIPTION_VERIFY_ADD.errorType, (state, { error }: RequestFailure) => ({
      ...state,
      verifyError: error,
      isRequesting: false,
    }))
    .addCase(SUBSCRIPTION_VERIFY_SEND_NEW_CODE.requestType, (state) => ({
      ...state,
      ...codeErrors,
      isSentNewCode: false,
      isRequesting: true,
    }))
    .addCase(SUBSCRIPTION_VERIFY_SEND_NEW_CODE.successType, (state) => ({
      ...state,
      ...codeErrors,
      isSentNewCode: true,
      isRequesting: false,
    }))
    .addCase(SUBSCRIPTION_VERIFY_SEND_NEW_CODE.errorType, (state, { error }: RequestFailure) => ({
      ...state,
      sendNewCodeError: error,
      verifyError: null,
      isRequesting: false,
    })),
);
