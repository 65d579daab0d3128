/*
 * Works out in cents what products, modifiers and cart lines cost. A modifier's code is looked up
 * in the store's price table and multiplied by its units, unless the item's own price already
 * covers it. What counts as covered differs between selectors and other component styles, so there
 * are two rules and two priced variants built on them. computeCurrentPrice uses a pricing function
 * from the caller and splits the result into a base and an extra, while priceForCartEntry only
 * adds up prices already stored on a line. No state is kept between calls.
 */
import type {
  Combo,
  ComboSlot,
  ComboSlotOption,
  Item,
  ItemOption,
  ItemOptionModifier,
  MenuObject,
} from '../menuObject';
import { isItem } from '../menuObject';
import { computeSelectedOption } from '../pickers';
import { isDefaultOrLess, isSelector } from '../product/modifiers';
import type { ComboSlotSelections, ModifierSelection, PickerSelections } from '../selections';
import { computePluForItemOptionModifier } from './plu';
import {
  getVendorConfig,
  type PluPack,
  PluTypes,
  type Prices,
  type Sellable,
  type Vendor,
} from './vendorConfig';

// All amounts are whole cents.

/** Returns 0 for what has no price. If selections are given, their prices are included. */
export type PricingFunction = (
  object: Sellable | null | undefined,
  quantity?: number,
  modifierSelections?: readonly ModifierSelection[],
  comboSlotSelections?: ComboSlotSelections,
) => number;

/** The members of an item option that affect prices. A modifier selection has them too. */
export type PricedItemOption = Pick<
  ItemOption,
  'componentStyle' | 'upsellModifier' | 'allowMultipleSelections' | 'options'
>;

export interface ModifierToPrice {
  item: Sellable;
  itemOption: PricedItemOption;
  modifier: ItemOptionModifier;
}

export type ModifierPricingFunction = (modifier: ModifierToPrice) => number;

export type ComboSlotPricingFunction = (choice: {
  combo: Combo;
  comboSlot: ComboSlot;
  selectedOption: ComboSlotOption;
}) => number;

export type SlotItemPricingFunction = (choice: {
  combo: Sellable;
  comboSlot: Pick<ComboSlot, '_id' | 'options'>;
  selectedItem: Pick<Item, '_id'> & Sellable;
}) => number;

interface Till {
  prices: Prices;
  vendor: Vendor;
}

/**
 * A missing code or table, a null price and text that isn't a number all end as 0. Prices may be
 * text, so '250' becomes 250.
 */
export const lookUpPrice = (prices: Prices, plu: string | null | undefined) =>
  (plu && Number(prices?.[plu])) || 0;

/**
 * A pack without a quantity counts as one unit, so a pack of 2 and one with no quantity give 3. An
 * empty list gives 0.
 */
export const reduceMultiConstantPluQuantity = (multiConstantPlus: readonly PluPack[]) =>
  multiConstantPlus.reduce((units, { quantity }) => units + (quantity ?? 1), 0);

export function priceForItemOptionModifierPlu({
  item,
  modifier,
  prices,
  vendor,
}: Omit<ModifierToPrice, 'itemOption'> & Till): number {
  const unitPrice = lookUpPrice(prices, computePluForItemOptionModifier({ item, modifier, vendor }));
  const config = getVendorConfig(modifier, vendor);
  // Packs bring their own number of units, so the modifier's quantity isn't used for them: at a
  // unit price of 50, packs of 2 and 1 cost 150. In the other case a quantity of 0 or none counts
  // as 1.
  return config?.pluType === PluTypes.MULTI_CONSTANT
    ? unitPrice * reduceMultiConstantPluQuantity(config.multiConstantPlus ?? [])
    : unitPrice * (modifier.quantity || 1);
}

/**
 * With the steps none, one and two and a default of one, none and one are free and two is charged.
 * If upsellModifier is set, no step is free, not even the default.
 */
const isFreeStep = (itemOption: PricedItemOption, modifier: ItemOptionModifier) =>
  isDefaultOrLess(itemOption, modifier) && !itemOption.upsellModifier;

/**
 * Position in the list doesn't matter here, unlike for steps. If several selections are allowed,
 * each modifier is free, even with upsellModifier set; otherwise only the default can be.
 */
const isFreeChoice = (itemOption: PricedItemOption, modifier: ItemOptionModifier) =>
  Boolean(itemOption.allowMultipleSelections || (modifier.default && !itemOption.upsellModifier));

/** Whether the item's own price covers the modifier. */
export const isModifierFree = (itemOption: PricedItemOption, modifier: ItemOptionModifier) =>
  (isSelector(itemOption) ? isFreeChoice : isFreeStep)(itemOption, modifier);

export const priceForItemOptionModifierBooleanOrStepper = (input: ModifierToPrice & Till) =>
  isFreeStep(input.itemOption, input.modifier) ? 0 : priceForItemOptionModifierPlu(input);

export const priceForItemOptionModifierSelection = (input: ModifierToPrice & Till) =>
  isFreeChoice(input.itemOption, input.modifier) ? 0 : priceForItemOptionModifierPlu(input);

export const isComboSlotSelectionPremium = (option: Pick<ComboSlotOption, 'isPremium'> | null | undefined) =>
  option?.isPremium ?? false;

/**
 * An option without a key is never found, so two options that both lack one don't pass for the
 * same.
 */
export const isOptionInComboSlot = (comboSlot: ComboSlot, option: { _key?: string | null }) =>
  Boolean(option._key && comboSlot.options?.some(({ _key }) => _key === option._key));

interface PricedLine {
  price?: number | null;
  quantity?: number | null;
  children?: readonly PricedLine[] | null;
}

/**
 * Goes down through all levels and takes each child's price as it stands, without its quantity. A
 * line with price 1800, quantity 2 and children that sum to 210 comes to 1800 + 210 * 2 = 2220.
 */
const sumBelow = (line: PricedLine): number =>
  (line.children ?? []).reduce((sum, child) => sum + (child.price ?? 0) + sumBelow(child), 0);

/** `price` is for all units of the line, but the prices of its children are for one unit. */
export const priceForCartEntry = (line: PricedLine) =>
  (line.price ?? 0) + sumBelow(line) * (line.quantity || 1);

export interface PricedOffer {
  vendorConfigs?: Sellable['vendorConfigs'];
  marketPrice?: Pick<Sellable, 'vendorConfigs'> | null;
  offerPrice?: number | null;
}

/** The offer's own product codes, or else those of its market price. */
export const getOfferVendorConfigForPricing = (selectedOffer: PricedOffer | null | undefined) =>
  selectedOffer?.vendorConfigs ?? selectedOffer?.marketPrice?.vendorConfigs ?? undefined;

export interface CurrentPriceInput {
  item: MenuObject;
  pricingFunction: PricingFunction;
  pickerSelections?: PickerSelections;
  modifierSelections?: readonly ModifierSelection[];
  comboSlotSelections?: ComboSlotSelections;
  quantity?: number;
  isOffer?: boolean;
  selectedOffer?: PricedOffer | null;
  /**
   * Decides which of the three amounts counts. If it is missing or returns null, the product's own
   * base price is used.
   */
  getOfferPrice?: (prices: {
    marketPrice: number;
    offerPrice: number | null | undefined;
    restaurantPosPrice: number;
  }) => number | null | undefined;
}

/** The price of the product or its offer, and the extra for what is chosen in it. */
export function computeCurrentPrice({
  comboSlotSelections = {},
  item,
  modifierSelections = [],
  pickerSelections,
  pricingFunction,
  quantity = 1,
  isOffer = false,
  selectedOffer,
  getOfferPrice,
}: CurrentPriceInput): [base: number, extra: number] {
  // Prices bare codes, for the full quantity. The offer's stated offerPrice doesn't pass through
  // here and reaches getOfferPrice unmultiplied.
  const priceOf = (codes: Pick<Sellable, 'vendorConfigs'> | null | undefined) =>
    pricingFunction({ vendorConfigs: codes?.vendorConfigs ?? {} }, quantity);
  const offerTotal = isOffer
    ? getOfferPrice?.({
        marketPrice: priceOf(selectedOffer?.marketPrice),
        offerPrice: selectedOffer?.offerPrice,
        restaurantPosPrice: priceOf(selectedOffer),
      })
    : undefined;
  const product = computeSelectedOption(pickerSelections, item);
  // Without a product both parts are 0, even if an offer total was found above.
  if (!product) return [0, 0];
  const base = pricingFunction(product, quantity);
  // The same product is priced again with its selections, so that the difference to the base is
  // what the choices add. Slot selections are withheld from an item.
  const full = pricingFunction(
    product,
    quantity,
    modifierSelections,
    isItem(product) ? {} : comboSlotSelections,
  );
  // The extra is measured against the product's own base, not the offer: with a base of 900, a
  // full price of 1110 and an offer total of 700, the result is [700, 210]. An offer total of 0 is
  // kept, since ?? replaces only null and undefined.
  return [offerTotal ?? base, full - base];
}
