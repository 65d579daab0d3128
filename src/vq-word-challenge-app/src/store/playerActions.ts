import type { UserState } from '../api/wire';
import { type EventKey, FTUE_START_LEVEL, GameModeEnum, type Locale, PageEnum } from '../model/enums';
import { isNotExpired } from '../model/events';
import { parseUserInformationFromAPI } from '../model/userInformation';
import { setSessionId } from './appSlice';
import { type GameState, gameActions, getCurrentGameState } from './gameSlice';
import { setCurrentPage, setFTUECompleted, setLastAnimatedStreak } from './globalSlice';
import { startLevel } from './playActions';
import type { Thunk } from './store';
import { userActions } from './userSlice';

const { DailyPuzzle, EventPuzzle } = GameModeEnum;
const demoInventory = { powerupSingleLetter: 99, powerupMultiLetter: 99, powerupFullWord: 99 };

/** The answer to a save names the event whose level was saved. The player stays in it, though a later one has begun. */
export const updateGameStateFromAPI =
  (state: UserState, playedEvent?: EventKey): Thunk =>
  (dispatch, getState) => {
    const levels = parseUserInformationFromAPI(state, playedEvent);
    // A new player has no progress yet. The first level is open to everybody.
    const daily = (level: number) => ({ gameMode: DailyPuzzle, value: Math.max(level, FTUE_START_LEVEL) });
    dispatch(gameActions.setCurrentLevel(daily(levels.currentDailyLevel)));
    dispatch(gameActions.setCurrentLevel({ gameMode: EventPuzzle, value: levels.currentEventLevel }));
    dispatch(gameActions.setLatestLevelUnlocked(daily(levels.latestDailyLevelUnlocked)));
    dispatch(
      gameActions.setLatestLevelUnlocked({ gameMode: EventPuzzle, value: levels.latestEventLevelUnlocked }),
    );
    dispatch(gameActions.setTimeLeftSeconds({ timeLeftSeconds: levels.timeLeftSeconds }));
    dispatch(gameActions.setActiveEventKey({ activeEventKey: levels.activeEventKey }));
    dispatch(gameActions.settleSentSaves(state.levelGroupsProgress));
    const inventory = getState().global.demoMode ? demoInventory : state.inventory;
    dispatch(userActions.setMultiLetterHintsAvailable(inventory.powerupMultiLetter));
    dispatch(userActions.setSingleLetterHintsAvailable(inventory.powerupSingleLetter));
    dispatch(userActions.setWordHintsAvailable(inventory.powerupFullWord));
    dispatch(userActions.setCurrentDailyStreak(state.currentDailyStreak ?? null));
    dispatch(userActions.setPreviousDailyStreak(state.previousDailyStreak ?? null));
  };

function isPlayable(game: GameState) {
  const { levelConfig, currentLevel, latestLevelUnlocked, timeLeftSeconds } = getCurrentGameState(game);
  const isRunning = game.gameMode === DailyPuzzle || isNotExpired(timeLeftSeconds);
  return levelConfig !== undefined && currentLevel <= latestLevelUnlocked && isRunning;
}

/** Call this after loading the state from the service. It replaces the stored level by the player's current one. */
export const catchUpWithService = (): Thunk => (dispatch, getState) => {
  dispatch(gameActions.resetCurrentLevelConfigs());
  // Opens the lobby if the service wouldn't accept the level that was left open.
  if (!isPlayable(getState().game)) dispatch(setCurrentPage(PageEnum.Home));
};

/** Stores the player's id, and first clears the game of another player. Synchronous, so that nothing can happen in between. */
export const beginSession =
  (sessionId: string): Thunk =>
  (dispatch, getState) => {
    const before = getState().app.sessionId;
    if (before !== null && before !== sessionId) {
      dispatch(setLastAnimatedStreak(null));
      dispatch(gameActions.resetAllGameStates());
      dispatch(gameActions.resetUsedPowerUps());
      dispatch(userActions.setPoints(0));
      dispatch(setCurrentPage(PageEnum.Home));
    }
    dispatch(setSessionId(sessionId));
  };

/** A player who follows another on this phone, and has never played, goes straight into the first level. */
export const welcomeNewPlayer =
  (locale: Locale): Thunk =>
  (dispatch, getState) => {
    const isBeginner = getState().game.gamePuzzles[DailyPuzzle][locale].currentLevel === FTUE_START_LEVEL;
    dispatch(setFTUECompleted(!isBeginner));
    if (!isBeginner) return;
    dispatch(gameActions.setGameMode(DailyPuzzle));
    dispatch(startLevel({ levelId: FTUE_START_LEVEL, locale }));
  };
