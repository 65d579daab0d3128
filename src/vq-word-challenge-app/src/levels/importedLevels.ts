/*
 * Builds a table from level keys to functions that load the level. The keys are made from the
 * counts alone, so the table can be built without reading any set. A loader calls `require` with a
 * literal path, which the bundler needs, and later calls get the cached module. Callers therefore
 * share the records and must not change them.
 */
import counts from './counts.json';
import type { LevelRecord } from './levelRecord';

/**
 * Taken from the keys of `counts.json`, so the type check asks for a loader for each counted set,
 * and for no others.
 */
type SetPath = keyof typeof counts;

/** A set's file is read when its first level is asked for. */
const files: Record<SetPath, () => readonly LevelRecord[]> = {
  'daily/en_CA': () => require('./daily/en_CA.json'),
  'daily/en_US': () => require('./daily/en_US.json'),
  'daily/fr_CA': () => require('./daily/fr_CA.json'),
  'events/en_CA/halloween_2023': () => require('./events/en_CA/halloween_2023.json'),
  'events/en_CA/hockey_season_2023': () => require('./events/en_CA/hockey_season_2023.json'),
  'events/en_CA/hearty_bowls_2023': () => require('./events/en_CA/hearty_bowls_2023.json'),
  'events/en_CA/national_coffee_day_2023': () => require('./events/en_CA/national_coffee_day_2023.json'),
  'events/en_CA/pumpkin_spice_2023': () => require('./events/en_CA/pumpkin_spice_2023.json'),
  'events/en_CA/xmas_2023': () => require('./events/en_CA/xmas_2023.json'),
  'events/en_US/back_to_school_2023': () => require('./events/en_US/back_to_school_2023.json'),
  'events/fr_CA/halloween_2023': () => require('./events/fr_CA/halloween_2023.json'),
  'events/fr_CA/hockey_season_2023': () => require('./events/fr_CA/hockey_season_2023.json'),
  'events/fr_CA/hearty_bowls_2023': () => require('./events/fr_CA/hearty_bowls_2023.json'),
  'events/fr_CA/national_coffee_day_2023': () => require('./events/fr_CA/national_coffee_day_2023.json'),
  'events/fr_CA/pumpkin_spice_2023': () => require('./events/fr_CA/pumpkin_spice_2023.json'),
  'events/fr_CA/xmas_2023': () => require('./events/fr_CA/xmas_2023.json'),
};

/** The test campaign plays the levels of a real one. */
const copies: Record<string, SetPath> = {
  'events/en_CA/pumpkin_spice_test_campaign': 'events/en_CA/pumpkin_spice_2023',
  'events/fr_CA/pumpkin_spice_test_campaign': 'events/fr_CA/pumpkin_spice_2023',
};

/**
 * A copied set takes its count and file from the real set but its keys from its own path.
 * "events/fr_CA/xmas_2023" gives the prefix "events-fr_CA-xmas_2023-xmas_2023", and "daily/en_CA",
 * with no event, gives "daily-en_CA-daily". Index 0 becomes level 1, so a file must list its
 * levels in order from 1. A count that is too low hides the last levels; one that is too high
 * makes keys whose loader returns undefined.
 */
function entriesOf(path: string) {
  const file = copies[path] ?? (path as SetPath);
  const [family, locale, eventKey] = path.split('/');
  const prefix = eventKey ? `${family}-${locale}-${eventKey}-${eventKey}` : `${family}-${locale}-${family}`;
  return Array.from(
    { length: counts[file] },
    (_, index) => [`${prefix}_${index + 1}`, () => files[file]()[index]] as const,
  );
}

/** Every level by its key, such as "daily-en_CA-daily_12" or "events-fr_CA-xmas_2023-xmas_2023_1". */
export const importedLevels: Readonly<Record<string, (() => LevelRecord) | undefined>> = Object.fromEntries(
  [...Object.keys(files), ...Object.keys(copies)].flatMap(entriesOf),
);
