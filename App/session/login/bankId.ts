import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface BankIdToken {
  bankIDAccessToken: string;
  /** The moment it expires in epoch milliseconds, not a duration; null when none was given. */
  expiresIn: number | null;
}

/** A token this close to its end may run out before the order it is for has gone through. */
const safetyMarginMs = 240_000;

const initialState: BankIdToken = { bankIDAccessToken: '', expiresIn: null };

const slice = createSlice({
  name: 'bankIdToken',
  initialState,
  reducers: {
    setBankIdToken: (_state, { payload: { bankIDAccessToken, expiresIn } }: PayloadAction<BankIdToken>) => ({
      bankIDAccessToken,
      expiresIn,
    }),
  },
});

export const bankIdToken = slice.reducer;
export const { setBankIdToken } = slice.actions;

/** Until when the token can be used, in epoch milliseconds. */
export const endOfToken = (token?: BankIdToken): number => (token?.expiresIn ?? 0) - safetyMarginMs;

export function isTokenValid(token?: BankIdToken, now = Date.now()): boolean {
  return Boolean(token?.bankIDAccessToken && now < endOfToken(token));
}

export function withHasValidBankIDToken({ bankIdToken: token }: { bankIdToken?: BankIdToken }, now?: number) {
  return {
    hasValidBankIdToken: isTokenValid(token, now),
    bankIDAccessToken: token?.bankIDAccessToken,
    expiresIn: token?.expiresIn,
  };
}
