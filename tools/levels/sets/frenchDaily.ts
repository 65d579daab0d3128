/*
 * Builds the French daily set in two parts. The first 26 levels are read from the opening table,
 * which fixes the grid, the word lengths and the filled cells. The bands carry on from level 27 to
 * 1100 through deal, which is given the targets in named, the rule in allows and the lean of each
 * level. Each dealt target is then merged over the limits from boundsAt, while the opening ones
 * are taken as they are.
 */
import { type Band, deal, mostWords, range } from '../deal.ts';
import { type LevelSet, size, type Target } from '../target.ts';

/** Levels 1 to 26: grid, word lengths and filled cells. */
const opening = `
  3x3 33 5     8x6 64333 15  4x5 4333 10  6x4 4433 11  5x5 5333 11   7x4 543333 16  7x5 5543 14
  5x5 5333 11  5x6 5433 12   5x5 5333 11  5x8 64433 16  6x5 5433 12  5x7 543333 16  4x6 5433 12
  5x5 5433 12  5x5 5333 11   5x6 4333 10  5x5 5433 12  7x5 5543 14   6x6 5443 13    7x6 5433 12
  5x5 5333 11  6x5 6333 12   5x5 5443 13  6x5 6333 12  5x7 54433 15`;

/**
 * The first digit of the lengths is the longest word and so the size of the wheel, and the number
 * of digits is the number of words. 8x6 64333 15 becomes size 6/5/8x6 with lengths 6, 4, 3, 3, 3
 * and 15 filled cells.
 */
const openingTargets = [...opening.matchAll(/(\d+x\d+) (\d+) (\d+)/g)].map(
  ([, grid, lengths = '', filled], index) =>
    size(`${lengths[0]}/${lengths.length}/${grid}`, {
      lengths: [...lengths].map(Number),
      filled: Number(filled),
      ...(index === 0 && { across: true, fromCorner: true }),
    }),
);

const hundred = (first: number, letters: number[], words: number[]): Band => ({
  levels: [first, first + 99],
  letters,
  words,
});

const bands: readonly Band[] = [
  { levels: [27, 45], letters: [1, 9, 8, 1], words: [10, 3, 3, 3] },
  { levels: [46, 56], letters: [1, 0, 6, 4], words: [3, 1, 4, 1, 2] },
  { levels: [57, 100], letters: [1, 10, 12, 20], words: [12, 4, 8, 8, 5, 2, 3, 1] },
  hundred(101, [2, 15, 36, 45], [11, 12, 17, 13, 14, 16, 10, 2, 3]),
  hundred(201, [0, 13, 44, 42], [13, 9, 14, 17, 13, 15, 11, 5, 2]),
  hundred(301, [0, 6, 30, 64], [10, 7, 19, 11, 15, 23, 5, 9, 1]),
  hundred(401, [1, 15, 30, 54], [17, 7, 12, 18, 13, 14, 14, 4, 1]),
  hundred(501, [0, 19, 32, 48], [19, 14, 19, 10, 10, 14, 8, 3, 2]),
  hundred(601, [3, 12, 29, 54], [13, 12, 9, 14, 6, 16, 12, 11, 5]),
  hundred(701, [0, 9, 35, 56], [8, 10, 14, 14, 10, 11, 17, 12, 4]),
  hundred(801, [0, 13, 30, 57], [9, 10, 17, 14, 11, 11, 14, 9, 5]),
  hundred(901, [1, 11, 31, 56], [14, 14, 11, 18, 11, 17, 4, 6, 4]),
  hundred(1001, [3, 11, 20, 66], [12, 11, 8, 12, 18, 9, 5, 16, 9]),
];

const each = (levels: number[], target: Target) => Object.fromEntries(levels.map((level) => [level, target]));
/**
 * Without as const the pair would be typed as number[], which doesn't fit Range.
 */
const noThrees = { shortest: [4, 7] } as const;

/** The later level has the earlier one's words under another anchor. */
const twins = [
  [471, 473],
  [488, 491],
  [503, 515],
  [655, 658],
  [778, 779],
  [870, 874],
  [898, 906],
  [959, 963],
  [1026, 1027],
] as const;

/**
 * A like must point to a lower level number. The pair 471 and 473 gives level 471 an anagram and
 * lets level 473 reuse its words under the other anchor.
 */
const named: Record<number, Target> = {
  27: size('6/6', { filled: [17, 23] }),
  28: size('6/4', noThrees),
  31: size('5/7'),
  34: size('4/5'),
  35: size('7/4', noThrees),
  39: size('6/7', { rows: 9 }),
  45: size('5/4', { like: { level: 13, in: 'anchor' } }),
  46: size('7/8', { filled: [24, 29] }),
  54: size('4/4/4x5', { filled: 10 }),
  57: size('7/10/8x10', { filled: 35, sides: 18 }),
  ...each([58, 61, 71, 83], size('7/4')),
  59: size('6/7', { columns: 9 }),
  64: size('6/4', noThrees),
  66: size('4/4', { filled: 10, like: { level: 34, in: 'anchor' } }),
  68: size('7/9/10x8'),
  72: size('7/11'),
  78: size('7/8/7x10'),
  81: size('7/8/8x10'),
  82: size('7/10/10x9'),
  85: size('7/10/10x9'),
  86: size('7/8/10x9'),
  91: size('7/4', noThrees),
  100: size('7/6', noThrees),
  ...each([102, 171, 432, 951, 1004], size('4/4', { filled: 10 })),
  106: size('7/11/10x10', { sides: 20 }),
  131: size('7/12'),
  ...each(range(402, 406), size('7/10')),
  548: size('7/4', { shortest: 5 }),
  650: size('5/5'),
  697: size('4/6/7x4'),
  901: size('6/4/3x6'),
  1000: size('7/12/10x10'),
  1040: size('7/11/10x10'),
  1070: size('7/12/10x10', { like: { level: 1040, in: 'anchor' } }),
  1093: size('7/12', { filled: 48, lengths: [7, 6, 6, 5, 5, 5, 5, 4, 4, 4, 4, 4] }),
  ...Object.fromEntries(
    twins.flatMap(([first, second]) => [
      [first, size('6/6', { hasAnagram: true })],
      [second, size('6/6', { like: { level: first, in: 'anagram' } })],
    ]),
  ),
};

/** The most that a measure may be before each level. */
const before = (level: number, steps: Record<number, number>, later: number) =>
  Object.entries(steps).find(([first]) => level < Number(first))?.[1] ?? later;

function allows(level: number, letters: number, words: number) {
  // The cap is the value at the first step above the level: at level 50 that step is 68, so at
  // most 8 words, and from level 131 on it is 12. The wheel may lower it further.
  if (words > Math.min(mostWords(letters), before(level, { 31: 6, 46: 7, 68: 8, 101: 10, 131: 11 }, 12)))
    return false;
  if (letters === 4 && words > 4) return false;
  // Ten words therefore need a wheel of seven here, and such a wheel comes after level 35 and with
  // at least five words.
  if (level <= 100) return letters === 7 ? words > 4 && level > 35 : words < 10;
  if (level % 50 === 0 && words < 8) return false;
  // Full hundreds and levels 1028 to 1038 take a wheel of seven. Level 150 may have six letters,
  // level 200 may not.
  return letters === 7 || !(level % 100 === 0 || (level >= 1028 && level <= 1038));
}

/** Up to level 800 each ten closes large and opens small. */
const leanings = [0.5, -0.45, 0.1, -0.2, 0.1, 0.4, -0.1, 0, -0.2, 0];
/**
 * The last digit picks the entry: level 110 gets 0.5 and level 111 gets -0.45.
 */
const leaning = (level: number) => (level > 100 && level <= 800 ? leanings[level % 10] : 0);

function boundsAt(level: number, { letters }: Target): Partial<Target> {
  // Level 106 is named with a 10x10 grid, so the two sides may add up to 20 from there on.
  if (level > 100)
    return {
      longerSide: letters === 4 ? [5, 7] : [5, 10],
      filled: [11, 47],
      sides: [9, level < 106 ? 19 : 20],
    };
  // The steps meet the named levels: 39 asks for 9 rows and 59 for 9 columns, each where the limit
  // rises from 8 to 9.
  return {
    rows: [level <= 45 ? 5 : 4, before(level, { 39: 8 }, 9)],
    columns: [level >= 46 && level <= 56 ? 5 : 4, before(level, { 59: 8 }, 9)],
    filled: [11, before(level, { 46: 23, 57: 29 }, 34)],
    shortest: 3,
  };
}

/**
 * With 26 opening levels, index 0 is level 27, where the first band starts. A longer or shorter
 * opening table means moving the bands too.
 */
export const frenchDaily: LevelSet = {
  path: 'daily/fr_CA',
  language: 'fr',
  targets: [
    ...openingTargets,
    ...bands
      .flatMap((band) => deal(band, { named, allows, leaning }))
      .map((target, index) => ({ ...boundsAt(openingTargets.length + index + 1, target), ...target })),
  ],
};
