/*
 * Builds filters that cut a menu object down to what can be had, working from sections through
 * pickers to products and their modifiers. The time of sale is checked before the codes at the
 * till, and the terms are fixed when a filter is built. Objects are copied where they are
 * narrowed, so the loaded menu itself is never changed.
 */
import {
  type Combo,
  type Item,
  isCombo,
  isItem,
  isPicker,
  isSection,
  type MenuObject,
  type Picker,
  type Section,
} from '../menuObject';
import type { Prices, Vendor } from '../pricing/vendorConfig';
import { isAvailableForActiveDayParts } from './dayParts';
import {
  comboIsAvailable,
  getAvailableSlotOptions,
  itemIsAvailable,
  itemOptionModifierIsAvailable,
} from './posAvailability';
import type { Listed } from './storeMenu';

/** Returns the object without the choices that can't be had now, or null if nothing is left. */
export type MenuFilter = (menuObject: MenuObject | null | undefined) => MenuObject | null;

export interface TimeOfSale {
  activeDayParts: readonly { key: string }[];
  dayParts: readonly { key: string }[];
  /** When given, the connector's hours decide instead of the day parts. */
  getAvailableItems?: (question: { menuData: Listed }) => boolean;
}

/**
 * Without day parts, or while none is active, nothing is restricted: the menu stays whole instead
 * of becoming empty.
 */
export function isSoldNow({ activeDayParts, dayParts, getAvailableItems }: TimeOfSale, menuData: MenuObject) {
  if (getAvailableItems) return getAvailableItems({ menuData });
  const isRestricted = dayParts.length > 0 && activeDayParts.length > 0;
  return !isRestricted || isAvailableForActiveDayParts(activeDayParts, menuData);
}

interface TermsOfSale extends TimeOfSale {
  prices: Prices;
  vendor: Vendor;
  enableCompositeComboSlotPlus?: boolean;
}

/** Without a store, only the time of day is checked. */
export function applyFiltersForAvailability(terms: TermsOfSale): MenuFilter {
  const { prices, vendor, enableCompositeComboSlotPlus = false } = terms;
  // Either a vendor or prices is enough to have the codes checked.
  const hasTill = Boolean(vendor || prices);

  function narrowItem(item: Item): Item {
    // Without prices no modifier can be judged, so all of them stay.
    if (!prices || !item.options) return item;
    const options = item.options.map((option) => ({
      ...option,
      options: option.options?.filter((each) =>
        itemOptionModifierIsAvailable(item, option, each, prices, vendor),
      ),
    }));
    // A group that lost its last modifier is dropped, so the guest isn't shown an empty choice.
    return { ...item, options: options.filter((option) => option.options?.length) };
  }

  function filterCombo(combo: Combo): Combo | null {
    if (!hasTill) return combo;
    // The whole combo is judged before its slots are narrowed, and one that fails is dropped
    // entirely.
    if (!comboIsAvailable(combo, vendor, prices, { checkIsInParent: enableCompositeComboSlotPlus }))
      return null;
    // Follows the same switch as the check above. If they differed, a combo could be accepted by
    // one set of codes and narrowed by another.
    const parent = enableCompositeComboSlotPlus ? combo : null;
    const options = combo.options?.map((slot) => ({
      ...slot,
      options: getAvailableSlotOptions(slot, vendor, prices, parent).map((each) => ({
        ...each,
        option: narrowItem(each.option),
      })),
    }));
    return { ...combo, mainItem: combo.mainItem && narrowItem(combo.mainItem), options };
  }

  function filterProduct(product: Item | Combo): Item | Combo | null {
    if (!isSoldNow(terms, product)) return null;
    if (isCombo(product)) return filterCombo(product);
    return !hasTill || itemIsAvailable(product, vendor, prices) ? narrowItem(product) : null;
  }

  function filterPicker(picker: Picker): Picker | null {
    // Returning an empty list makes flatMap leave the choice out, which also covers choices
    // without a product.
    const options = (picker.options ?? []).flatMap((each) => {
      const option = each.option && filterProduct(each.option);
      return option ? { ...each, option } : [];
    });
    return options.length > 0 ? { ...picker, options } : null;
  }

  const filter: MenuFilter = (object) => {
    // Products go first because filterProduct checks their time itself.
    if (isItem(object) || isCombo(object)) return filterProduct(object);
    if (!object || !isSoldNow(terms, object)) return null;
    if (isPicker(object)) return filterPicker(object);
    // Applies the filter again to nested sections. A section that loses everything is still
    // returned with an empty list, whereas a picker gives null.
    return { ...object, options: object.options?.flatMap((option) => filter(option) ?? []) };
  };
  return filter;
}

/**
 * Opens one level only. A section without options stays in the list as itself.
 */
export const flattenSectionOptions = (options: Section['options']): MenuObject[] =>
  (options ?? []).flatMap((option) =>
    isSection(option) && option.options?.length ? option.options : option,
  );

export const filterForStaticMenu: MenuFilter = (object) =>
  isSection(object)
    ? { ...object, options: flattenSectionOptions(object.options).filter((each) => each.showInStaticMenu) }
    : (object ?? null);

/** Remembers results, so that the same object always gives the same one and React can skip rendering. */
export function rememberAnswers(filter: MenuFilter): MenuFilter {
  // Keyed by the object itself, so a reloaded copy is filtered anew and old answers can be freed.
  // The answers belong to this filter's terms: changed prices or day parts need a new wrapper.
  const answers = new WeakMap<MenuObject, MenuObject | null>();
  return (object) => {
    if (!object) return null;
    // Asks with has, since null is a valid answer and would otherwise be worked out again each
    // time.
    if (!answers.has(object)) answers.set(object, filter(object));
    return answers.get(object) ?? null;
  };
}
