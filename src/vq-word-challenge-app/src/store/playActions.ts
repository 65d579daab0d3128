/*
 * Takes a level from its start to its last word: opens or restarts it, spends hints on it, and
 * turns the finger's path over the wheel into words. The hint thunks read the puzzle through
 * `selectGrid`, ask `hintsLeft` whether one may be spent, and charge it only if it reveals
 * something. A swipe is a run of `reachLetter` calls, which build up the path in the store, closed
 * by one `releaseWheel`, which judges the word and clears the path.
 */
import { type EventKey, type GameMode, type Locale, PageEnum } from '../model/enums';
import { getLetterHints, getWordHint } from '../model/hints';
import { getDailyLevelConfig, getEventLevelConfig, type LevelConfig } from '../model/levelCatalogue';
import { extendPath, type Point, spell } from '../model/wheel';
import { note } from '../report';
import { gameActions, getCurrentGameState } from './gameSlice';
import { setCurrentPage } from './globalSlice';
import type { RootState, Thunk } from './store';

interface LevelParameters {
  levelId: number;
  locale: Locale;
  /** None for a daily level. */
  eventKey?: EventKey;
}

/** Starts a level afresh, in the current mode. */
export const startLevel =
  ({ eventKey, ...level }: LevelParameters): Thunk =>
  (dispatch, getState) => {
    // Looked up before the first dispatch, so that an unknown id leaves the running level as it
    // is.
    const config = eventKey ? getEventLevelConfig({ ...level, eventKey }) : getDailyLevelConfig(level);
    if (!config) return note(`No level found with id: ${level.levelId}`);
    dispatch(gameActions.resetGameState());
    dispatch(gameActions.setLevelConfig(config));
    // The number is filed under the mode that is current now. For another mode the caller has to
    // set it beforehand, as `welcomeNewPlayer` does.
    dispatch(gameActions.setCurrentLevel({ gameMode: getState().game.gameMode, value: level.levelId }));
    dispatch(setCurrentPage(PageEnum.Game));
  };

/**
 * Keeps the locale and the event: level 3 of an event leads to level 4 of the same one. If the
 * catalogue has no such level, `startLevel` only notes it.
 */
export const nextLevel = (finished: LevelParameters) =>
  startLevel({ ...finished, levelId: finished.levelId + 1 });

/** Goes on with a level where the player left it. */
export const openLevel =
  (mode: GameMode, config: LevelConfig): Thunk =>
  (dispatch) => {
    // The mode goes first, as `setLevelConfig` is given none of its own.
    dispatch(gameActions.setGameMode(mode));
    dispatch(gameActions.setLevelConfig(config));
    dispatch(setCurrentPage(PageEnum.Game));
  };

export const backToLobby = (): Thunk => (dispatch) => {
  dispatch(gameActions.resetGameState());
  dispatch(setCurrentPage(PageEnum.Home));
};

/**
 * Not below 0: 1 available and 2 used give 0. A missing count makes the difference NaN, which `||
 * 0` turns into 0 too.
 */
const left = (available: number, used: number) => Math.max(available - used, 0) || 0;

export const hintsLeft = {
  singleLetter: ({ user, game }: RootState) =>
    left(user.singleLetterHintsAvailable, game.usedPowerUps.powerupSingleLetterUsed),
  multiLetter: ({ user, game }: RootState) =>
    left(user.multiLetterHintsAvailable, game.usedPowerUps.powerupMultiLetterUsed),
  fullWord: ({ user, game }: RootState) =>
    left(user.wordHintsAvailable, game.usedPowerUps.powerupFullWordUsed),
};

/** The current puzzle as the grid's rules take it; nothing without a level. */
export function selectGrid({ game, global }: RootState) {
  const { levelConfig, selectedLetterHints, selectedWords } = getCurrentGameState(game);
  return levelConfig && { levelConfig, selectedLetterHints, selectedWords, locale: global.locale };
}

/** A hint that reveals nothing costs nothing. */
export const invokeLetterHint =
  (numberOfLetterHints: number): Thunk =>
  (dispatch, getState) => {
    // Three letters at once cost one multi-letter hint, not three single ones.
    const isSingle = numberOfLetterHints === 1;
    const grid = selectGrid(getState());
    if (!grid || hintsLeft[isSingle ? 'singleLetter' : 'multiLetter'](getState()) === 0) return;
    const { selectedWords, selectedLetterHints } = getLetterHints({ ...grid, numberOfLetterHints });
    // An unchanged number of letters means that nothing was revealed, so this has to stand before
    // the charge.
    if (selectedLetterHints.length === grid.selectedLetterHints.length) return;
    dispatch(
      isSingle
        ? gameActions.incrementPowerupSingleLetterUsed()
        : gameActions.incrementPowerupMultiLetterUsed(),
    );
    dispatch(gameActions.updateSelectedWords(selectedWords));
    dispatch(gameActions.updateSelectedLetterHints(selectedLetterHints));
  };

export const invokeWordHint = (): Thunk => (dispatch, getState) => {
  const grid = selectGrid(getState());
  // Without a grid or a hint left the list is empty, and `word` undefined.
  const [word] = grid && hintsLeft.fullWord(getState()) > 0 ? getWordHint(grid) : [];
  if (!word) return;
  dispatch(gameActions.addSelectedWord(word));
  dispatch(gameActions.incrementPowerupWordHintUsed());
};

/** The finger has come to a place of the wheel. Tells whether that changed the path. */
export const reachLetter =
  (index: number, positions: readonly Point[]): Thunk<boolean> =>
  (dispatch, getState) => {
    const before = getCurrentGameState(getState().game).selectedLettersIndexes;
    const path = extendPath(before, index);
    // `extendPath` hands back the same array if nothing changed, so comparing the identity is
    // enough.
    if (path === before) return false;
    dispatch(
      gameActions.setSwipe({
        selectedLettersIndexes: [...path],
        dragPath: path.map((place) => positions[place]),
      }),
    );
    dispatch(gameActions.setSelectedPosition());
    return true;
  };

const SHORTEST_WORD = 3;

/** The finger has left the wheel. */
export const releaseWheel =
  (): Thunk<'found' | 'repeated' | 'unknown' | 'tooShort'> => (dispatch, getState) => {
    // Read before `resetSelectedPosition`, which empties the path that the word is spelled from.
    const { levelConfig, selectedLettersIndexes, selectedWords } = getCurrentGameState(getState().game);
    const word = spell(levelConfig?.wordSoupLetters ?? '', selectedLettersIndexes);
    dispatch(gameActions.resetSelectedPosition());
    if (word.length < SHORTEST_WORD) return 'tooShort';
    if (!levelConfig?.possibleWords.includes(word)) return 'unknown';
    const isRepeated = selectedWords.includes(word);
    dispatch(isRepeated ? gameActions.setRepeatedWord(word) : gameActions.addSelectedWord(word));
    return isRepeated ? 'repeated' : 'found';
  };
