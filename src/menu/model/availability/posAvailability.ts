/*
 * Decides whether menu objects and cart lines can be sold, by turning the vendor's config into a
 * product code and looking that code up in the till's price list. Menu combos are walked from the
 * combo to its main item, its slots and their options, and the amounts a slot needs are weighed on
 * the way. Cart lines are walked through their `children` instead, and slot amounts play no part
 * there. Nothing is stored between calls; the answer is a boolean or a filtered list, and the
 * reason for a refusal, where one is given, goes to the log.
 */
import type { CartEntry } from '@/cart/model/cartEntry';
import { CartEntryType, type ServiceMode } from '@/core/constants/ordering';
import { availabilityLogger } from '@/core/logging/catalogues/availabilityLogger';
import { getPosVendorFromStore } from '@/restaurants/model/posVendor';
import type { Restaurant } from '@/restaurants/model/restaurant';
import type { Combo, ComboSlot, ComboSlotOption, ItemOption, ItemOptionModifier } from '../menuObject';
import {
  computeCompositeComboSlotPlu,
  computeCompositeModifierPlu,
  concatenateSizePlu,
  getQuantityBasedPlu,
} from '../pricing/plu';
import {
  getVendorConfig,
  PluTypes,
  type Prices,
  type Sellable,
  type Vendor,
  type VendorConfig,
} from '../pricing/vendorConfig';

// The basic rule: a store sells whatever its till has a price for.

type MaybeSellable = Sellable | null | undefined;

/**
 * Matters only to configs of the `QUANTITY` type, whose code depends on how many are bought.
 */
interface Wanted {
  quantity?: number;
}

/** Logs the reason and returns false. */
function refuse(object: MaybeSellable, reason: string): false {
  availabilityLogger(object, reason);
  return false;
}

/**
 * A price of 0 counts as a price: with `{ '7': 0 }` the code '7' is available, while `{ '7':
 * undefined }` turns into NaN and isn't. `Object.hasOwn` keeps inherited names such as 'toString'
 * from passing as codes.
 */
export const pluIsAvailable = (plu: string | null | undefined, prices: Prices): boolean =>
  Boolean(plu && prices && Object.hasOwn(prices, plu) && !Number.isNaN(Number(prices[plu])));

export function vendorConfigIsAvailable(config: VendorConfig, prices: Prices, { quantity }: Wanted = {}) {
  const isPriced = (plu: string | null | undefined) => pluIsAvailable(plu, prices);
  switch (config.pluType) {
    case PluTypes.CONSTANT:
      return isPriced(config.constantPlu);
    // Such an object has no code to look up, so the price list can't rule it out.
    case PluTypes.IGNORE:
      return true;
    case PluTypes.MULTI_CONSTANT:
      // All the codes must be priced. An empty or missing list passes, since `every` is true for
      // no elements.
      return (config.multiConstantPlus ?? []).every(({ plu }) => isPriced(plu));
    case PluTypes.PARENT_CHILD:
      return isPriced(config.parentChildPlu?.plu) && isPriced(config.parentChildPlu?.childPlu);
    case PluTypes.QUANTITY:
      return isPriced(getQuantityBasedPlu(config.quantityBasedPlu, quantity));
    case PluTypes.SIZE_BASED:
      return isPriced(concatenateSizePlu(config.sizeBasedPlu));
    // A `pluType` not handled above makes the object unavailable rather than raising an error.
    default:
      return false;
  }
}

/**
 * Logs which of two cases left the object without a config: it has configs but none for this
 * vendor, or there is no object or no configs at all.
 */
export function getVendorConfigForData(object: MaybeSellable, vendor: Vendor): VendorConfig | null {
  const config = getVendorConfig(object, vendor);
  if (config) return config;
  availabilityLogger(
    object,
    object?.vendorConfigs
      ? `Missing vendorConfig for ${vendor}`
      : 'Missing item or item has no vendorConfigs',
  );
  return null;
}

/**
 * For items, combos, slots and offers. If no prices are given, the object only needs a product code for the vendor.
 */
export function itemIsAvailable(
  object: MaybeSellable,
  vendor: Vendor,
  prices: Prices,
  wanted?: Wanted,
): boolean {
  const config = getVendorConfigForData(object, vendor);
  // The lookup has already logged why, so this returns plain false instead of logging again
  // through `refuse`.
  if (!config) return false;
  if (!prices || vendorConfigIsAvailable(config, prices, wanted)) return true;
  return refuse(object, 'Item is currently marked unavailable.');
}

/** With a `parent`, the price list must have the item beneath that combo's code. */
export const comboSlotOptionIsAvailable = (
  item: Sellable,
  vendor: Vendor,
  prices: Prices,
  parent?: Sellable | null,
  wanted?: Wanted,
) =>
  prices && parent
    ? pluIsAvailable(computeCompositeComboSlotPlu({ parent, child: item, vendor }), prices)
    : itemIsAvailable(item, vendor, prices, wanted);

/**
 * Only premium options are looked up beneath the parent's code; the others get null and are
 * checked under their own. A `minAmount` of 2 asks for the code of two pieces, while 0 or null
 * asks for that of one.
 */
export const getAvailableSlotOptions = (
  slot: ComboSlot,
  vendor: Vendor,
  prices: Prices,
  parent?: Sellable | null,
): ComboSlotOption[] =>
  (slot.options ?? []).filter(({ option, isPremium }) =>
    comboSlotOptionIsAvailable(option, vendor, prices, isPremium ? parent : null, {
      quantity: slot.minAmount || 1,
    }),
  );

export function comboSlotIsAvailable(
  slot: ComboSlot,
  vendor: Vendor,
  prices: Prices,
  parent?: Sellable | null,
) {
  if (!itemIsAvailable(slot, vendor, prices)) return false;
  // Adds up how many units the options still on sale could supply. If a slot needs 3 and its
  // options allow 1 and 2, it passes with 3; should the second be sold out, 1 is left and the slot
  // is refused. An option without `maxAmount` adds nothing.
  const capacity = getAvailableSlotOptions(slot, vendor, prices, parent).reduce(
    (units, { maxAmount }) => units + (maxAmount ?? 0),
    0,
  );
  if (capacity >= (slot.minAmount ?? 0)) return true;
  return refuse(slot, `${slot.name?.locale ?? ''} does not have minimum availability requirements.`);
}

/**
 * Checks the combo's own code, then the main item, then the slots, and stops at the first failure,
 * so the log needn't show everything that is sold out.
 */
export function comboIsAvailable(
  combo: Combo,
  vendor: Vendor,
  prices: Prices,
  { checkIsInParent = false } = {},
): boolean {
  if (!itemIsAvailable(combo, vendor, prices)) return false;
  if (combo.mainItem && !itemIsAvailable(combo.mainItem, vendor, prices)) {
    return refuse(combo.mainItem, 'Main item missing');
  }
  // Without `checkIsInParent`, premium options too are checked under their own codes.
  const parent = checkIsInParent ? combo : null;
  // An empty list of slots passes, but a missing one gives undefined and the combo is refused.
  if (combo.options?.every((slot) => comboSlotIsAvailable(slot, vendor, prices, parent))) return true;
  return refuse(combo, 'Not all combo slots were available.');
}

/**
 * The code is made from the item and the modifier together, so the same modifier can be sold with
 * one item and not with another. Unlike `itemIsAvailable`, this answers false when there is no
 * price list, except for modifiers of the `IGNORE` type.
 */
export const itemOptionModifierPluIsAvailable = (
  item: Sellable,
  modifier: Sellable,
  vendor: Vendor,
  prices: Prices,
) =>
  getVendorConfig(modifier, vendor)?.pluType === PluTypes.IGNORE ||
  pluIsAvailable(computeCompositeModifierPlu({ item, modifier, vendor }), prices);

/** A default modifier is always available, unless it must be sent to the till with a code. */
export const itemOptionModifierIsAvailable = (
  item: Sellable,
  itemOption: ItemOption,
  modifier: ItemOptionModifier,
  prices: Prices,
  vendor: Vendor,
) =>
  Boolean(modifier.default && !itemOption.injectDefaultSelection) ||
  itemOptionModifierPluIsAvailable(item, modifier, vendor, prices);

export function itemOptionIsAvailable(
  item: Sellable,
  itemOption: ItemOption,
  vendor: Vendor,
  prices: Prices,
) {
  if (!itemOption.options?.length) return refuse(itemOption, 'No options found');
  // One modifier on sale is enough, because the guest can still choose that one.
  return itemOption.options.some((each) =>
    itemOptionModifierIsAvailable(item, itemOption, each, prices, vendor),
  );
}

/** Without what lies beneath it. */
export function lineItselfIsAvailable(line: Sellable, vendor: Vendor, prices: Prices, parentItem?: Sellable) {
  switch (line.type) {
    case CartEntryType.combo:
    case CartEntryType.item:
      return itemIsAvailable(line, vendor, prices);
    case CartEntryType.itemOptionModifier:
      return Boolean(
        parentItem && vendor && itemOptionModifierPluIsAvailable(parentItem, line, vendor, prices),
      );
    // Slots and item options pass here, which leaves the decision to their children. Lines of
    // other types are refused.
    default:
      return line.type === CartEntryType.comboSlot || line.type === CartEntryType.itemOption;
  }
}

/** Doesn't know the types of offer lines: use `withoutOfferType` first. */
export function cartEntryIsAvailable(
  line: Sellable,
  vendor: Vendor,
  prices: Prices,
  parentItem?: Sellable,
): boolean {
  // Modifiers are priced together with the item they belong to, however many lines lie between. In
  // combo > slot > item > option > modifier, the option hands the item on unchanged, and the
  // modifier is checked against it.
  const nearestItem = line.type === CartEntryType.item ? line : parentItem;
  return (
    lineItselfIsAvailable(line, vendor, prices, parentItem) &&
    (line.children ?? []).every((child) => cartEntryIsAvailable(child, vendor, prices, nearestItem))
  );
}

/**
 * Returns whole top-level lines: a combo is listed once even if just one modifier deep inside it
 * is unavailable.
 */
export function getUnavailableCartEntries(
  cartEntries: readonly CartEntry[],
  store: Pick<Restaurant, 'pos'> | null | undefined,
  prices: Prices,
  serviceMode: ServiceMode | null | undefined,
): CartEntry[] {
  const vendor = getPosVendorFromStore(store, serviceMode);
  return cartEntries.filter((line) => !cartEntryIsAvailable(line, vendor, prices));
}
