/*
 * Saves a solved level through the service and records the outcome for the page to show.
 * `completeLevel` marks the level as saving, fixes the hints that go with it, sends it, lets
 * `accept` bring the store up to date and then files the result under the level's key. A failure
 * is filed there too and opens the way for another call.
 */
import { now } from '@/core/time/clock';
import { HttpError } from '@/platform/services/http';
import { waitInterval } from '../api/waits';
import { EVENT_OVER, type ProgressReply, type UsedPowerUps } from '../api/wire';
import { DailyLevelsKey, GameModeEnum } from '../model/enums';
import { isHint, listGains } from '../model/gains';
import { isAllWordsFound } from '../model/grid';
import type { LevelConfig } from '../model/levelCatalogue';
import { reportFailure } from '../report';
import { ErrorTypeEnum } from '../texts/alerts';
import { type Completion, setCompletion } from './completionSlice';
import { gameActions, getCurrentGameState } from './gameSlice';
import { selectGrid } from './playActions';
import { updateGameStateFromAPI } from './playerActions';
import type { RootState, Thunk } from './store';
import { userActions } from './userSlice';

/** The completed grid is shown for at least this long. */
const LEAST_WAIT_MS = 1250;

export type SaveLevel = (
  levelGroupId: string,
  levelId: number,
  used: UsedPowerUps,
  streak: number,
) => Promise<ProgressReply>;

const groupOf = (level?: LevelConfig) => level?.eventKey ?? DailyLevelsKey.DAILY;

/**
 * Session, locale, group and level together, so that equal level ids of two events or two players
 * don't share a completion.
 */
function levelKeyOf({ app, game }: RootState) {
  const { levelConfig } = getCurrentGameState(game);
  return [app.sessionId, game.gameLocale, groupOf(levelConfig), levelConfig?.id].join('/');
}

export function selectIsSolved(state: RootState) {
  const grid = selectGrid(state);
  return grid !== undefined && isAllWordsFound(grid);
}

/** Of the level in play. */
export const selectCompletion = (state: RootState) => state.completion[levelKeyOf(state)];

/** Puts the service's answer into the store and returns what the player has won. */
const accept =
  (reply: ProgressReply, before: RootState): Thunk<Omit<Completion & { status: 'completed' }, 'levelKey'>> =>
  (dispatch, getState) => {
    // Taken from the state before the save, because the update below may already replace these
    // values.
    const { points, streaks } = before.user;
    const powerUpsGained = listGains(reply, points);
    // Skipped if another guest has signed in meanwhile.
    if (getState().app.sessionId === before.app.sessionId) {
      dispatch(
        updateGameStateFromAPI(reply.userState, getCurrentGameState(before.game).levelConfig?.eventKey),
      );
      // Hints are gains but not points. With 100 points, a hint gain and a points gain of 30, the
      // total becomes 130.
      dispatch(
        userActions.setPoints(
          powerUpsGained.reduce((sum, gain) => sum + (isHint(gain) ? 0 : gain.diff), points),
        ),
      );
      if (before.game.gameMode === GameModeEnum.DailyPuzzle) dispatch(userActions.setLastPlayed(now()));
    }
    // A missing streak counts as 0, so going from none to 1 is new, while an unchanged streak
    // isn't.
    const isNewStreak = (reply.userState.currentDailyStreak ?? 0) > (streaks.currentDailyStreak ?? 0);
    return { status: 'completed', powerUpsGained, isNewStreak };
  };

/**
 * Saves the solved level, unless it is being saved or has been. After a failure the grid stays, and the next
 * call saves it again.
 */
export const completeLevel =
  (save: SaveLevel | undefined): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    // No entry counts as failed, so a first call goes through; saving and completed both stop
    // here.
    if (!selectIsSolved(state) || (selectCompletion(state)?.status ?? 'failed') !== 'failed') return;
    const { levelConfig } = selectGrid(state)!;
    // Fixed before any waiting, so the result is filed under this level even if the player has
    // moved on.
    const [levelKey, group, levelId] = [levelKeyOf(state), groupOf(levelConfig), levelConfig.id];
    dispatch(setCompletion({ levelKey, status: 'saving' }));
    // Started before the request so that both run side by side: an answer after 400 ms waits 850
    // ms more, one after 2 seconds not at all.
    const leastWait = waitInterval(LEAST_WAIT_MS);
    try {
      // Thrown inside the `try` so that it ends as a failed completion like other errors.
      if (!save) throw new Error('Invalid game mode or user state.');
      dispatch(gameActions.noteSentSave({ group, levelId }));
      // The store is read afresh for the hints, since `state` dates from before `noteSentSave`.
      const reply = await save(
        group,
        levelId,
        getState().game.sentSaves[group]!.usedPowerUps,
        state.user.streaks.currentDailyStreak ?? 0,
      );
      if (!reply?.rewards || !reply.userState || !reply.userProfile)
        throw new Error('The answer is not whole.');
      const outcome = dispatch(accept(reply, state));
      await leastWait;
      dispatch(setCompletion({ levelKey, ...outcome }));
    } catch (error) {
      reportFailure('Error handling level complete on GamePage: ', error);
      const isOver = error instanceof HttpError && error.status === EVENT_OVER;
      const errorType = !save
        ? ErrorTypeEnum.UserError
        : isOver
          ? ErrorTypeEnum.EventExpired
          : ErrorTypeEnum.FailedRequest;
      await leastWait;
      dispatch(setCompletion({ levelKey, status: 'failed', errorType }));
    }
  };
