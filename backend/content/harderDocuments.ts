/*
 * Lists edits for a world in which some content is changed, removed or only half entered. Each
 * pairs a document's id with the members to replace, or with null to remove it. Since an edit
 * replaces a member whole, the longer lists are copied from the menu's documents and get their new
 * entry at the end.
 */
import type { Edit } from './datasets.ts';
import { refTo } from './documents.ts';
import { doughnutFinder } from './menu/combos.ts';
import { sections } from './menu/sections.ts';
import { menuDocuments } from './seed/menuDocuments.ts';

const combosSection = sections.find(({ id }) => id === 'combos');

type Entry = Record<string, unknown>;
/**
 * The cast hides that a wrong id or member gives undefined; spreading or mapping that would throw
 * as soon as this module loads.
 */
const listOf = (id: string, member: string) =>
  menuDocuments.find(({ _id }) => _id === id)?.[member] as readonly Entry[];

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
  // A size and a flavour that they have only begun
  [
    'size',
    {
      pickerAspectOptions: [...listOf('size', 'pickerAspectOptions'), { _key: 'jumbo', identifier: 'jumbo' }],
    },
  ],
  [
    'latte',
    {
      options: [
        ...listOf('latte', 'options'),
        {
          _key: 'latte-jumbo',
          _type: 'pickerOption',
          option: refTo('latte-jumbo'),
          pickerItemMappings: [{ pickerAspect: refTo('size'), pickerAspectValueIdentifier: 'jumbo' }],
        },
      ],
    },
  ],
  [
    'latte-medium',
    {
      options: listOf('latte-medium', 'options').map((option) => ({
        ...option,
        options: [
          ...(option.options as Entry[]),
          { _key: `${option._key}-new`, _type: 'itemOptionModifier' },
        ],
      })),
    },
  ],
];
