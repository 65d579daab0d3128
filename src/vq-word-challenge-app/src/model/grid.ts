/*
 * Works out from a level and the player's progress what its crossword shows. cellsOf turns each
 * placement into cells, cellKey turns a cell into text, and getAvailableWordsToCellMap compares
 * those keys to tell revealed cells from hidden ones. isAllWordsFound then reads the same matrix.
 * No state is kept here, so each call builds the whole grid anew from its input.
 */
import { type Locale, LocaleEnum } from './enums';
import {
  type LevelConfig,
  type LevelConfigWordPlacementItem,
  LevelConfigWordPlacementItemDirectionEnum,
} from './levelCatalogue';

/** Counted from 0. */
export interface CellPosition {
  row: number;
  col: number;
}

export interface WordPlacementsMatrixCell extends CellPosition {
  /** Empty where no word passes. */
  letter: string;
  /** It is revealed. */
  selected?: boolean;
  points?: number;
}

export interface GridInput {
  levelConfig: LevelConfig;
  selectedLetterHints?: readonly CellPosition[];
  selectedWords: readonly string[];
  locale?: Locale;
}

// biome-ignore format: a table
const english: Record<string, number> = {
  A: 1, B: 3, C: 3, D: 2, E: 1, F: 4, G: 2, H: 4, I: 1, J: 1, K: 5, L: 1, M: 3,
  N: 1, O: 1, P: 3, Q: 6, R: 1, S: 1, T: 1, U: 1, V: 4, W: 4, X: 1, Y: 4, Z: 6,
};

export const CHARACTER_VALUE_SYSTEM: Record<Locale, Record<string, number>> = {
  en_CA: english,
  en_US: english,
  fr_CA: { ...english, J: 5, K: 6, M: 2, Q: 5, W: 6, X: 6, Y: 6 },
};

/**
 * Row first. As text, equal positions match in a Set or Map, which two separate objects would not.
 */
export const cellKey = ({ row, col }: CellPosition) => `${row}-${col}`;

/**
 * Placements count from 1 and cells from 0, so each start loses 1. AXT down from x 2, y 1 covers
 * the keys 0-1, 1-1 and 2-1.
 */
export function cellsOf({ x, y, direction, word }: LevelConfigWordPlacementItem) {
  const isAcross = direction === LevelConfigWordPlacementItemDirectionEnum.Horizontal;
  return [...word].map((letter, index) => ({
    row: y - 1 + (isAcross ? 0 : index),
    col: x - 1 + (isAcross ? index : 0),
    letter,
  }));
}

/** The grid with what is revealed in it, and the cells that each word not yet found still hides. */
export function getAvailableWordsToCellMap({
  levelConfig,
  selectedLetterHints = [],
  selectedWords,
  locale = LocaleEnum.enCA,
}: GridInput) {
  const { length, width, wordPlacements = [] } = levelConfig;
  const isFound = ({ word }: LevelConfigWordPlacementItem) => selectedWords.includes(word);
  // Found words and letter hints go into one set, so a crossing cell counts as revealed through
  // either of its words.
  const revealed = new Set(
    [...wordPlacements.filter(isFound).flatMap(cellsOf), ...selectedLetterHints].map(cellKey),
  );
  // Where two words cross, both write the same key and the later placement's letter stays.
  const letters = new Map(wordPlacements.flatMap(cellsOf).map((cell) => [cellKey(cell), cell.letter]));

  const cellAt = (position: CellPosition): WordPlacementsMatrixCell => {
    const letter = letters.get(cellKey(position));
    // Without a letter the cell has neither selected nor points, and isAllWordsFound passes over
    // it.
    if (!letter) return { ...position, letter: '' };
    return {
      ...position,
      letter,
      selected: revealed.has(cellKey(position)),
      points: CHARACTER_VALUE_SYSTEM[locale][letter],
    };
  };
  const hiddenIn = (placement: LevelConfigWordPlacementItem) =>
    cellsOf(placement)
      .map(cellKey)
      .filter((key) => !revealed.has(key));
  // A level without placements gives a matrix with no rows.
  return {
    wordPlacementsMatrix: Array.from({ length: wordPlacements.length > 0 ? length : 0 }, (_, row) =>
      Array.from({ length: width }, (_, col) => cellAt({ row, col })),
    ),
    availableWordsToCellMap: new Map(
      wordPlacements
        .filter((placement) => !isFound(placement))
        .map((placement) => [placement.word, hiddenIn(placement)]),
    ),
  };
}

/** Checks the cells instead of the words, because hints can reveal a word too. */
export const isAllWordsFound = (input: GridInput) =>
  getAvailableWordsToCellMap(input)
    .wordPlacementsMatrix.flat()
    .every(({ letter, selected }) => !letter || selected);
