import type { UserState } from '../api/wire';
import { GameModeEnum, PageEnum } from '../model/enums';
import { selectCompletion } from './completeLevel';
import { updateGameStateFromAPI } from './playerActions';
import type { RootState, Thunk } from './store';

/** True if the state can be reloaded without interrupting a level. */
export const selectIsAtRest = (state: RootState) =>
  state.global.currentPage === PageEnum.Home ||
  (state.game.gameMode === GameModeEnum.DailyPuzzle && selectCompletion(state)?.status === 'completed');

/** Reads the player's state behind a page that stays. The answer to a save that was made meanwhile is newer. */
export const refreshState =
  (read: () => Promise<UserState>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { completion } = getState();
    const state = await read().catch(() => undefined);
    if (state && getState().completion === completion && selectIsAtRest(getState()))
      dispatch(updateGameStateFromAPI(state));
  };
