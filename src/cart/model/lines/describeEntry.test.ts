/*
 * Checks the texts that one combo line yields under different options: letter case, surcharges,
 * modifiers and what the menu collapses.
 */
import type { MenuObject } from '@/menu/model/menuObject';
import { type DescribedLine, describeEntry } from './describeEntry';

const shot = { _id: 'shot', type: 'ItemOptionModifier', name: 'extra SHOT', price: 60, quantity: 1 };
/**
 * Only the item inside gives a text. The slot's id and pattern decide whether that item is reached
 * at all.
 */
const slot = (sanityId: string, item: DescribedLine, uiPattern?: string) => ({
  type: 'ComboSlot',
  sanityId,
  uiPattern,
  children: [{ type: 'Item', ...item }],
});
/**
 * The quantity of 2 multiplies the prices below it: the side shows 100 × 2 = 200 and the shot 60 ×
 * 2 = 120. Ketchup is in no expected list because its slot is hidden.
 */
const combo = {
  quantity: 2,
  children: [
    slot('side', { name: 'hash brown', price: 100 }),
    slot('sauce', { name: 'ketchup' }, 'hidden'),
    slot('drink', { name: 'latte', children: [{ type: 'ItemOption', children: [shot] }] }),
  ],
};
const menuObject = (options: object[]) => ({ options }) as MenuObject;

it.each([
  ['items alone', {}, ['Hash Brown + 200', 'Latte']],
  ['names as they are written', { keepsCase: true }, ['hash brown + 200', 'latte']],
  [
    'no surcharge of a slot',
    { showsItemSurcharges: false, includeModifiers: true },
    ['Hash Brown', 'Latte', 'Extra Shot + 120'],
  ],
  [
    'no price of one choice among several',
    {
      includeModifiers: true,
      menuObject: menuObject([{ allowMultipleSelections: true, options: [{ _key: 'shot' }] }]),
    },
    ['Hash Brown + 200', 'Latte', 'Extra Shot'],
  ],
  [
    'nothing that the menu collapses',
    { includeModifiers: true, menuObject: menuObject([{ _id: 'drink', uiPattern: 'collapsed' }]) },
    ['Hash Brown + 200'],
  ],
])('lists %s', (_, options, texts) => {
  // With String as the formatter, surcharges appear as plain cents.
  expect(describeEntry(combo, { showsItemSurcharges: true, formatCurrency: String, ...options })).toEqual(
    texts,
  );
});
