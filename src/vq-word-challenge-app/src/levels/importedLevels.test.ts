/*
 * Checks the table of levels as a whole: its size, its numbering and the levels that the test
 * campaign borrows.
 */
import { importedLevels } from './importedLevels';

// Loads every level, so this also shows that `counts.json` promises no more levels than the files
// hold.
it('has every level under a key that ends in its number', () => {
  const entries = Object.entries(importedLevels);
  expect(entries).toHaveLength(2391);
  expect(entries.filter(([key, load]) => !key.endsWith(`_${load?.().id}`))).toEqual([]);
  expect(importedLevels['daily-en_CA-daily_1101']).toBeUndefined();
});

// `toBe` asks for the very same object, as both keys read one file at one index.
it('gives the test campaign the levels of the real one', () => {
  const level = importedLevels['events-fr_CA-pumpkin_spice_test_campaign-pumpkin_spice_test_campaign_5']?.();
  expect(level).toMatchObject({ id: 5, length: 9, width: 8 });
  expect(level).toBe(importedLevels['events-fr_CA-pumpkin_spice_2023-pumpkin_spice_2023_5']?.());
});
