import { formatLevelData } from '../levelCatalogue';

/** TAX across, and AXT down from its A. */
export const smallLevel = formatLevelData({
  id: 1,
  length: 3,
  width: 3,
  letters: 'TAX',
  word_placements: ['0,0,H,TAX', '1,0,V,AXT'],
});
