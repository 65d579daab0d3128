/*
 * Holds the puzzles, one for each mode and locale, and the count of hints used. Most reducers work
 * on the puzzle picked by `gameMode` and `gameLocale`, so these must be set before the others are
 * dispatched. Progress within a level can be wiped on its own, without touching levels or event
 * times. Hints are counted in `usedPowerUps`, set aside per group by `noteSentSave` when a level
 * is sent, and taken off by `settleSentSaves` once the service has that level.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { UsedPowerUps, UserState } from '../api/wire';
import { type EventKey, type GameMode, GameModeEnum, type Locale, LocaleEnum } from '../model/enums';
import type { CellPosition } from '../model/grid';
import { getDailyLevelConfig, getEventLevelConfig, type LevelConfig } from '../model/levelCatalogue';
import { type Point, shuffleLetters } from '../model/wheel';
import { note } from '../report';
import { setterFor } from './setter';

/** One mode's puzzle in one locale. */
export interface GameModeState {
  /** 0 for none. */
  currentLevel: number;
  latestLevelUnlocked: number;
  levelConfig?: LevelConfig;
  /** The current swipe: the touched letters in order, whether each letter is touched, and the line to draw. */
  selectedLettersIndexes: number[];
  selectedPositions: boolean[];
  dragPath: Point[];
  /** The words found. */
  selectedWords: string[];
  selectedLetterHints: CellPosition[];
  /** Found before and spelt again: its cells shake. */
  repeatedWord?: string;
  /**
   * Null while no event is active, and in daily puzzles, whose value isn't set by any reducer
   * here.
   */
  activeEventKey: EventKey | null;
  /** As the service last said. */
  timeLeftSeconds: number;
  /** When the event ends, by this phone's clock. */
  eventEndsAt: number;
}

/**
 * The counts are those fixed at the first sending of `levelId`, not the running total.
 */
interface SentSave {
  levelId: number;
  usedPowerUps: UsedPowerUps;
}

export interface GameState {
  gameMode: GameMode;
  gameLocale: Locale;
  gamePuzzles: Record<GameMode, Record<Locale, GameModeState>>;
  /** Those that the service isn't known to have subtracted. */
  usedPowerUps: UsedPowerUps;
  /** By group, the level that was sent with some of them, until the service is known to have it. */
  sentSaves: Partial<Record<string, SentSave>>;
}

const MOST_LETTERS = 16;

/**
 * A function, so each puzzle gets arrays of its own. `repeatedWord` is listed although undefined,
 * because `Object.assign` clears only keys that are present.
 */
const noSwipe = () => ({
  selectedLettersIndexes: [],
  selectedPositions: [],
  dragPath: [],
  repeatedWord: undefined,
});
/**
 * What belongs to one attempt at a level. Level numbers, `levelConfig` and the event fields are
 * left out, so they survive a reset.
 */
const noPlay = () => ({ ...noSwipe(), selectedWords: [], selectedLetterHints: [] });
const noneUsed = () => ({ powerupSingleLetterUsed: 0, powerupMultiLetterUsed: 0, powerupFullWordUsed: 0 });
const newPuzzle = (): GameModeState => ({
  currentLevel: 0,
  latestLevelUnlocked: 0,
  activeEventKey: null,
  timeLeftSeconds: 0,
  eventEndsAt: 0,
  ...noPlay(),
});
const newPuzzles = () => ({ en_US: newPuzzle(), en_CA: newPuzzle(), fr_CA: newPuzzle() });

const initialState: GameState = {
  gameMode: GameModeEnum.DailyPuzzle,
  gameLocale: LocaleEnum.enCA,
  gamePuzzles: { dailyPuzzle: newPuzzles(), eventPuzzle: newPuzzles() },
  usedPowerUps: noneUsed(),
  sentSaves: {},
};

/**
 * Returns the stored object and not a copy; inside a reducer, writing to it changes the state.
 */
export const getCurrentGameState = ({ gamePuzzles, gameMode, gameLocale }: GameState) =>
  gamePuzzles[gameMode][gameLocale];

const eventPuzzle = ({ gamePuzzles, gameLocale }: GameState) => gamePuzzles.eventPuzzle[gameLocale];
const allPuzzles = ({ gamePuzzles }: GameState) =>
  Object.values(gamePuzzles).flatMap((byLocale) => Object.values(byLocale));
const noteWords = (level?: LevelConfig) =>
  note(`🚀 ~ Possible Words: ${JSON.stringify(level?.possibleWords)}`);

function resetGameStateByGameModeAndLocale(state: GameState, mode: GameMode, locale: Locale) {
  Object.assign(state.gamePuzzles[mode][locale], noPlay());
}

const resetCurrent = (state: GameState) =>
  resetGameStateByGameModeAndLocale(state, state.gameMode, state.gameLocale);

type ModeValue = PayloadAction<{ gameMode: GameMode; value: number }>;

const set = setterFor<GameState>();
const setInPuzzle =
  <Name extends keyof GameModeState>(name: Name) =>
  (state: GameState, { payload }: PayloadAction<GameModeState[Name]>) => {
    getCurrentGameState(state)[name] = payload;
  };
/**
 * Changes `from` in place and stops at 0: 3 less 2 leaves 1, and 1 less 2 leaves 0.
 */
const subtract = (from: UsedPowerUps, used: UsedPowerUps) => {
  for (const name of Object.keys(from) as (keyof UsedPowerUps)[])
    from[name] = Math.max(from[name] - used[name], 0);
};
const increment = (name: keyof UsedPowerUps) => (state: GameState) => {
  state.usedPowerUps[name] += 1;
};

export const gameSlice = createSlice({
  name: 'game',
  initialState,
  reducers: {
    setGameMode: set('gameMode'),
    setGameLocale: set('gameLocale'),
    // The mode comes from the payload but the locale from the state, so either mode can be updated
    // whichever is being played.
    setCurrentLevel(state, { payload }: ModeValue) {
      state.gamePuzzles[payload.gameMode][state.gameLocale].currentLevel = payload.value;
    },
    setLatestLevelUnlocked(state, { payload }: ModeValue) {
      state.gamePuzzles[payload.gameMode][state.gameLocale].latestLevelUnlocked = payload.value;
    },
    // Goes to the event puzzle of the current locale, even while the daily mode is on.
    setActiveEventKey(state, { payload }: PayloadAction<{ activeEventKey: EventKey | null }>) {
      eventPuzzle(state).activeEventKey = payload.activeEventKey;
    },
    setTimeLeftSeconds: {
      // The clock is read here because a reducer has to be pure. With 90 seconds left,
      // `eventEndsAt` is 90,000 ms from now.
      prepare: ({ timeLeftSeconds }: { timeLeftSeconds: number }) => ({
        payload: { timeLeftSeconds, eventEndsAt: Date.now() + timeLeftSeconds * 1000 },
      }),
      reducer(state, { payload }: PayloadAction<Pick<GameModeState, 'timeLeftSeconds' | 'eventEndsAt'>>) {
        Object.assign(eventPuzzle(state), payload);
      },
    },

    /** Does nothing if the level is in the store already, because that one knows the words found so far. */
    setLevelConfig(state, { payload }: PayloadAction<LevelConfig>) {
      const puzzle = getCurrentGameState(state);
      // With nothing stored the ids differ, and the words are not looked at.
      const stored = puzzle.levelConfig;
      // The words are compared too, since levels of different events may have the same id.
      if (stored?.id !== payload.id || stored.possibleWords.join() !== payload.possibleWords.join()) {
        note(
          `Cached level config is out dated, current: ${stored?.id}, target: ${payload.id}. Game state will reset.`,
        );
        resetCurrent(state);
      }
      // Runs in both cases: the config is replaced and its letters are shuffled again, while the
      // found words stay if no reset was made above.
      puzzle.levelConfig = { ...payload, wordSoupLetters: shuffleLetters(payload) };
      noteWords(payload);
    },
    /** Brings the stored level in line with `currentLevel`. */
    resetCurrentLevelConfigs(state) {
      // The completion slice listens to this action too and drops whatever isn't being saved, even
      // when this reducer returns early.
      const puzzle = getCurrentGameState(state);
      const { currentLevel: levelId, levelConfig, activeEventKey: eventKey } = puzzle;
      // A level without an event key compares as null, which matches a daily puzzle's
      // `activeEventKey`.
      const isOfAnotherEvent = (levelConfig?.eventKey ?? null) !== eventKey;
      // Kept if it is of the same event and its id is the current level or falsy. With level 4
      // stored and `currentLevel` 5, it is replaced and the play is wiped.
      if (levelConfig && !isOfAnotherEvent && (!levelConfig.id || levelConfig.id === levelId)) return;
      const level = { levelId, locale: state.gameLocale };
      if (state.gameMode === GameModeEnum.DailyPuzzle)
        puzzle.levelConfig = getDailyLevelConfig(level) ?? undefined;
      else if (eventKey) puzzle.levelConfig = getEventLevelConfig({ ...level, eventKey }) ?? undefined;
      resetCurrent(state);
      note(`Level Config Reset Completed for Level: ${levelId}, Mode: ${state.gameMode}`);
      noteWords(puzzle.levelConfig);
    },
    resetGameState: resetCurrent,
    resetAllGameStates(state) {
      for (const puzzle of allPuzzles(state)) Object.assign(puzzle, noPlay());
    },

    resetUsedPowerUps(state) {
      state.usedPowerUps = noneUsed();
      state.sentSaves = {};
    },
    /** A hint goes with one level only, and with that each time it is sent. */
    noteSentSave(state, { payload: { group, levelId } }: PayloadAction<{ group: string; levelId: number }>) {
      // Sending the same level again keeps the first counts, so a retry carries the same hints as
      // the attempt before.
      if (state.sentSaves[group]?.levelId === levelId) return;
      const usedPowerUps = { ...state.usedPowerUps };
      // Hints already set aside for a sent level are taken off first. With 3 used and 2 of them
      // sent with a daily level, an event level sent now carries 1.
      for (const sent of Object.values(state.sentSaves)) if (sent) subtract(usedPowerUps, sent.usedPowerUps);
      state.sentSaves[group] = { levelId, usedPowerUps };
    },
    /**
     * Once the service has a level that was sent, its inventory lacks the hints that went with it, whether its
     * answer came or was lost.
     */
    settleSentSaves(state, { payload: progress = {} }: PayloadAction<UserState['levelGroupsProgress']>) {
      for (const [group, sent] of Object.entries(state.sentSaves)) {
        // A group missing from the progress counts as 0 and stays. A save of level 7 stays at
        // progress 6 and is settled at 7.
        if (!sent || (progress[group] ?? 0) < sent.levelId) continue;
        // Subtracted rather than set to zero, because hints may have been used since the sending:
        // 3 used less 2 sent leaves 1.
        subtract(state.usedPowerUps, sent.usedPowerUps);
        delete state.sentSaves[group];
      }
    },
    incrementPowerupSingleLetterUsed: increment('powerupSingleLetterUsed'),
    incrementPowerupMultiLetterUsed: increment('powerupMultiLetterUsed'),
    incrementPowerupWordHintUsed: increment('powerupFullWordUsed'),

    updateSelectedWords: setInPuzzle('selectedWords'),
    updateSelectedLetterHints: setInPuzzle('selectedLetterHints'),
    addSelectedWord(state, { payload }: PayloadAction<string>) {
      getCurrentGameState(state).selectedWords.push(payload);
    },
    setRepeatedWord: setInPuzzle('repeatedWord'),

    setSwipe(state, { payload }: PayloadAction<Pick<GameModeState, 'selectedLettersIndexes' | 'dragPath'>>) {
      Object.assign(getCurrentGameState(state), payload);
    },
    // Works from the stored indexes, so it has to follow `setSwipe`. Indexes 0 and 2 give true,
    // false, true and then false up to 16 entries.
    setSelectedPosition(state) {
      const puzzle = getCurrentGameState(state);
      puzzle.selectedPositions = Array.from({ length: MOST_LETTERS }, (_, index) =>
        puzzle.selectedLettersIndexes.includes(index),
      );
    },
    // Clears the swipe in both modes and all locales, not just in the puzzle being played.
    resetSelectedPosition(state) {
      for (const puzzle of allPuzzles(state)) Object.assign(puzzle, noSwipe());
    },
    shuffleWordSoupLetters(state) {
      const puzzle = getCurrentGameState(state);
      if (!puzzle.levelConfig?.wordSoupLetters) return;
      puzzle.levelConfig.wordSoupLetters = shuffleLetters(puzzle.levelConfig);
      // The indexes point into the old order of letters and would mark different ones after the
      // shuffle.
      puzzle.selectedLettersIndexes = [];
      puzzle.selectedPositions = [];
    },
  },
});

export const gameActions = gameSlice.actions;
