import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface NetworkProviders {
  /** The subscription whose network status the header shows. */
  selectedSubscriptionById: number | null;
}

const initialState: NetworkProviders = { selectedSubscriptionById: null };

const slice = createSlice({
  name: 'networkProviders',
  initialState,
  reducers: {
    setSelectedSubscriptionById: (state, { payload }: PayloadAction<number | null>) => {
      state.selectedSubscriptionById = payload;
    },
  },
});

export const networkProviders = slice.reducer;
export const { setSelectedSubscriptionById } = slice.actions;
