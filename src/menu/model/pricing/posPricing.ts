/*
 * Prices a product with its choices from a store's price list. The base price follows from the
 * kind of code the product has; an item then adds its modifiers, while a combo adds its main
 * item's modifiers, the premium choices in its slots with theirs, and items that are priced beside
 * it. Codes come from the vendor config, and a joined code finds the extra for a choice beneath
 * its parent. The functions returned together share one price list and vendor, so a change of
 * either needs a new set.
 */
import { sum } from '@/core/utils/general';
import { lineItselfIsAvailable } from '../availability/posAvailability';
import { type Item, isCombo, isItem } from '../menuObject';
import { partitionModalState } from '../product/comboSlots';
import { isSelector, reachesTheTill } from '../product/modifiers';
import { getModifiersOfChoice, type ModifierSelection } from '../selections';
import {
  bestPlusForQuantity,
  computeCompositeComboSlotPlu,
  concatenateSizePlu,
  getMainItemPlu,
  joinPlus,
} from './plu';
import {
  type ComboSlotPricingFunction,
  isComboSlotSelectionPremium,
  isOptionInComboSlot,
  lookUpPrice,
  type ModifierPricingFunction,
  type PricingFunction,
  priceForItemOptionModifierBooleanOrStepper,
  priceForItemOptionModifierSelection,
  type SlotItemPricingFunction,
} from './prices';
import { getVendorConfig, PluTypes, type Prices, type Sellable, type Vendor } from './vendorConfig';

export interface PosPricing {
  pricingFunction: PricingFunction;
  /**
   * Covers one unit of the item. The modifier's own units are already counted in it, so callers
   * multiply by the item's quantity alone.
   */
  priceForItemOptionModifier: ModifierPricingFunction;
  /** What a premium choice adds to its combo. */
  priceForComboSlotSelection: ComboSlotPricingFunction;
  /** The same for a cart line, of which only the item is known. */
  priceForItemInComboSlotSelection: SlotItemPricingFunction;
  /** Tells a cart line that is free here from one that the price list doesn't have. */
  isPriced: (line: Sellable, parentItem?: Sellable) => boolean;
}

/**
 * The price without any choices, for the whole quantity. Pack prices already cover several units,
 * so that branch isn't multiplied: 3 units from a pack of 2 at 700 and a single one at 200 cost
 * 900.
 */
function getBasePrice(object: Sellable, quantity: number, prices: Prices, vendor: Vendor): number {
  const config = getVendorConfig(object, vendor);
  const mainItemPlu = getMainItemPlu(object, vendor);
  // Some tills price a combo by its main item. They list the combo's code beneath the item's.
  const priceOf = (plu: string | null | undefined) => {
    // Null if there is no main item or no code, in which case the plain code is looked up.
    const beneathMainItem = joinPlus(mainItemPlu, plu);
    // Compares with null so that a listed price of 0 beneath the main item still wins over the
    // plain code.
    return lookUpPrice(prices, beneathMainItem && prices?.[beneathMainItem] != null ? beneathMainItem : plu);
  };
  switch (config?.pluType) {
    case PluTypes.QUANTITY:
      return sum(
        bestPlusForQuantity(config.quantityBasedPlu, prices, quantity).map(({ plu }) => priceOf(plu)),
      );
    case PluTypes.MULTI_CONSTANT:
      return quantity * sum((config.multiConstantPlus ?? []).map(({ plu }) => priceOf(plu)));
    case PluTypes.CONSTANT:
      return quantity * priceOf(config.constantPlu);
    case PluTypes.SIZE_BASED:
      return quantity * priceOf(concatenateSizePlu(config.sizeBasedPlu));
    case PluTypes.PARENT_CHILD:
      return quantity * (priceOf(config.parentChildPlu?.plu) + priceOf(config.parentChildPlu?.childPlu));
    default:
      return 0;
  }
}

/** The price functions for a store and a service mode. They give the sum that the product's cart lines will have. */
export function createPosPricing({ prices, vendor }: { prices: Prices; vendor: Vendor }): PosPricing {
  const priceForItemOptionModifier: ModifierPricingFunction = (input) =>
    isSelector(input.itemOption)
      ? priceForItemOptionModifierSelection({ ...input, prices, vendor })
      : priceForItemOptionModifierBooleanOrStepper({ ...input, prices, vendor });

  const priceForComboSlotSelection: ComboSlotPricingFunction = ({ combo, comboSlot, selectedOption }) => {
    // The slot inside a selection has no options, so the combo's own one is used.
    const slot = combo.options?.find(({ _id }) => _id === comboSlot._id) ?? comboSlot;
    // Both conditions must hold: a standard choice is part of the combo's price, and a choice that
    // the slot doesn't offer isn't charged.
    if (!isComboSlotSelectionPremium(selectedOption) || !isOptionInComboSlot(slot, selectedOption)) return 0;
    return lookUpPrice(
      prices,
      computeCompositeComboSlotPlu({ parent: combo, child: selectedOption.option, vendor }),
    );
  };

  const priceForItemInComboSlotSelection: SlotItemPricingFunction = ({ combo, comboSlot, selectedItem }) => {
    const option = comboSlot.options?.find((each) => each.option._id === selectedItem._id);
    // A cart line's slot has no options either. Then the price list decides: only premium items have a price beneath
    // the combo.
    if (comboSlot.options && !isComboSlotSelectionPremium(option)) return 0;
    // The slot's option is preferred for the code; the item of the cart line serves if the slot
    // has none to offer.
    const child = option?.option ?? selectedItem;
    return lookUpPrice(prices, computeCompositeComboSlotPlu({ parent: combo, child, vendor }));
  };

  // Sums the modifiers for one unit of the item. The slot id must match exactly, so without one
  // just the modifiers chosen outside the slots count; this keeps an item apart from the same item
  // inside a slot.
  const priceModifiers = (item: Item, selections: readonly ModifierSelection[], comboSlotId?: string) =>
    sum(
      selections
        .filter(
          (each) => each.itemId === item._id && each.comboSlotId === comboSlotId && reachesTheTill(each),
        )
        .map((selection) => {
          // The item's own option is looked up by key. If the item doesn't have it, the selection
          // itself takes the option's place.
          const itemOption = item.options?.find(({ _key }) => _key === selection._key) ?? selection;
          return priceForItemOptionModifier({ item, itemOption, modifier: selection.modifier });
        }),
    );

  const pricingFunction: PricingFunction = (object, wanted, modifiers = [], comboSlotSelections = {}) => {
    if (!object) return 0;
    // A quantity of 0 is priced as 1.
    const quantity = wanted || 1;
    const base = getBasePrice(object, quantity, prices, vendor);
    // Two lattes at 400 with oat at 60 make 800 + 2 * 60 = 920. The base already includes the
    // quantity, the modifiers don't.
    if (isItem(object)) return base + quantity * priceModifiers(object, modifiers);
    if (!isCombo(object)) return base;

    // Separates the choices that belong in the combo's slots from items that are priced on their
    // own.
    const { includedComboSlotSelections, prunedItems } = partitionModalState(
      object,
      comboSlotSelections,
      modifiers,
    );
    // For one combo: each choice adds its premium, if any, and the modifiers chosen for it in that
    // slot.
    const inSlots = Object.values(includedComboSlotSelections).flatMap(({ data: comboSlot, selections }) =>
      selections.map(
        (choice) =>
          priceForComboSlotSelection({ combo: object, comboSlot, selectedOption: choice.option }) +
          priceModifiers(choice.option.option, getModifiersOfChoice(choice, modifiers), comboSlot._id),
      ),
    );
    // These items have a quantity of their own and are charged at full price. The slot id of their
    // first modifier is passed on, since priceModifiers would otherwise skip modifiers chosen in a
    // slot.
    const besideCombo = prunedItems.map(
      ({ item, modifierSelections }) =>
        getBasePrice(item, item.quantity, prices, vendor) +
        item.quantity * priceModifiers(item, modifierSelections, modifierSelections[0]?.comboSlotId),
    );
    const onMainItem = object.mainItem ? priceModifiers(object.mainItem, modifiers) : 0;
    // The combo's quantity applies to what is chosen inside it. Multiplying the items beside it as
    // well would count their quantity twice.
    return base + quantity * (onMainItem + sum(inSlots)) + sum(besideCombo);
  };

  return {
    pricingFunction,
    priceForItemOptionModifier,
    priceForComboSlotSelection,
    priceForItemInComboSlotSelection,
    isPriced: (line, parentItem) => lineItselfIsAvailable(line, vendor, prices, parentItem),
  };
}
