/*
 * Dispatches a menu object by kind and reads the edited cart line wherever it still matches the
 * menu, falling back to defaults elsewhere. getSelectionsFromMenuData and getPickerSelections call
 * each other, because a picker resolves to an item or combo whose own selections must then be
 * read. Modifiers are gathered as ModifierAction objects, which the convert functions flatten into
 * selections. No state is kept between calls.
 */
import type { CartEntry } from '@/cart/model/cartEntry';
import { MAX_CART_QUANTITY, MIN_CART_QUANTITY } from '@/cart/model/cartQuantity';
import { CartEntryType } from '@/core/constants/ordering';
import { clamp } from '@/core/utils/general';
import {
  type Combo,
  type ComboSlot,
  type ComboSlotOption,
  type Item,
  type ItemOption,
  type ItemOptionModifier,
  isCombo,
  isItem,
  isPicker,
  type MenuObject,
  type Picker,
} from '../menuObject';
import { computeSelectedOption, defaultPickerAspect, matchesSelections } from '../pickers';
import type {
  ComboSlotChoice,
  ComboSlotSelection,
  ComboSlotSelections,
  ModifierAction,
  ModifierSelection,
  PickerSelections,
} from '../selections';
import { findDefaultModifier, isNoneIfLeftOut } from './modifiers';

// The choices with which a product page opens: the defaults, or those of the cart line being edited.

type Line = CartEntry | null | undefined;
type Lines = readonly CartEntry[] | null | undefined;

export interface StartingSelections {
  quantity?: number;
  modifierSelections?: ModifierAction[];
  comboSlotSelections?: ComboSlotSelections;
  pickerSelections?: PickerSelections;
  /** The item or combo that the picker's choices resolve to. */
  pickerSelection?: Item | Combo;
}

export const escapeQuantity = (quantity: number) => clamp(quantity, MIN_CART_QUANTITY, MAX_CART_QUANTITY);

/**
 * A missing line or quantity counts as 1 before clamping.
 */
const quantityOf = (line: Line) => escapeQuantity(line?.quantity ?? 1);

const findLine = (lines: Lines, id: string) => lines?.find(({ _id }) => _id === id);

interface SelectionOverrides {
  modifierOverride?: ItemOptionModifier;
  quantityOverride?: number;
  fifoPositions?: number[];
}

export function convertModActionToSelection(
  { comboSlotId, itemId, option, modifier: chosen }: ModifierAction,
  { modifierOverride: modifier = chosen, quantityOverride, fifoPositions = [] }: SelectionOverrides = {},
): ModifierSelection {
  // The `|| 1` also catches zero, so a quantityOverride of 0 yields 1 and doesn't remove the
  // modifier. The spread copies the modifier, which leaves the menu data unchanged.
  return {
    comboSlotId,
    itemId,
    _key: option._key,
    name: option.name,
    _type: option._type,
    upsellModifier: option.upsellModifier,
    componentStyle: option.componentStyle,
    allowMultipleSelections: option.allowMultipleSelections,
    injectDefaultSelection: option.injectDefaultSelection,
    modifier: { ...modifier, quantity: (quantityOverride ?? modifier.quantity) || 1 },
    fifoPositions,
  };
}

export const convertModActionsToSelections = (actions: readonly ModifierAction[] = []) =>
  actions.map((action) => convertModActionToSelection(action));

export function getDefaultSelectionsForComboSlot(
  options?: readonly ComboSlotOption[] | null,
): ComboSlotChoice[] {
  const all = options ?? [];
  // A required option counts as preset even if its default amount is 0: with defaultAmount 0 and
  // minAmount 2 it is chosen, and the quantity below becomes 2.
  const preset = all.filter(({ defaultAmount, minAmount }) => defaultAmount || (minAmount ?? 0) > 0);
  // If a slot has a single option without a default amount, that is an optional extra, so nothing is chosen.
  const firstFree = all.length > 1 ? all.filter(({ defaultAmount }) => defaultAmount === 0).slice(0, 1) : [];
  // The free option is only a fallback for when nothing is preset. It must have a defaultAmount of
  // exactly 0, as a missing one doesn't match, and it starts with a quantity of 1.
  return (preset.length > 0 ? preset : firstFree).map((option) => ({
    option,
    quantity: Math.max(1, option.defaultAmount || option.minAmount || 0),
  }));
}

export function getSelectionsForComboSlot(
  { options, ...data }: ComboSlot,
  itemLines?: Lines,
): ComboSlotSelection {
  // Goes through the menu's options rather than the lines, so a line whose product has left the
  // slot is dropped silently. The defaults return only if no line matches. Two lines of the same
  // product count once, with the first one's quantity; rebuildLine walks the lines itself to keep
  // them apart.
  const inCart = (options ?? []).flatMap((option) => {
    const line = findLine(itemLines, option.option._id);
    return line ? { option, quantity: line.quantity ?? 1 } : [];
  });
  return { data, selections: inCart.length > 0 ? inCart : getDefaultSelectionsForComboSlot(options) };
}

export const getComboSlotSelections = (
  slots: readonly ComboSlot[] | null | undefined,
  slotLines?: Lines,
): ComboSlotSelections =>
  Object.fromEntries(
    (slots ?? []).map((slot) => [
      slot._id,
      getSelectionsForComboSlot(slot, findLine(slotLines, slot._id)?.children),
    ]),
  );

/** The options that the guest has taken everything off. */
export const getEmptiedOptions = (item: Item, optionLines: readonly CartEntry[]) =>
  (item.options ?? []).filter((option) => isNoneIfLeftOut(option) && !findLine(optionLines, option._key));

/** The modifiers of the edited line. If the menu has dropped one of them, the default. */
function getChosenModifiers(option: ItemOption, optionLine: Line): ItemOptionModifier[] {
  // Copies each modifier with the line's quantity, in the order of the menu.
  const inCart = (option.options ?? []).flatMap((modifier) => {
    const line = findLine(optionLine?.children, modifier._key);
    return line ? { ...modifier, quantity: line.quantity } : [];
  });
  // One dropped modifier discards the others of this option too, so the guest never gets half of
  // an earlier choice. The length check below is needed because every() also holds for a line
  // without children.
  const areAllListed = optionLine?.children.every(({ _id }) => inCart.some(({ _key }) => _key === _id));
  if (areAllListed && inCart.length > 0) return inCart;
  const usual = findDefaultModifier(option);
  // The default takes the option's maxAmount as its quantity. Without one it stays undefined,
  // which convertModActionToSelection later turns into 1.
  return usual ? [{ ...usual, quantity: option.maxAmount ?? undefined }] : [];
}

export function getItemModifiers(
  item: Item | null | undefined,
  optionLines?: Lines,
  comboSlotId?: string,
): ModifierAction[] {
  if (!item) return [];
  // Null and an empty list differ here. Without lines nothing counts as emptied and each option
  // gets its default; with an empty list, the options for which isNoneIfLeftOut holds are left
  // out, and only the rest fall back to defaults.
  const emptied = optionLines ? getEmptiedOptions(item, optionLines) : [];
  return (item.options ?? [])
    .filter((option) => !emptied.includes(option))
    .flatMap((option) =>
      getChosenModifiers(option, findLine(optionLines, option._key)).map((modifier) => ({
        item,
        itemId: item._id,
        option,
        modifier,
        ...(comboSlotId && { comboSlotId }),
      })),
    );
}

/**
 * A line of another product still passes on its quantity, but its modifiers are ignored, as their
 * keys belong to that product's options.
 */
const getItemSelections = (item: Item, line: Line): StartingSelections => ({
  modifierSelections: getItemModifiers(item, line?._id === item._id ? line.children : null),
  quantity: quantityOf(line),
});

export function getComboSelections(combo: Combo, line?: Line): StartingSelections {
  const slotLines = line?.children.filter(({ type }) => type === CartEntryType.comboSlot);
  // The main item's line is recognised by not being a slot, so it is the first child of any other
  // type.
  const mainItemLine = line?.children.find(({ type }) => type !== CartEntryType.comboSlot);
  const comboSlotSelections = getComboSlotSelections(combo.options, slotLines);
  // Builds on the slot choices made above, so defaults get their modifiers as well as products
  // from the cart. A line is looked up by slot first and then by product, since the same product
  // may be in two slots.
  const inSlots = Object.entries(comboSlotSelections).flatMap(([slotId, { selections }]) =>
    selections.flatMap(({ option: { option } }) => {
      const chosen: Item | Picker = option as Item | Picker;
      const itemLine = findLine(findLine(slotLines, slotId)?.children, chosen._id);
      return isPicker(chosen)
        ? (getPickerSelections(chosen, itemLine).modifierSelections ?? [])
        : getItemModifiers(chosen, itemLine?.children, slotId);
    }),
  );
  return {
    comboSlotSelections,
    modifierSelections: [...getItemModifiers(combo.mainItem, mainItemLine?.children), ...inSlots],
    quantity: quantityOf(line),
  };
}

export function getPickerSelections(
  picker: Picker,
  line?: Line,
  overrides?: PickerSelections | null,
): StartingSelections {
  // Overrides are new choices of the guest, so the line's picker choices and modifiers no longer
  // apply.
  const edited = overrides ? null : line;
  const ofLine = (edited?.pickerSelections ?? {}) as PickerSelections;
  // The product's id alone isn't enough: the choices stored in the line must also fit the option's
  // mappings. If either fails, the picker opens with its default aspects.
  const inCart = picker.options?.find(
    (each) => each.option._id === edited?._id && matchesSelections(each, ofLine),
  );
  const pickerSelections = inCart ? ofLine : (overrides ?? defaultPickerAspect(picker));
  const pickerSelection = inCart?.option ?? (computeSelectedOption(pickerSelections, picker) || undefined);
  // The quantity has to come after the spread. With overrides the nested call gets no line and
  // returns 1, whereas a line of 3 should still open with 3, within the cart's limits.
  return {
    pickerSelections,
    pickerSelection,
    ...getSelectionsFromMenuData({ data: pickerSelection, selectionsEntry: edited }),
    quantity: quantityOf(line),
  };
}

export function getSelectionsFromMenuData({
  data,
  selectionsEntry,
  pickerSelectionOverrides,
}: {
  data: MenuObject | null | undefined;
  /** The cart line being edited. */
  selectionsEntry?: Line;
  pickerSelectionOverrides?: PickerSelections | null;
}): StartingSelections {
  // The overrides matter only to a picker. Data that is none of the three kinds, null included,
  // gives an empty object.
  if (isItem(data)) return getItemSelections(data, selectionsEntry);
  if (isCombo(data)) return getComboSelections(data, selectionsEntry);
  return isPicker(data) ? getPickerSelections(data, selectionsEntry, pickerSelectionOverrides) : {};
}
