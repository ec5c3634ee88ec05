import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Why the server closed something to the user; the forbidden-access dialog shows while there is one. */
export type ForbiddenType = 'invalidUser' | 'notAllowedForSubscriptionLogins' | 'otherError';

interface ForbiddenNetworkError {
  forbiddenType: ForbiddenType | null;
}

const initialState: ForbiddenNetworkError = { forbiddenType: null };

const slice = createSlice({
  name: 'forbiddenNetworkError',
  initialState,
  reducers: {
    setForbiddenNetworkError: (state, { payload }: PayloadAction<ForbiddenType>) => {
      state.forbiddenType = payload;
    },
    clearForbiddenNetworkError: (state) => {
      state.forbiddenType = null;
    },
  },
});

export const { setForbiddenNetworkError, clearForbiddenNetworkError } = slice.actions;
export const forbiddenNetworkError = slice.reducer;

/** Reads the body of a 403 answer. */
export function forbiddenTypeOf(body: unknown): ForbiddenType {
  const kind = typeof body === 'object' && body !== null && 'error' in body ? body.error : undefined;
  return kind === 'invalidUser' || kind === 'notAllowedForSubscriptionLogins' ? kind : 'otherError';
}
