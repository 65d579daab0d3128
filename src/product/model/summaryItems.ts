/*
 * Builds the rows of the product summary, one for each entry of the slot map and in the map's
 * order. A slot with a selected item becomes an item row with its note, premium price and
 * selection lines; a slot without one becomes a fixed row that can't be opened. A virtual item's
 * row starts as a plain item row and then has its picture and calories replaced.
 */
import { type Combo, type ComboSlot, type Item, isCombo } from '@/menu/model/menuObject';
import type { ComboSlotPricingFunction } from '@/menu/model/pricing/prices';
import type { SelectionLine } from '@/ui/product-list/SelectionsList';
import { computeComboSlotCalories, computeProductCalories } from './facts/productCalories';
import { getModifierOptionImage, toImageText } from './modifiers/modifierGroups';
import { ENABLE_MAIN_ITEM_DETAILED_CUSTOMIZATION, ProductWizardUtils } from './productWizardUtils';
import { getComboSlotOptionFromItem } from './selectionTransforms';
import {
  getModifiersActions,
  type ModifierSelectionsMap,
  type SlotItem,
  type UserSelections,
} from './userSelections';

export interface ProductRow {
  /** The row opens the customization of its slot. */
  isClickable?: boolean;
  productProps: {
    name?: string | null;
    /** A bare number, which the screen formats. */
    calories?: string;
    image?: string;
    isProductNameBold: true;
    note?: string | null;
    selections?: SelectionLine[];
    price?: number;
  };
}

/**
 * The plain item row ignores modifierSelections; only the virtual item's row reads them, to find
 * its picture.
 */
interface RowOptions {
  isExpandable?: boolean;
  productNote?: string | null;
  selections?: SelectionLine[];
  price?: number;
  modifierSelections?: ModifierSelectionsMap;
}

export const transformItemToProductListItemProps = (
  item: Item,
  { isExpandable, productNote, selections, price }: RowOptions = {},
): ProductRow => ({
  isClickable: isExpandable,
  productProps: {
    name: item.name?.locale,
    calories: String(computeProductCalories(item)),
    image: toImageText(item.image),
    isProductNameBold: true,
    note: productNote,
    selections,
    price,
  },
});

/** A virtual item is pictured by what is chosen in it, and has no calories of its own. */
export function transformItemAndVirtualItemToProductListItemProps(
  item: SlotItem,
  options: RowOptions = {},
): ProductRow {
  // The plain row is built first because its image is the last fallback for a virtual item.
  const row = transformItemToProductListItemProps(item, options);
  if (!item.isVirtualItem) return row;
  const chosen = getModifiersActions(options.modifierSelections);
  // The first selection line decides the picture, so the ids of the lines must keep the form
  // "optionKey-modifierKey", as in "dips-honey". With another form nothing matches and the first
  // chosen modifier is used.
  const named = chosen.find(
    ({ option, modifier }) => `${option._key}-${modifier._key}` === options.selections?.[0]?.id,
  );
  const image = getModifierOptionImage((named ?? chosen[0])?.modifier) ?? row.productProps.image;
  return { ...row, productProps: { ...row.productProps, image, calories: undefined } };
}

/**
 * Decided once, when the module loads. With the constant off, a virtual item is shown like any
 * other, with its own image and computed calories.
 */
export const toItemRow = ENABLE_MAIN_ITEM_DETAILED_CUSTOMIZATION
  ? transformItemAndVirtualItemToProductListItemProps
  : transformItemToProductListItemProps;

/** What the item costs on top of the combo in this slot. */
export function getPremiumPrice(
  combo: Item | Combo,
  comboSlot: ComboSlot | null | undefined,
  item: Item,
  priceForComboSlotSelection: ComboSlotPricingFunction,
) {
  // Premium is a property of the option in this slot and not of the item, so the same item can
  // cost extra in one slot and nothing in another.
  const selectedOption = getComboSlotOptionFromItem(comboSlot, item);
  // Gives 0 for a product that isn't a combo, for the main item, which has no combo slot, and for
  // an option that isn't premium.
  return isCombo(combo) && comboSlot && selectedOption?.isPremium
    ? priceForComboSlotSelection({ combo, comboSlot, selectedOption })
    : 0;
}

/**
 * Describes the slot as a whole: its own name, the calories of its contents, and the image of its
 * first option, or the product's image if that has none. A null slot gives "0" calories. Leaving
 * out isClickable keeps the row from opening a customization.
 */
const toFixedSlotRow = (
  slot: ComboSlot | null,
  product: Item | Combo,
  selections: SelectionLine[],
): ProductRow => ({
  productProps: {
    name: slot?.name?.locale,
    calories: String(slot ? computeComboSlotCalories(slot) : 0),
    image: toImageText(slot?.options?.[0]?.option.image ?? product.image),
    isProductNameBold: true,
    selections,
  },
});

interface SummaryInput {
  /**
   * Called once for each slot with that slot's modifiers, which are undefined if the slot has
   * none.
   */
  buildProductPropsSelections: (modifiers?: ModifierSelectionsMap) => SelectionLine[];
  priceForComboSlotSelection: ComboSlotPricingFunction;
  selectedProduct: Item | Combo;
  userSelections: UserSelections;
}

export const transformUserSelectionsToSummaryItems = ({
  buildProductPropsSelections,
  priceForComboSlotSelection,
  selectedProduct,
  userSelections,
}: SummaryInput) =>
  [...(userSelections.comboSlot ?? [])].map(([slotKey, { comboSlot, selectedItem }]) => {
    const modifierSelections = userSelections.modifiers?.[slotKey];
    const selections = buildProductPropsSelections(modifierSelections);
    // The row can be opened if either the item or its slot is customizable, so a plain item in a
    // customizable slot still leads on.
    const productListItemProps = selectedItem
      ? toItemRow(selectedItem, {
          productNote: comboSlot?.name?.locale,
          isExpandable:
            ProductWizardUtils.IsCustomizable(selectedItem) || ProductWizardUtils.IsCustomizable(comboSlot),
          price: getPremiumPrice(selectedProduct, comboSlot, selectedItem, priceForComboSlotSelection),
          selections,
          modifierSelections,
        })
      : toFixedSlotRow(comboSlot, selectedProduct, selections);
    return { productListItemProps, slotKey };
  });
