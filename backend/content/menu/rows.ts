/** The shapes of the menu's tables. Prices are cents at price level 1, facts are for one serving. */

export interface Text {
  en: string;
  fr: string;
}

/** An entry without day parts is sold all day. */
export type DayPart = 'Breakfast' | 'Main Menu';

export const ALLERGENS = [
  'milk',
  'eggs',
  'fish',
  'peanuts',
  'shellfish',
  'treeNuts',
  'soy',
  'wheat',
  'mustard',
  'sesame',
  'celery',
  'lupin',
  'gluten',
  'sulphurDioxide',
] as const;
export type Allergen = (typeof ALLERGENS)[number];

export type Facts = [
  calories: number,
  fat: number,
  saturatedFat: number,
  cholesterol: number,
  sodium: number,
  carbohydrates: number,
  fiber: number,
  sugar: number,
  proteins: number,
  weight: number,
];

interface Dish {
  id: string;
  /** Name, then what it is. */
  en: [name: string, description: string];
  fr: [name: string, description: string];
  facts: Facts;
  contains: readonly Allergen[];
  /** Ids of the option groups that the guest may change. */
  options?: readonly string[];
  ingredients?: Text;
  dayParts?: readonly DayPart[];
}

export interface ItemRow extends Dish {
  price: number;
  /** Made for several people, and too bulky for a courier. */
  forSharing?: boolean;
  /** Of another entry, where it has none of its own. */
  picture?: string;
}

export const SIZES = ['small', 'medium', 'large'] as const;
export type Size = (typeof SIZES)[number];

/** A drink in three sizes; its facts are those of the medium one. */
export interface SizedRow extends Dish {
  prices: [small: number, medium: number, large: number];
}

export interface ModifierRow {
  id: string;
  en: string;
  fr: string;
  price?: number;
  calories?: number;
  isDefault?: boolean;
  /** How much it is of what the group is named after; a switch has 0 and 1. */
  units?: number;
  /** The same in words, to be said before the group's name. */
  amount?: Text;
  /** Of a menu entry, where the ingredient has none of its own. */
  picture?: string;
}

export interface OptionGroupRow {
  id: string;
  en: string;
  fr: string;
  /** A heading that several groups share. */
  title?: Text;
  style: 'selector' | 'stepper' | 'boolean';
  min: number;
  max: number;
  /** The usual choice is written on the order too, and makes up what is missing to `min`. */
  injectsDefault?: boolean;
  modifiers: readonly ModifierRow[];
}

/** Several choices by one tap: modifiers by option group. */
export interface QuickConfigRow {
  en: string;
  fr: string;
  choices: Readonly<Record<string, string>>;
}

export interface SlotRow {
  id: string;
  en: string;
  fr: string;
  /** Ids of the items to choose from, the usual one first. */
  items: readonly string[];
  /** What some of them cost on top. */
  extra?: Readonly<Record<string, number>>;
  /** The guest has no choice: the order must bring the least amount of the first item. */
  fixedAs?: 'locked' | 'collapsed' | 'hidden';
  /** How many are chosen, one when left out. */
  count?: number;
}

export interface ComboRow {
  id: string;
  en: [name: string, description: string];
  fr: [name: string, description: string];
  price: number;
  mainItem: string;
  slots: readonly SlotRow[];
  dayParts?: readonly DayPart[];
  /** Of another entry. */
  picture?: string;
}

/** One of several items, found by questions that have the same answers. */
export interface FinderRow {
  id: string;
  en: [name: string, description: string];
  fr: [name: string, description: string];
  picture: string;
  aspects: readonly { id: string; en: string; fr: string }[];
  answers: readonly { id: string; en: string; fr: string }[];
  /** The answers that lead to each item. */
  items: Readonly<Record<string, readonly string[]>>;
}
