/*
 * Lists the kitchen's dishes in two tables, breakfast and sandwiches.
 */
import type { ItemRow } from './rows.ts';

/**
 * Other tables name these dishes by id: the muffin, 529 cents here, is the subject of a coupon at
 * 399 and the main item of two combos.
 */
export const breakfast: readonly ItemRow[] = [
  {
    id: 'maple-bacon-muffin',
    en: ['Maple Bacon Egg Muffin', 'Maple-glazed bacon, a fried egg and old cheddar on a toasted muffin.'],
    fr: [
      'Muffin œuf et bacon à l’érable',
      'Bacon glacé à l’érable, œuf au plat et cheddar vieilli sur muffin grillé.',
    ],
    price: 529,
    facts: [410, 21, 9, 215, 860, 34, 2, 7, 20, 158],
    contains: ['milk', 'eggs', 'wheat', 'gluten', 'soy'],
    options: ['cheese', 'extras'],
    dayParts: ['Breakfast'],
  },
  {
    id: 'hash-brown',
    en: ['Hash Brown', 'Shredded potato, crisp outside, soft inside.'],
    fr: ['Galette de pommes de terre', 'Pommes de terre râpées, croustillantes dehors, fondantes dedans.'],
    price: 199,
    facts: [150, 9, 1, 0, 290, 16, 2, 0, 1, 58],
    contains: [],
    dayParts: ['Breakfast'],
  },
];

/**
 * Each row here also counts towards the sandwich step of the menu tour, which takes its ids from
 * this table and not from `breakfast`.
 */
export const sandwiches: readonly ItemRow[] = [
  {
    id: 'turkey-club',
    en: ['Turkey Club', 'Roast turkey, bacon, tomato and lettuce with herb mayo on toasted sourdough.'],
    fr: [
      'Club à la dinde',
      'Dinde rôtie, bacon, tomate et laitue, mayonnaise aux herbes sur pain au levain.',
    ],
    price: 899,
    facts: [520, 22, 6, 75, 1180, 47, 3, 6, 32, 265],
    contains: ['milk', 'eggs', 'wheat', 'gluten', 'mustard'],
    options: ['cheese', 'extras', 'toasted'],
    dayParts: ['Main Menu'],
  },
];
