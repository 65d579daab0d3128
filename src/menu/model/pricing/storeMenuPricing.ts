/*
 * Builds pricing functions and an availability filter on top of a store menu reader, for prices
 * that come from menu entries instead of product codes. Products and modifiers share one entry
 * lookup.
 */
import type { Listed, StoreMenuEntry } from '../availability/storeMenu';
import { isCombo } from '../menuObject';
import { isModifierFree, type ModifierToPrice } from './prices';

/** How the store's menu is read: plainly, or by the connector's hours. */
export interface StoreMenuReader {
  findEntry: (object: Listed) => StoreMenuEntry | null;
  isAvailable: (object: Listed) => boolean;
}

export interface StoreMenuOptions {
  /** Cents. */
  pricingFunction: (object: Listed, quantity?: number) => number;
  priceForItemOptionModifier: (modifier: Partial<ModifierToPrice>) => number;
  filterForAvailability: {
    <Entry extends Listed>(list: readonly Entry[]): Entry[];
    <Entry extends Listed>(object: Entry): Entry | null;
  };
}

export function createStoreMenuOptions({ findEntry, isAvailable }: StoreMenuReader): StoreMenuOptions {
  // A missing entry, a missing default price and one that isn't a number all give 0.
  const priceOf = (object: Listed) => Number(findEntry(object)?.price?.default) || 0;
  const filter = (data: Listed | Listed[]) => {
    // A list may become empty, while a single object that isn't available becomes null.
    if (Array.isArray(data)) return data.filter(isAvailable);
    return isAvailable(data) ? data : null;
  };
  return {
    pricingFunction: (object, quantity) => priceOf(object) * (quantity || 1),
    // The modifier's _key serves as the _id to look up. Modifiers of a combo and those covered by
    // the item's price cost 0.
    priceForItemOptionModifier: ({ item, itemOption, modifier }) =>
      item && itemOption && modifier && !isCombo(item) && !isModifierFree(itemOption, modifier)
        ? priceOf({ _id: modifier._key })
        : 0,
    filterForAvailability: filter as StoreMenuOptions['filterForAvailability'],
  };
}
