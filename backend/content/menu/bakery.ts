/*
 * Lists the doughnuts of the menu, from which the loyalty tables take their ids for offers,
 * rewards and challenges.
 */
import type { ItemRow } from './rows.ts';

export const doughnuts: readonly ItemRow[] = [
  {
    id: 'maple-dip',
    en: ['Maple Dip Doughnut', 'A soft yeast ring dipped in maple icing.'],
    fr: ['Beigne glacé à l’érable', 'Un anneau moelleux trempé dans un glaçage à l’érable.'],
    price: 179,
    facts: [220, 8, 3.5, 0, 210, 33, 1, 13, 4, 66],
    contains: ['milk', 'wheat', 'gluten', 'soy'],
  },
];
