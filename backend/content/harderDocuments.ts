import type { Edit } from './datasets.ts';
import { refTo } from './documents.ts';
import { doughnutFinder } from './menu/combos.ts';
import { sections } from './menu/sections.ts';

const combosSection = sections.find(({ id }) => id === 'combos');

/** What the harder world's editors have changed. */
export const harderDocuments: readonly [id: string, edit: Edit][] = [
  // Union Station and Airport Road
  ['store-101003', { pos: { vendor: 'SICOM' } }],
  ['store-101004', { pos: { vendor: 'QST' } }],
  // Sainte-Catherine Ouest
  ['store-102001-prices', null],
  [
    'combos',
    { options: [...(combosSection?.entries ?? []), 'brunch-box', doughnutFinder.id].map(refTo), daypart: [] },
  ],
];
