/*
 * Keeps the kind of refusal that the request error handler dispatches after a 403 answer in the
 * current session; it stays until it is cleared.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ForbiddenType } from '@/foundation/requestErrors';

interface ForbiddenNetworkError {
  /** The forbidden-access dialog shows while there is one. */
  forbiddenType: ForbiddenType | null;
}

const initialState: ForbiddenNetworkError = { forbiddenType: null };

const slice = createSlice({
  name: 'forbiddenNetworkError',
  initialState,
  reducers: {
    // A later refusal replaces the earlier one, so no queue builds up.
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
