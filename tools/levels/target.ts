/** One value, or the least and the most. */
export type Range = number | readonly [least: number, most: number];

/** A side of three is the exception, which a target must ask for. */
export const ANY_SIDE: Range = [4, 10];

/** What a level must come out as. */
export interface Target {
  letters: number;
  words: number;
  rows?: Range;
  columns?: Range;
  /** Rows and columns together. */
  sides?: Range;
  longerSide?: Range;
  filled?: Range;
  /** The direction of the anchor word, which is the first and uses the whole wheel. */
  across?: boolean;
  /** Of all words, the longest first. */
  lengths?: readonly number[];
  shortest?: Range;
  /** How often the wheel's most frequent letter is on it. */
  repeats?: Range;
  /** Another word uses the whole wheel, too. */
  hasAnagram?: boolean;
  /** Takes after an earlier level: its anchor word, all its words, or all its words under another anchor. */
  like?: { level: number; in: 'anchor' | 'words' | 'anagram' };
  /** A word lies on the first or last letters of one that is a letter longer. */
  nested?: { length: number; at: 'start' | 'end'; across: boolean };
  /** Its two words begin in the top left corner. */
  fromCorner?: boolean;
}

export interface LevelSet {
  /** Of its file under `levels/`, without the ending. */
  path: string;
  language: 'en' | 'fr';
  /** Level 1 first. */
  targets: readonly Target[];
  /** The words that its anchors are taken from. */
  theme?: readonly string[];
  /** No plurals and no verb endings. */
  plainWordsOnly?: boolean;
}

export const leastOf = (range: Range) => (typeof range === 'number' ? range : range[0]);
export const mostOf = (range: Range) => (typeof range === 'number' ? range : range[1]);
export const isIn = (value: number, range: Range | undefined) =>
  range === undefined || (value >= leastOf(range) && value <= mostOf(range));

/** Reads "wheel letters/words/rows x columns", the grid being optional. */
export function size(text: string, more: Partial<Target> = {}): Target {
  const [letters = 0, words = 0, rows, columns] = text.split(/[/x]/).map(Number);
  return { letters, words, ...(rows && { rows, columns }), ...more };
}

export const repeatsIn = (letters: string) =>
  Math.max(...[...letters].map((letter) => letters.split(letter).length - 1));
