/*
 * Checks the grid on the small level: AXT also opens the A at 0-1 that TAX shares, so TAX still
 * hides its T and X, and X is worth 6 in fr_CA.
 */
import { getAvailableWordsToCellMap } from './grid';
import { smallLevel as levelConfig } from './testing/smallLevel';

it('reveals the cell of two words with either, and values letters by locale', () => {
  const grid = getAvailableWordsToCellMap({ levelConfig, selectedWords: ['AXT'], locale: 'fr_CA' });
  expect([...grid.availableWordsToCellMap]).toEqual([['TAX', ['0-0', '0-2']]]);
  expect(grid.wordPlacementsMatrix[0]?.[2]).toEqual({
    row: 0,
    col: 2,
    letter: 'X',
    selected: false,
    points: 6,
  });
  expect(grid.wordPlacementsMatrix[1]?.[0]).toEqual({ row: 1, col: 0, letter: '' });
});
