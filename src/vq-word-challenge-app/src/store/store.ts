/*
 * Joins the slices into one store and adds an action that puts back what the phone kept.
 * `restored` is handled above the slices, since it replaces two of them at once.
 */
import {
  combineReducers,
  configureStore,
  createAction,
  type ThunkAction,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { appSlice } from './appSlice';
import { completionSlice } from './completionSlice';
import { gameSlice } from './gameSlice';
import { globalSlice } from './globalSlice';
import { userSlice } from './userSlice';

const slices = combineReducers({
  app: appSlice.reducer,
  completion: completionSlice.reducer,
  game: gameSlice.reducer,
  global: globalSlice.reducer,
  user: userSlice.reducer,
});

export type RootState = ReturnType<typeof slices>;
export type KeptState = Pick<RootState, 'app' | 'game'>;
export type Thunk<Result = void> = ThunkAction<Result, RootState, unknown, UnknownAction>;

export const restored = createAction<KeptState>('restored');

export const createGameStore = () =>
  configureStore({
    // `app` and `game` are replaced whole, not merged: a member absent from the payload is absent
    // afterwards. The other slices keep their state.
    reducer: (state: RootState | undefined, action: UnknownAction) =>
      restored.match(action) ? { ...slices(state, action), ...action.payload } : slices(state, action),
    // That check would warn of a `Date`, which the user slice may hold.
    middleware: (defaults) => defaults({ serializableCheck: false }),
  });

export type GameStore = ReturnType<typeof createGameStore>;

/** The game's own. It outlives the game's screen. */
export const store = createGameStore();
