/*
 * Turns the content rows of the menu into items, pickers, combos and option groups with product
 * codes, and works out what a store sells and for how much. The tables are built once, as the
 * module loads, and their order matters: items look up option groups, and the sized items of the
 * pickers join the plain ones in one list. For given sale terms, one function then lists prices by
 * product code for the till, another lists menu entries by content id, and both share the same
 * rounding. Codes come from positions, so a row put in between shifts those after it.
 */
import { coupons, pluOf } from '../content/loyalty/offers.ts';
import { bagels, doughnuts, pastries } from '../content/menu/bakery.ts';
import { combos as comboRows, doughnutFinder } from '../content/menu/combos.ts';
import { bottles, coldDrinks, hotDrinks } from '../content/menu/drinks.ts';
import { donations, foodware } from '../content/menu/extras.ts';
import { breakfast, sandwiches, sharing, sides, soupsAndBowls } from '../content/menu/kitchen.ts';
import { optionGroups as groupRows } from '../content/menu/options.ts';
import {
  type ComboRow,
  type DayPart,
  type Facts,
  type ItemRow,
  type ModifierRow,
  type OptionGroupRow,
  SIZES,
  type Size,
  type SizedRow,
  type Text,
} from '../content/menu/rows.ts';
import { sections } from '../content/menu/sections.ts';

/**
 * What the chain sells, with product codes (PLUs) and prices in cents. Ids are those of the content system's
 * documents; a modifier's id is its key in the option group. A modifier is rung up under "item code-modifier
 * code", a dearer choice in a combo under "combo code-item code".
 */

export interface MenuModifier extends ModifierRow {
  /**
   * Only the part after the dash; the price list puts the item's code before it.
   */
  plu: string;
  price: number;
  calories: number;
}

export interface MenuOptionGroup extends OptionGroupRow {
  modifiers: readonly MenuModifier[];
}

export interface MenuItem extends Omit<ItemRow, 'en' | 'fr' | 'options' | 'dayParts'> {
  plu: string;
  name: Text;
  description: Text;
  calories: number;
  optionGroups: readonly MenuOptionGroup[];
  dayParts: readonly DayPart[];
  /** The picker and the size that lead to this item. */
  picker?: { id: string; size: Size };
}

export interface MenuCombo extends ComboRow {
  plu: string;
  name: Text;
  description: Text;
}

export interface MenuPicker {
  id: string;
  name: Text;
  description: Text;
  items: readonly MenuItem[];
}

/**
 * Part 0 is the name and part 1 the description. A row without a description gets an empty text.
 */
const textOf = (row: { en: readonly string[]; fr: readonly string[] }, part: 0 | 1): Text => ({
  en: row.en[part] ?? '',
  fr: row.fr[part] ?? '',
});

/**
 * The zeros stand before the spread, so a modifier's own price and calories replace them, while
 * the code stands after it and can't be replaced. The third modifier of the first group gets (0 +
 * 1) * 100 + 2 = 102. A group has room for 100 modifiers before its codes run into those of the
 * next.
 */
const optionGroups: readonly MenuOptionGroup[] = groupRows.map((group, index) => ({
  ...group,
  modifiers: group.modifiers.map((modifier, position) => ({
    price: 0,
    calories: 0,
    ...modifier,
    plu: String((index + 1) * 100 + position),
  })),
}));

/** Steps up to the usual one. An item's own price covers them, whatever the price list says. */
export const includedSteps: ReadonlySet<string> = new Set(
  groupRows
    .filter(({ style }) => style === 'stepper')
    .flatMap(({ modifiers }) => modifiers.slice(0, modifiers.findIndex(({ isDefault }) => isDefault) + 1))
    .map(({ id }) => id),
);

const groupsById = new Map(optionGroups.map((group) => [group.id, group]));

/**
 * Runs while the items are built, so a misspelt group id in a row stops the module from loading.
 */
function findGroup(id: string): MenuOptionGroup {
  const group = groupsById.get(id);
  if (!group) throw new Error(`The menu has no option group "${id}"`);
  return group;
}

/**
 * Ids of options give way to the groups themselves, and items with the same option share one group
 * object.
 */
const toItem = ({ options = [], dayParts = [], en, fr, ...row }: ItemRow, plu: number): MenuItem => ({
  ...row,
  dayParts,
  plu: String(plu),
  name: textOf({ en, fr }, 0),
  description: textOf({ en, fr }, 1),
  calories: row.facts[0],
  optionGroups: options.map(findGroup),
});

const SIZE_NAMES: Record<Size, (name: Text) => Text> = {
  small: ({ en, fr }) => ({ en: `Small ${en}`, fr: `${fr}, petit format` }),
  medium: ({ en, fr }) => ({ en: `Medium ${en}`, fr: `${fr}, format moyen` }),
  large: ({ en, fr }) => ({ en: `Large ${en}`, fr: `${fr}, grand format` }),
};
const SIZE_FACTORS: Record<Size, number> = { small: 0.75, medium: 1, large: 1.3 };

const scaleFacts = (facts: Facts, factor: number) =>
  facts.map((value, index) => {
    // Calories, the first fact, are rounded to tens, the other facts to whole numbers: 250
    // calories at 0.75 are 187.5 and become 190. Values up to 5 keep to whole numbers too, as a
    // small 5 would otherwise drop from 3.75 to 0.
    const step = index === 0 && value > 5 ? 10 : 1;
    return Math.round((value * factor) / step) * step;
  }) as Facts;

function toPicker(row: SizedRow, plu: number): MenuPicker {
  // The list of prices is split off so that it doesn't end up on each sized item, which has a
  // single price.
  const { prices, ...dish } = row;
  const items = SIZES.map((size, index) => {
    // Medium keeps the row's facts as written, without rounding.
    const facts = size === 'medium' ? row.facts : scaleFacts(row.facts, SIZE_FACTORS[size]);
    const item = toItem({ ...dish, id: `${row.id}-${size}`, price: prices[index] ?? 0, facts }, plu + index);
    return { ...item, name: SIZE_NAMES[size](item.name), picker: { id: row.id, size } };
  });
  return { id: row.id, name: textOf(row, 0), description: textOf(row, 1), items };
}

const itemRows: readonly ItemRow[] = [
  ...breakfast,
  ...sandwiches,
  ...soupsAndBowls,
  ...sides,
  ...doughnuts,
  ...bagels,
  ...pastries,
  ...bottles,
  ...sharing,
  ...foodware,
  ...donations,
];

/**
 * Each picker has ten codes to itself: the sizes of the first start at 5000, those of the second
 * at 5010.
 */
export const pickers: readonly MenuPicker[] = [...hotDrinks, ...coldDrinks].map((row, index) =>
  toPicker(row, 5000 + index * 10),
);

/**
 * Plain items count from 1000 and sized ones from 5000, so up to 4000 plain rows fit without a
 * clash.
 */
export const items: readonly MenuItem[] = [
  ...itemRows.map((row, index) => toItem(row, 1000 + index)),
  ...pickers.flatMap((picker) => picker.items),
];

export const combos: readonly MenuCombo[] = comboRows.map((row, index) => ({
  ...row,
  plu: String(9000 + index),
  name: textOf(row, 0),
  description: textOf(row, 1),
}));

const itemsById = new Map(items.map((item) => [item.id, item]));

export function findItem(id: string): MenuItem {
  const item = itemsById.get(id);
  if (!item) throw new Error(`The menu has no item "${id}"`);
  return item;
}

/** Where and how the guest buys: what there is and what it costs differ by both. */
export interface SaleTerms {
  /** `priceLevel` of the store. */
  priceLevel: number;
  isDelivery?: boolean;
  /** Ids of the items that the store has run out of. */
  soldOut?: readonly string[];
  /** Ids of what others charge for. */
  free?: readonly string[];
}

const DELIVERY_FACTOR = 1.12;

/**
 * At price level 1 without delivery the price stays exact to the cent; otherwise it goes to the
 * nearest five cents. With delivery, 249 cents become 278.88 and then 280.
 */
export function priceAt(cents: number, { priceLevel, isDelivery = false }: SaleTerms): number {
  const exact = cents * priceLevel * (isDelivery ? DELIVERY_FACTOR : 1);
  return exact === cents ? cents : Math.round(exact / 5) * 5;
}

/**
 * Serves modifiers only; items and the extras of combos go straight to `priceAt`.
 */
const priceOf = ({ id, price }: { id: string; price: number }, terms: SaleTerms) =>
  terms.free?.includes(id) ? 0 : priceAt(price, terms);

const isSold = (item: MenuItem, { isDelivery, soldOut = [] }: SaleTerms) =>
  !soldOut.includes(item.id) && !(isDelivery && item.forSharing);

/** The till's price list: cents by product code. What isn't sold has no price. */
export function getPriceList(terms: SaleTerms): Record<string, number> {
  const list: Record<string, number> = {};
  for (const item of items.filter((each) => isSold(each, terms))) {
    list[item.plu] = priceAt(item.price, terms);
    for (const modifier of item.optionGroups.flatMap((group) => group.modifiers)) {
      list[`${item.plu}-${modifier.plu}`] = priceOf(modifier, terms);
    }
  }
  for (const combo of combos) {
    list[combo.plu] = priceAt(combo.price, terms);
    for (const [id, extra] of combo.slots.flatMap((slot) => Object.entries(slot.extra ?? {}))) {
      list[`${combo.plu}-${findItem(id).plu}`] = priceAt(extra, terms);
    }
  }
  // A fixed coupon price is listed as it is, without price level or delivery factor. Other kinds
  // of coupon are listed at 0.
  for (const coupon of coupons)
    list[pluOf(coupon)] = coupon.benefit.kind === 'price' ? coupon.benefit.cents : 0;
  return list;
}

interface Range {
  default: number;
  min: number;
  max: number;
}

/** A menu entry as one store sells it: an item, picker, combo, section or modifier, by its content id. */
export interface StoreMenuEntry {
  id: string;
  isAvailable: boolean;
  price: Range | null;
  calories: Range | null;
}

/**
 * Without a usual value the first one counts, so 200, 150 and 300 give default 200, min 150 and
 * max 300. The list must not be empty, or min and max become infinite.
 */
const rangeOf = (values: readonly number[], usual = values[0] ?? 0): Range => ({
  default: usual,
  min: Math.min(...values),
  max: Math.max(...values),
});

/**
 * Adds up each end of the range on its own, starting from the main item. A main item of 400 with
 * one slot of 200, 150 and 300 gives default 600, min 550 and max 700.
 */
function comboCalories(combo: MenuCombo): Range {
  const main = findItem(combo.mainItem).calories;
  const slots = combo.slots.map((slot) => rangeOf(slot.items.map((id) => findItem(id).calories)));
  const total = (end: keyof Range) => slots.reduce((sum, slot) => sum + slot[end], main);
  return { default: total('default'), min: total('min'), max: total('max') };
}

/**
 * Shaped like a picker, so that the store menu can treat both alike.
 */
const finder = { id: doughnutFinder.id, items: Object.keys(doughnutFinder.items).map(findItem) };

export function getStoreMenu(terms: SaleTerms): StoreMenuEntry[] {
  const entry = (id: string, prices: number[], calories: Range, isAvailable = true): StoreMenuEntry => ({
    id,
    isAvailable,
    price: rangeOf(prices.map((price) => priceAt(price, terms))),
    calories,
  });
  // Modifiers get their price set again after `entry`, which doesn't look at what is free.
  return [
    ...items.map((item) => entry(item.id, [item.price], rangeOf([item.calories]), isSold(item, terms))),
    ...[...pickers, finder].map(({ id, items: sizes }) => {
      const calories = rangeOf(sizes.map((item) => item.calories));
      // One size that is still sold keeps the whole picker available.
      const isAvailable = sizes.some((item) => isSold(item, terms));
      return entry(
        id,
        sizes.map((item) => item.price),
        calories,
        isAvailable,
      );
    }),
    ...combos.map((combo) => {
      // Only the main item decides; a choice in a slot that has run out doesn't matter here.
      const isAvailable = isSold(findItem(combo.mainItem), terms);
      return entry(combo.id, [combo.price], comboCalories(combo), isAvailable);
    }),
    ...optionGroups.flatMap((group) =>
      group.modifiers.map((modifier) => ({
        ...entry(modifier.id, [modifier.price], rangeOf([modifier.calories])),
        price: rangeOf([priceOf(modifier, terms)]),
      })),
    ),
    ...sections.map(({ id }) => ({ id, isAvailable: true, price: null, calories: null })),
  ];
}
