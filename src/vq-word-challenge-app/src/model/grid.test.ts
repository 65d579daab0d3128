import { getAvailableWordsToCellMap } from './grid';
import { formatLevelData } from './levelCatalogue';

const levelConfig = formatLevelData({
  id: 1,
  length: 3,
  width: 3,
  letters: 'TAX',
  word_placements: ['0,0,H,TAX', '1,0,V,AXT'],
});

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
