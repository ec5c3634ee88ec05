import { createAction, createReducer } from '@reduxjs/toolkit';
import { logger } from '@/foundation/logger';
import type { SubscriptionUserSettings } from '@/foundation/records';
import {
  ADD_GIFTING_CONTACT,
  SET_HAS_INITIALISED_SPEEDCHOICES,
  SET_LAST_CUSTOMER_HAPPINESS_TIMESTAMP,
  SET_PUSH_TOKEN,
  USERSETTINGS,
} from '../requests/actionTypes';
import type { RequestFailure, RequestSuccess } from '../requests/dispatcher';

export interface GiftingContact {
  msisdn: string;
  name?: string;
}

export interface UserSettings {
  isLoading: boolean;
  error: string | null;
  subscriptions: SubscriptionUserSettings[];
  /** The language the server keeps for the user. */
  locale: string | null;
  hasInitialisedSpeedChoices: boolean | null;
  /** One for each number, newest first. */
  giftingContacts: GiftingContact[];
  lastCustomerHappinessTimestamp: number | null;
  pushToken: string | null;
}

const speedChoicesInitialised = createAction<boolean, typeof SET_HAS_INITIALISED_SPEEDCHOICES>(
  SET_HAS_INITIALISED_SPEEDCHOICES,
);

export const addGiftingContacts = createAction(ADD_GIFTING_CONTACT, (giftingContacts: GiftingContact[]) => ({
  payload: { giftingContacts },
}));

export const setLastCustomerHappinessTimestamp = createAction(SET_LAST_CUSTOMER_HAPPINESS_TIMESTAMP, () => ({
  payload: { lastCustomerHappinessTimestamp: Date.now() },
}));

export const setPushToken = createAction<string | null, typeof SET_PUSH_TOKEN>(SET_PUSH_TOKEN);

/** A contact gifted to again moves to the front, under its newest name. */
function mergeGiftingContacts(added: GiftingContact[], stored: GiftingContact[]): GiftingContact[] {
  const names = new Map<string, string>();
  for (const { msisdn, name } of [...added, ...stored]) {
    if (!names.has(msisdn)) names.set(msisdn, name || '');
  }
  return [...names].map(([msisdn, name]) => ({ msisdn, name }));
}

export const initialState: UserSettings = {
  isLoading: false,
  error: null,
  subscriptions: [],
  locale: null,
  hasInitialisedSpeedChoices: null,
  giftingContacts: [],
  lastCustomerHappinessTimestamp: null,
  pushToken: null,
};

export const userSettings = createReducer(initialState, (builder) =>
  builder
    .addCase(USERSETTINGS.requestType, (state) => {
      state.error = '';
      state.isLoading = true;
    })
    .addCase(
      USERSETTINGS.successType,
      (state, { payload }: RequestSuccess<Pick<UserSettings, 'subscriptions' | 'locale'>>) => {
        state.subscriptions = payload.subscriptions;
        state.locale = payload.locale;
        state.error = '';
        state.isLoading = false;
      },
    )
    .addCase(USERSETTINGS.errorType, (state, { error }: RequestFailure) => {
      state.error = error;
      state.isLoading = false;
    })
    .addCase(speedChoicesInitialised, (state, { payload }) => {
      state.hasInitialisedSpeedChoices = payload;
    })
    .addCase(addGiftingContacts, (state, { payload }) => {
      state.giftingContacts = mergeGiftingContacts(payload.giftingContacts, state.giftingContacts);
    })
    .addCase(setLastCustomerHappinessTimestamp, (state, { payload }) => {
      state.lastCustomerHappinessTimestamp = payload.lastCustomerHappinessTimestamp;
    })
    .addCase(setPushToken, (state, { payload }) => {
      state.pushToken = payload;
    }),
);

// No screen uses the ones below.

export function setHasInitialisedSpeedChoices(hasInitialised: boolean) {
  logger.breadcrumb('set_default_speedchoices');
  return speedChoicesInitialised(hasInitialised);
}
