/** Shares out wheel sizes and word counts over a band of levels. */
import { createRandom } from './random.ts';
import type { Target } from './target.ts';

export interface Band {
  levels: readonly [first: number, last: number];
  /** The shares of wheels of 4, 5, 6 and 7 letters. */
  letters: readonly number[];
  /** The shares of levels of 4, 5, 6 … words. */
  words: readonly number[];
}

interface Rules {
  /** Levels whose size is given. They count towards the shares. */
  named: Readonly<Record<number, Target>>;
  allows: (level: number, letters: number, words: number) => boolean;
  /** Above 0 for a level that tends to be large. */
  leaning?: (level: number) => number;
}

const FIRST_VALUE = 4;

export const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** Shares for 4 to `most` words that fall or rise evenly, so that they have this mean. */
export function aroundMean(mean: number, most: number) {
  const values = range(FIRST_VALUE, most);
  const sharesAt = (slope: number) => values.map((value) => slope ** value);
  const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number);
  const meanOf = (shares: number[]) => sum(shares.map((share, index) => share * values[index])) / sum(shares);
  let slope = 0.05;
  while (meanOf(sharesAt(slope)) < mean) slope += 0.005;
  return sharesAt(slope);
}

/** The values that bring the given ones nearest to the shares, the smallest first. */
function fill(shares: readonly number[], given: readonly number[], count: number) {
  const scale = (given.length + count) / shares.reduce((total, share) => total + share);
  const owed = shares.map(
    (share, index) => share * scale - given.filter((value) => value === FIRST_VALUE + index).length,
  );
  const values = range(1, count).map(() => {
    const index = owed.indexOf(Math.max(...owed));
    owed[index] -= 1;
    return FIRST_VALUE + index;
  });
  return values.sort((first, second) => first - second);
}

export function deal(band: Band, { named, allows, leaning = () => 0 }: Rules): Target[] {
  const random = createRandom(JSON.stringify(band));
  const levels = range(...band.levels);
  const given = levels.flatMap((level) => named[level] ?? []);
  const open = levels.filter((level) => !named[level]);
  const sizeOf = new Map(open.map((level) => [level, random.next() + leaning(level)]));

  const share = (measure: 'letters' | 'words') => {
    const values = fill(
      band[measure],
      given.map((target) => target[measure]),
      open.length,
    );
    const bySize = open
      .map((level) => ({ level, size: sizeOf.get(level)! + random.next() }))
      .sort((a, b) => a.size - b.size);
    return new Map(bySize.map(({ level }, index) => [level, values[index]]));
  };
  const dealt = { letters: share('letters'), words: share('words') };

  const isAllowed = (level: number) => allows(level, dealt.letters.get(level)!, dealt.words.get(level)!);
  for (let swaps = 0; !open.every(isAllowed); swaps++) {
    if (swaps > 100_000) throw new Error(`The shares of levels ${band.levels.join(' to ')} can't be met`);
    const values = random.pick([dealt.letters, dealt.words]);
    const [level, other] = [open.find((candidate) => !isAllowed(candidate))!, random.pick(open)];
    const [value, otherValue] = [values.get(level)!, values.get(other)!];
    values.set(level, otherValue).set(other, value);
  }
  return levels.map(
    (level) => named[level] ?? { letters: dealt.letters.get(level)!, words: dealt.words.get(level)! },
  );
}

/** A small wheel can't spell many words. */
export const mostWords = (letters: number) => ({ 4: 5, 5: 8, 6: 11 })[letters] ?? 12;
