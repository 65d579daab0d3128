/*
 * Makes the levels of one set by seeded trial and error. For each target without a model, hardest
 * first, it shuffles the free anchors and tries them in rounds of growing effort; each try lays
 * out a crossword, turns it if needed, adds a nested word and keeps it only if `findFaults` finds
 * nothing and the layout is new. Levels that follow a model are made together with it, as one
 * family that succeeds or fails whole. An accepted family uses up its anchors, layouts and some of
 * its words' appeal, so the order of the work shapes the result.
 */
import type { LevelRecord } from '../../src/vq-word-challenge-app/src/levels/levelRecord.ts';
import { type Placed, placedIn, toRecord, transposed } from './grid.ts';
import { layOut } from './layOut.ts';
import { createRandom } from './random.ts';
import { findFaults } from './rules.ts';
import { ANY_SIDE, isIn, type LevelSet, leastOf, repeatsIn, type Target } from './target.ts';
import { canSpell } from './vocabulary.ts';

/** Rounds over all anchors; each is given this many tries in the round. */
const TRIES_BY_ROUND = [40, 400, 4000];

/**
 * Goes by spelling alone: CARS is dropped and GRASS stays, but RED and KING are dropped too.
 */
const isPlain = (word: string) => !/[^S]S$|ED$|ING$/.test(word);

/** Lays the last word on the first or last letters of a longer one. */
function withNestedWord(
  words: Placed[],
  candidates: readonly string[],
  { length, at, across }: NonNullable<Target['nested']>,
) {
  // For length 4, 'end' takes TEAM out of STEAM and starts one cell further on; 'start' takes TEAM
  // out of TEAMS at the same cell.
  const shift = at === 'end' ? 1 : 0;
  // The anchor, at index 0, is never the longer word. `across` is the final direction, so the
  // words must have been turned already.
  const inner = words
    .slice(1)
    .filter((outer) => outer.across === across && outer.word.length === length + 1)
    .map(({ x, y, word }) => ({
      x: across ? x + shift : x,
      y: across ? y : y + shift,
      across,
      word: word.slice(shift, shift + length),
    }))
    .find(({ word }) => candidates.includes(word));
  return inner && [...words, inner];
}

/** Makes a set's levels, none with a layout that `layouts` already has. */
export function makeSet(
  set: LevelSet,
  wholeVocabulary: readonly string[],
  layouts: Set<string>,
): LevelRecord[] {
  // Seeded by the path, so the same inputs give the same levels. One more or one fewer draw
  // changes all that come after it.
  const random = createRandom(set.path);
  const vocabulary = set.plainWordsOnly ? wholeVocabulary.filter(isPlain) : wholeVocabulary;
  // In a set with a theme, anchors come from the theme alone, while the other words come from the
  // vocabulary.
  const freeAnchors = new Set(set.theme ?? vocabulary);
  const records: LevelRecord[] = [];
  const uses = new Map<string, number>();
  const spelt = new Map<string, string[]>();

  // Spelling is tested once for each anchor and then remembered, since the same anchor comes back
  // in many rounds. The list is shared, so callers must not change it.
  function wordsIn(anchor: string) {
    if (!spelt.has(anchor))
      spelt.set(
        anchor,
        vocabulary.filter((word) => word !== anchor && canSpell(word, anchor)),
      );
    return spelt.get(anchor)!;
  }

  /** Short words are the easy ones to find, but a guest tires of the same few. */
  const appeal = (word: string, target: Target) =>
    word.length === target.letters && target.hasAnagram
      ? 1000
      : 1 / (word.length - 2) / Math.sqrt(1 + (uses.get(word) ?? 0));

  // `layOut` only knows anchors that run across. For one that runs down, rows and columns swap
  // roles on the way in, and the result is transposed on the way out.
  function tryOnce(id: number, target: Target, anchor: string, words: readonly string[]) {
    const across = target.across ?? random.next() < 0.5;
    const { rows = ANY_SIDE, columns = ANY_SIDE } = target;
    // A nested word isn't grown here but added afterwards, so one word fewer is asked for. The
    // first of `lengths` is left out because it belongs to the anchor.
    const laidOut = layOut(
      {
        anchor,
        candidates: random.shuffle(words, (word) => appeal(word, target)),
        count: target.words - (target.nested ? 1 : 0),
        along: across ? columns : rows,
        over: across ? rows : columns,
        lengths: target.lengths?.slice(1),
      },
      random,
    );
    const turned = laidOut && (across ? laidOut : transposed(laidOut));
    const placed = turned && target.nested ? withNestedWord(turned, words, target.nested) : turned;
    const record = placed && toRecord(id, placed);
    return record && findFaults(record, target).length === 0 && !layouts.has(layoutOf(record))
      ? record
      : undefined;
  }

  function tryAnchor(
    id: number,
    target: Target,
    anchor: string,
    spellable: readonly string[],
    tries: number,
  ) {
    // Only words as long as the anchor can be its anagrams, so `hasAnagram: false` drops that
    // length.
    const words = spellable.filter(
      (word) =>
        word.length >= leastOf(target.shortest ?? 3) &&
        (word.length < anchor.length || target.hasAnagram !== false),
    );
    // Gives up before any try when the words can't suffice: a level of five needs four besides its
    // anchor.
    if (
      words.length < target.words - 1 ||
      (target.hasAnagram && !words.some((word) => word.length === anchor.length))
    )
      return;
    for (let count = 0; count < tries; count++) {
      const record = tryOnce(id, target, anchor, words);
      if (record) return record;
    }
  }

  // Makes a follower from a finished model. Only the 'anchor' kind draws on everything that the
  // letters spell; the others have to reuse the model's words, with ten times the tries to make up
  // for the smaller choice.
  function makeAfter(model: LevelRecord, id: number, target: Target, tries: number) {
    const words = placedIn(model).map(({ word }) => word);
    const kind = target.like?.in;
    // The model's anchor is its first word, so a search from the end meets an anagram before it.
    const anchor =
      kind === 'anagram' ? words.findLast((word) => word.length === target.letters)! : model.letters;
    // Sharing the model's anchor is fine within a family, but a new one must not have been used
    // elsewhere.
    if (anchor !== model.letters && !freeAnchors.has(anchor)) return undefined;
    return tryAnchor(
      id,
      target,
      anchor,
      kind === 'anchor' ? wordsIn(anchor) : words.filter((word) => word !== anchor),
      tries * 10,
    );
  }

  /** The level, and those that take after it. */
  function makeFamily(id: number, anchor: string, tries: number) {
    const record = tryAnchor(id, set.targets[id - 1], anchor, wordsIn(anchor), tries);
    if (!record) return undefined;
    // A follower that couldn't be made stays in the list as undefined, so that the test below
    // rejects the whole family.
    const followers = set.targets.flatMap((target, index) =>
      target.like?.level === id ? [makeAfter(record, index + 1, target, tries)] : [],
    );
    return followers.every((follower) => follower !== undefined) ? [record, ...followers] : undefined;
  }

  function make(id: number, target: Target) {
    const fitting = [...freeAnchors].filter(
      (word) => word.length === target.letters && isIn(repeatsIn(word), target.repeats),
    );
    // A wheel whose words are nearly all in the grid refuses few of a guest's finds.
    const anchors = random.shuffle(
      fitting,
      (anchor) => 1 / (2 + Math.abs(wordsIn(anchor).length - target.words * 1.2)) ** 4,
    );
    // All anchors get 40 tries before any gets 400, so an easy anchor is found before much work
    // goes into a stubborn one.
    for (const tries of TRIES_BY_ROUND) {
      for (const anchor of anchors) {
        const family = makeFamily(id, anchor, tries);
        if (family) return family;
      }
    }
    throw new Error(`No words make level ${id} of ${set.path}: ${JSON.stringify(target)}`);
  }

  // The hardest levels choose first.
  const hardness = ({ words, letters, rows, hasAnagram, repeats, nested }: Target) =>
    words / letters + (typeof rows === 'number' ? 2 : 0) + (hasAnagram || nested || repeats === 3 ? 2 : 0);
  // `entries()` keeps each target's index through the sort, since the index gives the level its
  // id.
  const byHardness = [...set.targets.entries()].sort(
    ([, first], [, second]) => hardness(second) - hardness(first),
  );
  for (const [index, target] of byHardness.filter(([, { like }]) => !like)) {
    for (const record of make(index + 1, target)) {
      // Levels are finished out of order, so each goes to the place of its id and not to the end.
      records[record.id - 1] = record;
      freeAnchors.delete(record.letters);
      layouts.add(layoutOf(record));
      // Every use lowers the word's appeal for the levels made later.
      for (const { word } of placedIn(record)) uses.set(word, (uses.get(word) ?? 0) + 1);
    }
  }
  return records;
}

/**
 * Sorted, so that the same words in the same places count as one layout whatever their order.
 * `toSorted` copies, which matters because the record must keep its anchor first.
 */
export const layoutOf = (record: LevelRecord) => record.word_placements.toSorted().join(' ');
