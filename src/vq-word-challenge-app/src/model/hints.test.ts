/*
 * Plays the small level to its end with letter hints and checks when it counts as complete.
 */
import { isAllWordsFound } from './grid';
import { getLetterHints } from './hints';
import { smallLevel as levelConfig } from './testing/smallLevel';

it('completes a level by letter hints alone, and then has none to give', () => {
  const three = getLetterHints({ levelConfig, selectedWords: [], numberOfLetterHints: 3 });
  expect(three.selectedLetterHints).toHaveLength(3);
  expect(isAllWordsFound({ levelConfig, ...three })).toBe(false);
  // Two of the five letter cells are still hidden after three hints, so this call adds two and not
  // three.
  const all = getLetterHints({ levelConfig, ...three, numberOfLetterHints: 3 });
  expect(all.selectedWords.toSorted()).toEqual(['AXT', 'TAX']);
  expect(isAllWordsFound({ levelConfig, ...all, selectedWords: [] })).toBe(true);
  expect(getLetterHints({ levelConfig, ...all, numberOfLetterHints: 1 })).toEqual(all);
});
