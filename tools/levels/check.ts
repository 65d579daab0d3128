/** Holds every level that ships against its rules and its target. */
import { readFileSync } from 'node:fs';
import type { LevelRecord } from '../../src/vq-word-challenge-app/src/levels/levelRecord.ts';
import { placedIn } from './grid.ts';
import { layoutOf } from './makeSet.ts';
import { findFaults } from './rules.ts';
import { allSets, levelsFolder } from './sets/allSets.ts';
import type { LevelSet, Target } from './target.ts';
import { loadVocabulary } from './vocabulary.ts';

const read = (name: string) => JSON.parse(readFileSync(new URL(`${name}.json`, levelsFolder), 'utf8'));
/**
 * Each call builds a new array, so callers may sort it without touching the record.
 */
const wordsOf = (record: LevelRecord) => placedIn(record).map(({ word }) => word);

const vocabularies = { en: new Set(loadVocabulary('en')), fr: new Set(loadVocabulary('fr')) };
const counts: Record<string, number> = read('counts');
/**
 * Shared by all sets, so a layout may not return in another set either.
 */
const layouts = new Set<string>();

/**
 * What a level must share with its model. An 'anagram' has other letters but the same words, an
 * 'anchor' the same letters but other words. With another kind both stay the same.
 */
function takesAfter(record: LevelRecord, model: LevelRecord, kind: NonNullable<Target['like']>['in']) {
  const hasSameWords = wordsOf(record).sort().join() === wordsOf(model).sort().join();
  return (record.letters === model.letters) === (kind !== 'anagram') && hasSameWords === (kind !== 'anchor');
}

function faultsInSet({ targets, theme, language }: LevelSet, records: readonly LevelRecord[], index: number) {
  const [record, target] = [records[index], targets[index]];
  // Another level may have the same anchor only if its target names this record as its model. Ids
  // count from 1, hence the `- 1`.
  const isOwnAnchor = (other: LevelRecord) =>
    other === record || other.letters !== record.letters || targets[other.id - 1]?.like?.level === record.id;
  const rules = {
    'its number': record.id === index + 1,
    'known words': wordsOf(record).every((word) => vocabularies[language].has(word) || theme?.includes(word)),
    'an anchor of the theme': theme?.includes(record.letters) ?? true,
    'a layout of its own': !layouts.has(layoutOf(record)),
    'its anchor, its own or its model’s': target.like
      ? takesAfter(record, records[target.like.level - 1], target.like.in)
      : records.every(isOwnAnchor),
  };
  // Added only after the rules above were worked out; earlier, each level would find its own
  // layout taken.
  layouts.add(layoutOf(record));
  return [
    ...findFaults(record, target),
    ...Object.entries(rules).flatMap(([rule, holds]) => (holds ? [] : rule)),
  ];
}

const faults = allSets.flatMap((set) => {
  const records: LevelRecord[] = read(set.path);
  // A wrong count ends the work on this set, because records and targets are paired by index
  // below.
  if (records.length !== set.targets.length || records.length !== counts[set.path])
    return `${set.path} lacks its count`;
  return records.flatMap(({ id }, index) =>
    faultsInSet(set, records, index).map((rule) => `${set.path} ${id} lacks: ${rule}`),
  );
});

// Without faults every level added a layout of its own, so the size of the set is the number of
// levels.
console.log(faults.length > 0 ? faults.join('\n') : `${layouts.size} levels are sound.`);
process.exit(faults.length > 0 ? 1 : 0);
