/** What every level must be. The game itself checks none of it. */
import type { LevelRecord } from '../../src/vq-word-challenge-app/src/levels/levelRecord.ts';
import {
  boundsOf,
  cellsOf,
  crosses,
  keyOf,
  lettersByCell,
  type Placed,
  placedIn,
  transposed,
} from './grid.ts';
import { ANY_SIDE, isIn, repeatsIn, type Target } from './target.ts';
import { canSpell } from './vocabulary.ts';

/**
 * The name of a rule is also the text reported when it is false.
 */
type Rules = Record<string, boolean>;

/**
 * Words are told apart by identity, so both must come from the same array.
 */
const liesIn = (inner: Placed, outer: Placed) =>
  inner !== outer &&
  inner.across === outer.across &&
  cellsOf(inner).every((cell) => cellsOf(outer).some(({ x, y }) => x === cell.x && y === cell.y));

/** Each row's runs of two or more letters, as "x,y,word". */
function runsAcross(words: readonly Placed[]) {
  const letters = lettersByCell(words);
  // A set, because a cell where two words cross is visited twice and would give its run twice.
  const runs = new Set<string>();
  for (const { x, y } of words.flatMap(cellsOf)) {
    // Only the leftmost cell of a run starts it: CAT at (2, 1) gives "2,1,CAT" once, and nothing
    // from its A and T.
    if (letters.has(keyOf(x - 1, y))) continue;
    let run = '';
    while (letters.has(keyOf(x + run.length, y))) run += letters.get(keyOf(x + run.length, y));
    // A single letter belongs to a word that runs down.
    if (run.length > 1) runs.add([x, y, run].join());
  }
  return runs;
}

/**
 * Equal numbers and every word found mean that no run is left over. Words that touch side by side
 * add runs, and words that touch end to end merge into one; both fail.
 */
function runsAreWords(words: readonly Placed[]) {
  const runs = runsAcross(words);
  const across = words.filter((placed) => placed.across);
  return across.length === runs.size && across.every(({ x, y, word }) => runs.has([x, y, word].join()));
}

/**
 * Measures every pair on a line, not just neighbours. Three words of three letters at x 0, 4 and 8
 * have gaps of 1 and 1, but the first and third are 8 - 0 - 3 = 5 apart, which breaks the limit of
 * four.
 */
function gapsAcross(words: readonly Placed[]) {
  const across = words.filter((placed) => placed.across);
  return across.flatMap((first) =>
    across.filter(({ x, y }) => y === first.y && x > first.x).map(({ x }) => x - first.x - first.word.length),
  );
}

/** The most crossings between the anchor and a word; endless when one can't be reached. */
function stepsFromAnchor([anchor, ...others]: readonly Placed[]) {
  // Goes outwards from the anchor in rings. Only the latest ring is searched, since words that
  // cross an earlier one have already left `left`.
  let [front, left, steps] = [[anchor!], others, 0];
  while (left.length > 0) {
    const reached = left.filter((word) => front.some((other) => crosses(word, other)));
    // Words remain but none is connected, so the endless result fails any limit.
    if (reached.length === 0) return Number.POSITIVE_INFINITY;
    [front, left, steps] = [reached, left.filter((word) => !reached.includes(word)), steps + 1];
  }
  return steps;
}

function formRules(record: LevelRecord, placed: readonly Placed[]): Rules {
  const words = placed.map(({ word }) => word);
  // The pattern allows one digit for x and for y, so no word starts beyond cell 9.
  return {
    'five fields in their order': Object.keys(record).join() === 'id,length,width,letters,word_placements',
    'placements in their form': record.word_placements.every((text) => /^\d,\d,[HV],[A-Z]{3,7}$/.test(text)),
    'the anchor word first': words[0] === record.letters,
    'a letter at most three times': repeatsIn(record.letters) <= 3,
    'two to twelve words, each once': isIn(words.length, [2, 12]) && new Set(words).size === words.length,
    'words spelt from the wheel': words.every((word) => canSpell(word, record.letters)),
  };
}

function layoutRules(record: LevelRecord, placed: readonly Placed[]): Rules {
  const letters = lettersByCell(placed);
  const cells = placed.flatMap(cellsOf);
  // A nested word is no run of its own: with TEAM inside STEAM, the grid only shows STEAM. It
  // would fail the run and gap rules, so it is left out there.
  const whole = placed.filter((inner) => !placed.some((outer) => liesIn(inner, outer)));
  // The checks for runs and gaps only look across; the transposed copy lets them cover the words
  // that run down.
  const bothWays = [whole, transposed(whole)];
  const { left, top, right, bottom } = boundsOf(placed);
  // Counts over all words, nested ones included, so a word that passes through both a word and the
  // one inside it has two crossings.
  const [anchorCrossings = 0, ...crossings] = placed.map(
    (word) => placed.filter((other) => crosses(word, other)).length,
  );
  const anchor = placed[0];
  // `start` and `along` are measured in the anchor's direction, `line` and `over` at right angles
  // to it. An anchor of six letters from column 1 in a grid nine wide leaves 9 - 1 - 6 = 2 cells
  // behind it, just within the limit.
  const [start, line, along, over] = anchor.across
    ? [anchor.x, anchor.y, record.width, record.length]
    : [anchor.y, anchor.x, record.length, record.width];
  const isFilled = (x: number, y: number) => letters.has(keyOf(x, y));
  // The balance of directions is twice the words across less all words: of twelve, eight across
  // pass with 4, nine fail with 6. In the test for full blocks, each filled cell is taken as the
  // top left of its block.
  return {
    'a grid tight around the words':
      [left, top, right + 1, bottom + 1].join() === `0,0,${record.width},${record.length}`,
    'crossings that agree': cells.every(({ x, y, letter }) => letters.get(keyOf(x, y)) === letter),
    'no run of letters but the words': bothWays.every(runsAreWords),
    'all words within seven crossings of the anchor': stepsFromAnchor(placed) <= 7,
    'the anchor near the top left':
      start <= 3 && line <= 3 && along - start - anchor.word.length <= 2 && over - line <= 8,
    'no full block of four': !cells.some(
      ({ x, y }) => isFilled(x + 1, y) && isFilled(x, y + 1) && isFilled(x + 1, y + 1),
    ),
    'words of one line one to four cells apart': bothWays
      .flatMap(gapsAcross)
      .every((gap) => isIn(gap, [1, 4])),
    'an anchor with two to six crossings': isIn(anchorCrossings, placed.length === 2 ? 1 : [2, 6]),
    'other words with one to five crossings': crossings.every((count) => isIn(count, [1, 5])),
    'about as many words across as down':
      Math.abs(2 * placed.filter(({ across }) => across).length - placed.length) <= 5,
  };
}

function isNestedAs(placed: readonly Placed[], nested: Target['nested']) {
  const pairs = placed.flatMap((inner) =>
    placed.filter((outer) => liesIn(inner, outer)).map((outer) => ({ inner, outer })),
  );
  // Without a nested word in the target there may be no pair at all; with one, there must be
  // exactly one.
  if (!nested || pairs.length !== 1) return !nested && pairs.length === 0;
  const { inner, outer } = pairs[0];
  // The outer word is just one letter longer, so the inner one starts on its first or its second
  // letter. The same starting cell thus means 'start', and any other means 'end'.
  return (
    inner.word.length === nested.length &&
    outer.word.length === nested.length + 1 &&
    inner.across === nested.across &&
    (inner.x === outer.x && inner.y === outer.y) === (nested.at === 'start')
  );
}

function targetRules(
  { length, width, letters }: LevelRecord,
  placed: readonly Placed[],
  target: Target,
): Rules {
  // Longest first, so `lengths[1]` equals the size of the wheel only if a second word uses all its
  // letters, which makes it an anagram of the anchor. A target's own `lengths` must be in this
  // order too.
  const lengths = placed.map(({ word }) => word.length).sort((first, second) => second - first);
  // Undefined asks for nothing, but false does ask: `hasAnagram: false` refuses an anagram.
  const isAsAsked = <Value>(asked: Value | undefined, value: Value) => asked === undefined || asked === value;
  return {
    'its wheel': letters.length === target.letters && isIn(repeatsIn(letters), target.repeats),
    'its number of words': placed.length === target.words,
    'its grid':
      isIn(length, target.rows ?? ANY_SIDE) &&
      isIn(width, target.columns ?? ANY_SIDE) &&
      isIn(length + width, target.sides) &&
      isIn(Math.max(length, width), target.longerSide),
    'its filled cells': isIn(lettersByCell(placed).size, target.filled),
    'its anchor’s direction': isAsAsked(target.across, placed[0].across),
    'its word lengths':
      isAsAsked(target.lengths?.join(), lengths.join()) &&
      isIn(lengths.at(-1)!, target.shortest) &&
      isAsAsked(target.hasAnagram, lengths[1] === letters.length),
    'its start in the corner': !target.fromCorner || placed.every(({ x, y }) => x + y === 0),
    'its word inside another, or none': isNestedAs(placed, target.nested),
  };
}

/** What the record lacks; nothing when it is sound. */
export function findFaults(record: LevelRecord, target: Target): string[] {
  const placed = placedIn(record);
  // The three groups are merged by name, so a name used twice would hide the earlier result.
  const rules = {
    ...formRules(record, placed),
    ...layoutRules(record, placed),
    ...targetRules(record, placed, target),
  };
  return Object.keys(rules).filter((rule) => !rules[rule]);
}
