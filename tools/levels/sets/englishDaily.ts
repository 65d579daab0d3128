/*
 * Builds two English daily sets. In the long one, level 1 is written out and each band then goes
 * to deal, together with the targets in named and the rule in allows. The results are joined in
 * band order, and each is merged over the limits that boundsAt gives for its level. The short set
 * is written out level by level through short, which fills in the shared defaults.
 */
import { aroundMean, type Band, deal, mostWords } from '../deal.ts';
import { type LevelSet, size, type Target } from '../target.ts';

const band = (first: number, last: number, letters: number[], meanWords: number, most = 12): Band => ({
  levels: [first, last],
  letters,
  words: aroundMean(meanWords, most),
});

/** The wheel and the grid grow over the first hundred levels; then the mix stays. */
const bands: readonly Band[] = [
  band(2, 20, [53, 29, 12, 0], 4.4, 5),
  band(21, 40, [32, 47, 5, 16], 4.8, 7),
  band(41, 60, [0, 59, 24, 18], 4.8, 8),
  band(61, 80, [0, 50, 45, 5], 5.3, 9),
  band(81, 89, [11, 11, 44, 34], 8, 11),
  { levels: [90, 99], letters: [0, 7, 1, 0], words: [3, 1, 3, 1] },
  band(100, 200, [8, 18, 34, 40], 6.6),
  band(201, 300, [1, 22, 38, 38], 6.8, 11),
  band(301, 400, [5, 20, 41, 34], 7.25, 11),
  band(401, 500, [3, 19, 35, 43], 7),
  band(501, 600, [5, 24, 35, 35], 6.55),
  band(601, 700, [7, 13, 36, 44], 6.7),
  band(701, 800, [5, 19, 31, 45], 7.1),
  band(801, 899, [3, 15, 33, 49], 6.7),
  { levels: [900, 999], letters: [2, 11, 39, 38], words: [26, 10, 16, 6, 11, 11, 6, 2, 2] },
  band(1000, 1100, [7, 14, 31, 48], 7.1, 11),
];

const hasAnagram = true;
const named: Record<number, Target> = {
  9: size('5/5/6x7'),
  19: size('6/4/6x3'),
  22: size('5/4/6x3'),
  23: size('5/4/6x3'),
  40: size('5/4/3x6'),
  90: size('5/6', { hasAnagram }),
  901: size('6/4/4x6'),
  908: size('6/8', { hasAnagram }),
  910: size('4/4/4x6', { hasAnagram }),
  912: size('7/4/7x4'),
  929: size('5/6', { hasAnagram }),
  930: size('7/9', { hasAnagram }),
  932: size('7/5', { repeats: 3 }),
  934: size('6/7', { hasAnagram }),
  938: size('5/4/5x4'),
  939: size('6/12/9x10'),
  943: size('6/12/10x10'),
  951: size('4/4/4x5'),
  952: size('6/4', { repeats: 3 }),
  953: size('7/4', { repeats: 3, hasAnagram }),
  986: size('6/4/6x4'),
};

/**
 * These limits give way to the target, which is spread after them, so a hasAnagram of true there
 * beats the false here. Levels 81 to 89, 100 to 899 and those past 999 get none.
 */
function boundsAt(level: number): Partial<Target> {
  if (level <= 20) return { rows: [4, 8], columns: [4, 7] };
  if (level <= 40) return { rows: [4, 7], columns: [4, 8] };
  if (level <= 60) return { rows: [4, 9], columns: [4, 8] };
  if (level <= 80) return { rows: [4, 9], columns: [4, 9] };
  if (level >= 90 && level <= 99)
    return { rows: [5, 9], columns: [5, 9], hasAnagram: false, repeats: [1, 2] };
  if (level < 900 || level > 999) return {};
  // Level 943 is named with a 10x10 grid, whose sides add up to 20, one more than the rest of this
  // range may have.
  return {
    rows: [5, 10],
    columns: [5, 10],
    sides: level === 943 ? 20 : [9, 19],
    hasAnagram: false,
    repeats: [1, 2],
  };
}

/**
 * Up to level 10 the wheel has at most five letters: six are refused at level 10 and possible from
 * level 11.
 */
const allows = (level: number, letters: number, words: number) =>
  words <= mostWords(letters) && (level > 10 || letters <= 5);

/**
 * The first dealt target has index 0 and is level 2, so the bands must follow each other without a
 * gap for boundsAt to get the right level.
 */
export const englishDaily: LevelSet = {
  path: 'daily/en_CA',
  language: 'en',
  targets: [
    size('3/2/3x3'),
    ...bands
      .flatMap((levels) => deal(levels, { named, allows }))
      .map((target, index) => ({ ...boundsAt(index + 2), ...target })),
  ],
};

const across = true;
const down = false;
/**
 * An omitted direction leaves across undefined, so either will do. The extras come last: {
 * repeats: 2 } replaces the usual 1.
 */
const short = (text: string, isAcross?: boolean, more: Partial<Target> = {}) =>
  size(text, { across: isAcross, repeats: 1, hasAnagram: false, filled: [10, 14], ...more });

/**
 * The position is the level number, and like refers to it: level 13 takes its words from level 12,
 * and level 20 from level 19. Inserting a level means renumbering these.
 */
export const englishShortDaily: LevelSet = {
  path: 'daily/en_US',
  language: 'en',
  plainWordsOnly: true,
  targets: [
    short('4/4/4x5'),
    short('4/4/6x5', down),
    short('4/5/5x6', across),
    short('4/4/4x5', down),
    short('4/4/4x6', across),
    short('4/4/5x5'),
    short('4/4/5x4'),
    short('4/4/5x6'),
    short('4/5/5x6', across, { hasAnagram }),
    short('4/4/5x4', across),
    short('5/4/6x5', across),
    short('4/4/5x5', across),
    short('4/4/5x4', across, { like: { level: 12, in: 'words' } }),
    short('5/4/5x7', down, { repeats: 2 }),
    short('4/4/5x4', across),
    short('4/4/4x5', down, { like: { level: 15, in: 'words' } }),
    short('5/5/6x5', across, { repeats: 2 }),
    short('5/4/7x5', across, { repeats: 2 }),
    short('4/4/4x6', down, { hasAnagram }),
    short('4/4/4x6', down, { hasAnagram, like: { level: 19, in: 'anagram' } }),
  ],
};
