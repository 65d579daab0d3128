/*
 * Holds what the player owns: hints, points and streaks. Using a hint in a level doesn't lower
 * these counts; the game slice counts it, and `hintsLeft` subtracts. The setters take over the
 * service's new counts.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setterFor } from './setter';

/** The counts are the service's: what is left of a hint is its count less `usedPowerUps`. */
const initialState = {
  singleLetterHintsAvailable: 1,
  multiLetterHintsAvailable: 1,
  wordHintsAvailable: 1,
  /** Won since the app was started. */
  points: 0,
  lastRegularCompletedLevelDate: null as Date | null,
  streaks: { currentDailyStreak: 0 as number | null, previousDailyStreak: 0 as number | null },
};

type UserSlice = typeof initialState;

/**
 * Called once for the state's type alone, so that TypeScript can still infer each member's name.
 */
const set = setterFor<UserSlice>();
/**
 * The name's type admits just the three hint counts. There is no lower bound here.
 */
const decrement = (name: keyof UserSlice & `${string}Available`) => (state: UserSlice) => {
  state[name] -= 1;
};

export const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setSingleLetterHintsAvailable: set('singleLetterHintsAvailable'),
    setMultiLetterHintsAvailable: set('multiLetterHintsAvailable'),
    setWordHintsAvailable: set('wordHintsAvailable'),
    decrementSingleLetterHintsAvailable: decrement('singleLetterHintsAvailable'),
    decrementMultiLetterHintsAvailable: decrement('multiLetterHintsAvailable'),
    decrementWordHintsAvailable: decrement('wordHintsAvailable'),
    // Streaks lie one level deeper than `set` reaches. Null stands for a streak the service didn't
    // send.
    setCurrentDailyStreak({ streaks }, { payload }: PayloadAction<number | null>) {
      streaks.currentDailyStreak = payload;
    },
    setPreviousDailyStreak({ streaks }, { payload }: PayloadAction<number | null>) {
      streaks.previousDailyStreak = payload;
    },
    setPoints: set('points'),
    setLastPlayed: set('lastRegularCompletedLevelDate'),
  },
});

export const userActions = userSlice.actions;
