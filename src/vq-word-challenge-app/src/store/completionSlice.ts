import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PowerUpGain } from '../model/gains';
import type { ErrorType } from '../texts/alerts';
import { gameActions } from './gameSlice';

/** Where the saving of a finished level stands. It outlives the page, which a player may leave meanwhile. */
export type Completion = { levelKey: string } & (
  | { status: 'saving' }
  | { status: 'failed'; errorType: ErrorType }
  | { status: 'completed'; powerUpsGained: PowerUpGain[]; isNewStreak: boolean }
);

export const completionSlice = createSlice({
  name: 'completion',
  initialState: {} as Partial<Record<string, Completion>>,
  reducers: {
    setCompletion(state, { payload }: PayloadAction<Completion>) {
      state[payload.levelKey] = payload;
    },
  },
  extraReducers(on) {
    // After the state has been loaded from the service, only levels that are still being saved are kept.
    on.addCase(gameActions.resetCurrentLevelConfigs, (state) =>
      Object.fromEntries(Object.entries(state).filter(([, completion]) => completion?.status === 'saving')),
    );
  },
});

export const { setCompletion } = completionSlice.actions;
