/*
 * Converts between words placed on a letter grid, the cells they fill and the text form stored in
 * a level record. `Placed` is the common currency: x grows to the right, y downwards, and a word
 * starts at its x and y. Lookups by cell go through `keyOf`, and `toRecord` and `placedIn` are
 * each other's way back, apart from the shift to the origin. Nothing is kept between calls.
 */
import type { LevelRecord } from '../../src/vq-word-challenge-app/src/levels/levelRecord.ts';

export interface Placed {
  x: number;
  y: number;
  across: boolean;
  word: string;
}

export const cellsOf = ({ x, y, across, word }: Placed) =>
  [...word].map((letter, index) => ({ x: across ? x + index : x, y: across ? y : y + index, letter }));

/** Cells left of or above the origin have keys too. */
export const keyOf = (x: number, y: number) => (y + 32) * 64 + x + 32;

/**
 * Where two words share a cell, the later letter wins, so a conflict doesn't show in the map
 * itself.
 */
export const lettersByCell = (words: readonly Placed[]) =>
  new Map(words.flatMap(cellsOf).map(({ x, y, letter }) => [keyOf(x, y), letter]));

/**
 * Compares positions, not letters. A row from (0, 2) with five letters and a column from (4, 0)
 * with three share cell (4, 2): 4 lies in 0 to 4, and 2 in 0 to 2.
 */
export function crosses(first: Placed, second: Placed) {
  if (first.across === second.across) return false;
  const [row, column] = first.across ? [first, second] : [second, first];
  return (
    column.x >= row.x &&
    column.x < row.x + row.word.length &&
    row.y >= column.y &&
    row.y < column.y + column.word.length
  );
}

/**
 * All four sides are inclusive, hence the `- 1` here and the `+ 1` where a size is taken. Without
 * words they are infinite.
 */
export function boundsOf(words: readonly Placed[]) {
  return {
    left: Math.min(...words.map(({ x }) => x)),
    top: Math.min(...words.map(({ y }) => y)),
    right: Math.max(...words.map(({ x, across, word }) => (across ? x + word.length - 1 : x))),
    bottom: Math.max(...words.map(({ y, across, word }) => (across ? y : y + word.length - 1))),
  };
}

export const transposed = (words: readonly Placed[]) =>
  words.map(({ x, y, across, word }): Placed => ({ x: y, y: x, across: !across, word }));

/**
 * The first word must be the anchor, as its letters become the wheel. Taking off `left` and `top`
 * moves the grid to the origin: with `left` at -2, an anchor at x 0 is stored at 2.
 */
export function toRecord(id: number, words: readonly Placed[]): LevelRecord {
  const { left, top, right, bottom } = boundsOf(words);
  return {
    id,
    length: bottom - top + 1,
    width: right - left + 1,
    letters: words[0].word,
    word_placements: words.map(({ x, y, across, word }) =>
      [x - left, y - top, across ? 'H' : 'V', word].join(),
    ),
  };
}

export const placedIn = (record: LevelRecord) =>
  record.word_placements.map((text): Placed => {
    const [x, y, direction, word = ''] = text.split(',');
    return { x: Number(x), y: Number(y), across: direction === 'H', word };
  });
