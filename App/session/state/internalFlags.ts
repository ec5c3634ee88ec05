import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The card that follows the activation of an eSIM as a subscription's main SIM. */
export interface EsimActivatedCardState {
  subscriptionId: number;
  /** First whether calling works, then a rating. */
  step: 'call-test' | 'feedback';
  /** What the phone held before. */
  existingSimType: ExistingSimType;
}

export type ExistingSimType = 'pSim' | 'eSim' | 'noSim';

interface InternalFlags {
  /** The introduction to asking for data gifts has been confirmed. */
  requestGiftingOnboarding?: boolean;
  /** The VoLTE tip is among the notices. */
  hasPushedVolteNotification?: boolean;
  /** At most one for each subscription. */
  esimActivatedCard?: EsimActivatedCardState[];
}

const initialState: InternalFlags = {};

const slice = createSlice({
  name: 'internalFlags',
  initialState,
  reducers: {
    setHasSeenGiftingOnboarding: (state) => {
      state.requestGiftingOnboarding = true;
    },
    setHasPushedVolteNotification: (state, { payload }: PayloadAction<boolean>) => {
      state.hasPushedVolteNotification = payload;
    },
    addEsimActivatedCard: (state, { payload }: PayloadAction<Omit<EsimActivatedCardState, 'step'>>) => {
      const { subscriptionId, existingSimType } = payload;
      const cards = state.esimActivatedCard ?? [];
      const index = cards.findIndex((card) => card.subscriptionId === subscriptionId);
      cards.splice(index < 0 ? cards.length : index, 1, { subscriptionId, step: 'call-test', existingSimType });
      state.esimActivatedCard = cards;
    },
    setEsimActivatedCardStepToFeedback: (state, { payload }: PayloadAction<number>) => {
      const card = state.esimActivatedCard?.find(({ subscriptionId }) => subscriptionId === payload);
      if (card) card.step = 'feedback';
    },
    removeEsimActivatedCard: (state, { payload }: PayloadAction<number>) => {
      if (!state.esimActivatedCard) return;
      state.esimActivatedCard = state.esimActivatedCard.filter(({ subscriptionId }) => subscriptionId !== payload);
    },
  },
});

export const internalFlags = slice.reducer;
export const {
  setHasSeenGiftingOnboarding,
  setHasPushedVolteNotification,
  addEsimActivatedCard,
  setEsimActivatedCardStepToFeedback,
  removeEsimActivatedCard,
} = slice.actions;
