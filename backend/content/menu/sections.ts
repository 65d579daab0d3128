/*
 * Lays out the menu's sections as plain data: what stands in them, in which order, and which
 * picture stands for them. Rows from the menu lists are turned into lists of ids when the module
 * loads, and the ids of combos and inner sections are written in by hand beside them. An outer
 * section holds an inner one by naming its id among its entries, so that link is a plain string
 * which the type checker does not check. Other modules can take the outer sections alone, or outer
 * and inner ones in a single list.
 */
import { bagels, doughnuts, pastries } from './bakery.ts';
import { bottles, coldDrinks, hotDrinks } from './drinks.ts';
import { breakfast, sandwiches, sharing, sides, soupsAndBowls } from './kitchen.ts';
import type { DayPart, Text } from './rows.ts';

export interface SectionRow {
  /**
   * Outer sections refer to inner ones by this id, as cold-drinks does with 'bottles', so a
   * changed id has to be changed in both places.
   */
  id: string;
  en: string;
  fr: string;
  /** One short line under the name. */
  about: Text;
  /** Ids of the items, combos, pickers and inner sections, in the order shown. */
  entries: readonly string[];
  /** The entry whose picture stands for the section. */
  cover: string;
  /**
   * Rows such as hot-drinks leave this out instead of giving an empty list, so a reader has to
   * allow for undefined.
   */
  dayParts?: readonly DayPart[];
  /** An inner section whose tiles stand on the outer one's page, under a heading. */
  isInline?: boolean;
}

/**
 * Keeps the order of the rows, so moving a row in its own list moves it in the section too.
 */
const ids = (rows: readonly { id: string }[]) => rows.map((row) => row.id);

export const mainSections: readonly SectionRow[] = [
  {
    id: 'breakfast',
    en: 'Breakfast',
    fr: 'Déjeuner',
    about: { en: 'Warm and ready until 11:30', fr: 'Tout chaud jusqu’à 11 h 30' },
    entries: ['sunrise-combo', ...ids(breakfast)],
    cover: 'maple-bacon-muffin',
    dayParts: ['Breakfast'],
  },
  {
    id: 'combos',
    en: 'Combos',
    fr: 'Combos',
    about: { en: 'Better together, and for less', fr: 'Ensemble, à meilleur prix' },
    entries: ['club-combo', 'soup-and-melt', 'coffee-break'],
    cover: 'club-combo',
    dayParts: ['Main Menu'],
  },
  {
    id: 'sandwiches',
    en: 'Sandwiches & wraps',
    fr: 'Sandwichs et roulés',
    about: { en: 'Made when you order', fr: 'Préparés à la commande' },
    entries: ids(sandwiches),
    cover: 'turkey-club',
    dayParts: ['Main Menu'],
  },
  {
    id: 'soups-and-bowls',
    en: 'Soups & bowls',
    fr: 'Soupes et bols',
    about: { en: 'Something to warm up with', fr: 'De quoi se réchauffer' },
    entries: ids(soupsAndBowls),
    cover: 'tomato-soup',
    dayParts: ['Main Menu'],
  },
  {
    id: 'hot-drinks',
    en: 'Hot drinks',
    fr: 'Boissons chaudes',
    about: { en: 'Coffee, espresso and tea', fr: 'Café, espresso et thé' },
    entries: ids(hotDrinks),
    cover: 'latte',
  },
  {
    id: 'cold-drinks',
    en: 'Cold drinks',
    fr: 'Boissons froides',
    about: { en: 'Iced, frozen or from the fridge', fr: 'Sur glace ou bien frais' },
    entries: [...ids(coldDrinks), 'bottles'],
    cover: 'iced-caramel-latte',
  },
  {
    id: 'doughnuts',
    en: 'Doughnuts',
    fr: 'Beignes',
    about: { en: 'Glazed here every morning', fr: 'Glacés ici chaque matin' },
    entries: ids(doughnuts),
    cover: 'birthday-sprinkle',
  },
  {
    id: 'bakery',
    en: 'Bagels & bakery',
    fr: 'Bagels et boulangerie',
    about: { en: 'Fresh from the oven', fr: 'Tout juste sortis du four' },
    entries: [...ids(bagels), 'pastries'],
    cover: 'butter-croissant',
  },
  {
    id: 'sides',
    en: 'Sides',
    fr: 'Accompagnements',
    about: { en: 'A little extra on the side', fr: 'Un petit à-côté' },
    entries: ids(sides),
    cover: 'potato-wedges',
    dayParts: ['Main Menu'],
  },
  {
    id: 'sharing',
    en: 'To share',
    fr: 'À partager',
    about: { en: 'For the office or the rink', fr: 'Pour le bureau ou l’aréna' },
    entries: ids(sharing),
    cover: 'doughnut-dozen',
  },
];

/**
 * Not exported by itself: these rows reach other modules through `sections`. 'bottles' is named
 * after the cold drinks, and 'pastries' after the bagels.
 */
const innerSections: readonly SectionRow[] = [
  {
    id: 'bottles',
    en: 'Juice & water',
    fr: 'Jus et eau',
    about: { en: 'From the fridge', fr: 'Tout droit du frigo' },
    entries: ids(bottles),
    cover: 'orange-juice',
  },
  {
    id: 'pastries',
    en: 'Pastries & cookies',
    fr: 'Pâtisseries et biscuits',
    about: { en: 'Baked here', fr: 'Cuits sur place' },
    entries: ids(pastries),
    cover: 'cinnamon-roll',
    isInline: true,
  },
];

/**
 * Holds both levels side by side, so inner sections can be looked up by id in the same way as
 * outer ones.
 */
export const sections = [...mainSections, ...innerSections];
