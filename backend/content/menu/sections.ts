import { bagels, doughnuts, pastries } from './bakery.ts';
import { bottles, coldDrinks, hotDrinks } from './drinks.ts';
import { breakfast, sandwiches, sharing, sides, soupsAndBowls } from './kitchen.ts';
import type { DayPart } from './rows.ts';

export interface SectionRow {
  id: string;
  en: string;
  fr: string;
  /** Ids of the items, combos and pickers, in the order shown. */
  entries: readonly string[];
  /** The entry whose picture stands for the section. */
  cover: string;
  dayParts?: readonly DayPart[];
}

const ids = (rows: readonly { id: string }[]) => rows.map((row) => row.id);

export const sections: readonly SectionRow[] = [
  {
    id: 'breakfast',
    en: 'Breakfast',
    fr: 'Déjeuner',
    entries: ['sunrise-combo', ...ids(breakfast)],
    cover: 'maple-bacon-muffin',
    dayParts: ['Breakfast'],
  },
  {
    id: 'combos',
    en: 'Combos',
    fr: 'Combos',
    entries: ['club-combo', 'soup-and-melt', 'coffee-break'],
    cover: 'club-combo',
    dayParts: ['Main Menu'],
  },
  {
    id: 'sandwiches',
    en: 'Sandwiches & wraps',
    fr: 'Sandwichs et roulés',
    entries: ids(sandwiches),
    cover: 'turkey-club',
    dayParts: ['Main Menu'],
  },
  {
    id: 'soups-and-bowls',
    en: 'Soups & bowls',
    fr: 'Soupes et bols',
    entries: ids(soupsAndBowls),
    cover: 'tomato-soup',
    dayParts: ['Main Menu'],
  },
  { id: 'hot-drinks', en: 'Hot drinks', fr: 'Boissons chaudes', entries: ids(hotDrinks), cover: 'latte' },
  {
    id: 'cold-drinks',
    en: 'Cold drinks',
    fr: 'Boissons froides',
    entries: [...ids(coldDrinks), ...ids(bottles)],
    cover: 'iced-caramel-latte',
  },
  { id: 'doughnuts', en: 'Doughnuts', fr: 'Beignes', entries: ids(doughnuts), cover: 'birthday-sprinkle' },
  {
    id: 'bakery',
    en: 'Bagels & bakery',
    fr: 'Bagels et boulangerie',
    entries: [...ids(bagels), ...ids(pastries)],
    cover: 'butter-croissant',
  },
  {
    id: 'sides',
    en: 'Sides',
    fr: 'Accompagnements',
    entries: ids(sides),
    cover: 'potato-wedges',
    dayParts: ['Main Menu'],
  },
  { id: 'sharing', en: 'To share', fr: 'À partager', entries: ids(sharing), cover: 'doughnut-dozen' },
];
