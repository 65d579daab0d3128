/** `npm run levels`: makes all levels anew. With `-- words`, it lists the words that they use. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { placedIn } from './grid.ts';
import { makeSet } from './makeSet.ts';
import { allSets, levelsFolder } from './sets/allSets.ts';
import { loadVocabulary } from './vocabulary.ts';

const vocabularies = { en: loadVocabulary('en'), fr: loadVocabulary('fr') };
/**
 * One set for all calls of `makeSet`, which reads it and adds to it. The order of `allSets` thus
 * matters: an earlier set takes layouts away from a later one.
 */
const layouts = new Set<string>();
/**
 * Everything is made before anything is written, so a set that throws leaves the old files as they
 * were.
 */
const made = allSets.map((set) => ({ set, records: makeSet(set, vocabularies[set.language], layouts) }));

for (const { set, records } of made) {
  const file = new URL(`${set.path}.json`, levelsFolder);
  mkdirSync(new URL('.', file), { recursive: true });
  writeFileSync(file, `[\n${records.map((record) => JSON.stringify(record)).join(',\n')}\n]\n`);
}
/**
 * The check compares these numbers with the length of each file.
 */
const counts = Object.fromEntries(made.map(({ set, records }) => [set.path, records.length]));
writeFileSync(new URL('counts.json', levelsFolder), `${JSON.stringify(counts, null, 2)}\n`);

// Words are lower-cased and listed once for each language, over all its sets.
if (process.argv.includes('words')) {
  for (const language of Object.keys(vocabularies)) {
    const records = made.flatMap(({ set, records }) => (set.language === language ? records : []));
    const words = new Set(records.flatMap(placedIn).map(({ word }) => word.toLowerCase()));
    console.log(`${language}: ${[...words].sort().join(' ')}\n`);
  }
}
