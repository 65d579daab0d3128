/*
 * Builds the selections with which a product page opens, either from the menu's defaults or from a
 * cart line that is being edited. A picker is first resolved to an item or combo, which is then
 * laid out as numbered slots, one for each unit that shows. The modifiers are filled in last,
 * under the same slot keys, so the two maps must be read together. For an edited line, a finder
 * hands out the line's units one by one while the slots are walked in order, which keeps equal
 * items with different modifiers apart.
 */
import type { CartEntry } from '@/cart/model/cartEntry';
import { CartEntryType, ComboSlotUiPattern } from '@/core/constants/ordering';
import {
  type Combo,
  type ComboSlot,
  type Item,
  isCombo,
  isItem,
  isPicker,
  type MenuObject,
  MenuObjectTypes,
} from '@/menu/model/menuObject';
import { matchesSelections } from '@/menu/model/pickers';
import { findDefaultModifier } from '@/menu/model/product/modifiers';
import {
  getEmptiedOptions,
  getItemModifiers,
  getSelectionsFromMenuData,
} from '@/menu/model/product/startingSelections';
import type { ComboSlotSelections, ModifierAction, PickerSelections } from '@/menu/model/selections';
import { toChosenModifier } from './modifiers/modifierGroups';
import { isChoiceList } from './modifiers/modifierKinds';
import type {
  ModifierSelectionsMap,
  SlotItem,
  SlotSelection,
  SlotSelections,
  UserSelections,
} from './userSelections';

/** Whether each option group of a main item gets a summary row of its own. */
export const ENABLE_MAIN_ITEM_DETAILED_CUSTOMIZATION: boolean = false;

/**
 * The item travels with its action, so that each entry of the finished modifier map still tells
 * which item it belongs to.
 */
type ItemAction = ModifierAction & { item: Item };

/**
 * Called without option lines it yields the choices of the menu data; with them, those of a cart
 * line.
 */
const actionsOf = (item: Item, optionLines?: CartEntry[], comboSlotId?: string): ItemAction[] =>
  getItemModifiers(item, optionLines, comboSlotId).map((action) => ({ ...action, item }));

/**
 * The copies are the same reference, so a repeated unit must not be changed in place. Zero times
 * gives an empty list.
 */
const repeat = <Value>(value: Value, times: number) => Array.from({ length: times }, () => value);

/**
 * The type is compared as well as the id, so a child of another kind with the same id isn't taken
 * for the slot.
 */
const findSlotLine = (line: CartEntry, slotId: string) =>
  line.children.find(({ type, _id }) => type === CartEntryType.comboSlot && _id === slotId);

/**
 * Fills the slots with the line's choices. An item may occur twice in a slot, if its units were customized
 * differently.
 */
function withUnitsOfLine(combo: Combo, defaults: ComboSlotSelections, line: CartEntry): ComboSlotSelections {
  const filled = (combo.options ?? []).flatMap((slot) => {
    const selections = (findSlotLine(line, slot._id)?.children ?? []).flatMap(({ _id, quantity }) => {
      // A unit whose item is no longer among the slot's options is skipped, since there is no
      // option to attach it to.
      const option = slot.options?.find((each) => each.option._id === _id);
      // A missing or zero quantity on the line counts as one unit.
      return option ? { option, quantity: quantity || 1 } : [];
    });
    // A slot for which the line yields nothing is left out here, so its defaults survive the merge
    // below.
    return selections.length > 0 ? [[slot._id, { data: slot, selections }] as const] : [];
  });
  // The line replaces a slot as a whole. If the defaults hold one tea and the line two different
  // lattes, the slot ends up with the two lattes only.
  return { ...defaults, ...Object.fromEntries(filled) };
}

/**
 * Returns a function that finds the line for the next unit in a slot. A line with a quantity of 2 is returned twice.
 */
function createItemLineFinder(line: CartEntry) {
  // Holds the units not yet handed out, by slot id. The returned function takes from these lists,
  // so one finder serves one walk through the slots.
  const unitsLeft = new Map(
    line.children.map((slotLine) => [
      slotLine._id,
      slotLine.children.flatMap((unit) => repeat(unit, unit.quantity || 1)),
    ]),
  );
  return (item: Item, slot: ComboSlot | null) => {
    // The main item has no slot: for a single item it is the line itself, for a combo one of its
    // children. Nothing is used up here, so asking again gives the same line.
    if (!slot) return [line, ...line.children].find(({ _id }) => _id === item._id);
    const units = unitsLeft.get(slot._id) ?? [];
    const index = units.findIndex(({ _id }) => _id === item._id);
    // Removing the unit makes the next search for the same item find the next one. With an oat
    // latte and a plain one in a slot, the first call returns oat and the second plain.
    return index < 0 ? undefined : units.splice(index, 1)[0];
  };
}

/** The modifiers that were chosen in the line. What was taken off is there with a quantity of 0, as after a press. */
function getCartActions(item: Item, itemLine: CartEntry | undefined, slot: ComboSlot | null): ItemAction[] {
  // An empty list leaves every group at its default.
  if (!itemLine) return [];
  const inCart = ProductWizardUtils.GetCartEntryModifiersSelectionsMap(itemLine);
  // An action is kept only if the line holds that modifier under that option. This relies on the
  // ids in the line being equal to the menu's keys.
  const chosen = actionsOf(item, itemLine.children, slot?._id).filter(
    ({ option, modifier }) => inCart[ProductWizardUtils.GetModifierOptionKey(option._key, modifier._key)],
  );
  // An emptied group needs an entry of its own, or its default would be put back. The default
  // modifier, or else the first, stands there with a quantity of 0; a group without modifiers
  // needs none.
  const takenOff = getEmptiedOptions(item, itemLine.children).flatMap((option) => {
    const usual = findDefaultModifier(option) ?? option.options?.[0];
    return usual ? [{ itemId: item._id, item, option, modifier: { ...usual, quantity: 0 } }] : [];
  });
  return [...chosen, ...takenOff];
}

function getSlotItems(slot: ComboSlot, chosen: ComboSlotSelections): (Item | null)[] {
  // Hidden slots get no place on the page, whereas locked and collapsed ones get a single place
  // without an item.
  if (slot.uiPattern === ComboSlotUiPattern.HIDDEN) return [];
  if (ProductWizardUtils.IsComboSlotLockedOrCollapsed(slot)) return [null];
  const selections = chosen[slot._id]?.selections ?? [];
  // With nothing chosen, the slot shows its first option once. Otherwise a selection with a
  // quantity of 2 gives two units, each of which can be customized by itself.
  const units =
    selections.length > 0
      ? selections.flatMap(({ option, quantity }) => repeat(option.option, quantity))
      : [slot.options?.[0]?.option];
  // Where editors preset fewer units than the slot demands, the rest is the same again, for the guest to change.
  const missing = Math.max(0, (slot.minAmount ?? 0) - units.length);
  // One preset unit in a slot that demands 2 gives the same item twice. A slot without options
  // yields only undefined values, which the filter drops.
  return [...units, ...repeat(units[0], missing)].filter(isItem);
}

interface DefaultSelectionsInput {
  menuObject: MenuObject;
  pickerSelectionOverrides?: PickerSelections;
  /** The line that is being edited. */
  cartEntryOverrides?: CartEntry | null;
}

/** How a product page's selections come about. */
export class ProductWizardUtils {
  /** The product's defaults, or the choices of the line that is being edited. */
  static SetDefaultSelections({
    menuObject,
    pickerSelectionOverrides,
    cartEntryOverrides: line,
  }: DefaultSelectionsInput): UserSelections {
    const { pickerSelections, comboSlotSelections = {} } = getSelectionsFromMenuData({
      data: menuObject,
      selectionsEntry: line ?? undefined,
      pickerSelectionOverrides,
    });
    // The aspects must be known first, since they decide which option of a picker the slots are
    // built from.
    const option = ProductWizardUtils.ComputeSelectedOption(menuObject, pickerSelections);
    const comboSlot = ProductWizardUtils.ComputeComboSlotsSelections(
      option,
      line && isCombo(option) ? withUnitsOfLine(option, comboSlotSelections, line) : comboSlotSelections,
    );

    // Made once, outside the loop: a new finder for each slot would return the first matching unit
    // every time.
    const findItemLine = line ? createItemLineFinder(line) : undefined;
    const modifiers: UserSelections['modifiers'] = {};
    for (const [slotKey, { comboSlot: slot, selectedItem: item }] of comboSlot) {
      // Slots without an item get no entry in `modifiers`, so readers must allow for a missing
      // key.
      if (!item) continue;
      const cartActions = getCartActions(item, findItemLine?.(item, slot), slot);
      modifiers[slotKey] = ProductWizardUtils.ComputeDefaultModifiersSelections(item, cartActions);
    }
    return { pickerAspects: pickerSelections, comboSlot, modifiers };
  }

  static GetSummarySlotKey(index: number) {
    return `${ProductWizardUtils.SLOT_KEY}_${index}`;
  }

  /**
   * While the flag is off, the item is its own single slot. With it on, the item comes first
   * without its options, followed by one virtual item per group, so no group appears twice. The
   * virtual items keep the item's `_id`, by which the cart line is found.
   */
  static GetSelectionsFromItem(item: Item): SlotItem[] {
    if (!ENABLE_MAIN_ITEM_DETAILED_CUSTOMIZATION) return [item];
    const { _id, _type, image, nutrition, nutritionWithModifiers, vendorConfigs } = item;
    const shared = {
      _id,
      _type,
      image,
      nutrition,
      nutritionWithModifiers,
      vendorConfigs,
      isVirtualItem: true,
    };
    const virtualItems = (item.options ?? []).map((option) => ({
      ...shared,
      name: option.name,
      options: [option],
    }));
    return [{ ...item, options: [] }, ...virtualItems];
  }

  /** The summary's slots: the main item, then a slot for each unit in each combo slot that shows. */
  static ComputeComboSlotsSelections(option?: MenuObject, chosen?: ComboSlotSelections): SlotSelections {
    // A dummy main item becomes false here and so gets no slot; the numbering then starts with the
    // combo's first slot that shows.
    const mainItem = isCombo(option) ? !option.mainItem?.isDummyItem && option.mainItem : option;
    const slots: SlotSelection[] = isItem(mainItem)
      ? ProductWizardUtils.GetSelectionsFromItem(mainItem).map((selectedItem) => ({
          comboSlot: null,
          selectedItem,
        }))
      : [];
    if (isCombo(option) && chosen) {
      for (const comboSlot of option.options ?? []) {
        slots.push(...getSlotItems(comboSlot, chosen).map((selectedItem) => ({ comboSlot, selectedItem })));
      }
    }
    // The index runs on across the main item and all slots: a main item and two drinks are slot_0
    // to slot_2. Keys therefore depend on how many units come before.
    return new Map(slots.map((slot, index) => [ProductWizardUtils.GetSummarySlotKey(index), slot]));
  }

  /** Each option group at its default, or as the cart line has it. */
  static ComputeDefaultModifiersSelections(
    item: Item,
    cartActions: readonly ItemAction[] = [],
  ): ModifierSelectionsMap {
    const { validatedItem, modifierKeysWithoutDefaults } =
      ProductWizardUtils.ValidateAndCompleteModifiersDefaults(item);
    // Read from the item as the menu has it, before first modifiers are made defaults, so that the
    // `default` flag in the result reflects the menu and not the completion.
    const contentDefaults = Object.fromEntries(actionsOf(item).map(({ modifier }) => [modifier._key, true]));
    // An entry counts as a sanity default only if its group isn't a choice list, the menu itself
    // names a default there, and the modifier is one.
    const defaultMap = ProductWizardUtils.TransformModifierSelectionActionsToSlotMap(
      actionsOf(validatedItem),
      contentDefaults,
      ({ option, modifier }) =>
        !isChoiceList(option) && !modifierKeysWithoutDefaults[option._key] && Boolean(modifier.default),
    );
    const cartMap = ProductWizardUtils.TransformModifierSelectionActionsToSlotMap(
      cartActions,
      contentDefaults,
      () => false,
    );
    // A group is taken whole from the cart or whole from the defaults, never mixed. A cart group
    // with only a quantity of 0 still wins, which keeps it empty. Groups unknown to the defaults
    // are dropped.
    return Object.fromEntries(Object.entries(defaultMap).map(([key, group]) => [key, cartMap[key] ?? group]));
  }

  static TransformModifierSelectionActionsToSlotMap(
    actions: readonly ItemAction[],
    contentDefaults: Record<string, boolean>,
    isSanityDefault: (action: ItemAction) => boolean,
  ): ModifierSelectionsMap {
    const map: ModifierSelectionsMap = {};
    for (const action of actions) {
      const { option, modifier } = action;
      // Earlier modifiers of the same group are spread first, so several can be chosen side by
      // side; if one occurs twice, the last action counts. A missing quantity becomes 1, but a 0
      // is kept.
      map[option._key] = {
        ...map[option._key],
        [modifier._key]: {
          ...action,
          modifier: {
            ...toChosenModifier(modifier, modifier.quantity ?? 1),
            default: contentDefaults[modifier._key],
          },
          isSanityDefaultSelection: isSanityDefault(action),
        },
      };
    }
    return map;
  }

  /** The modifiers anywhere beneath the line, by `GetModifierOptionKey`. */
  static GetCartEntryModifiersSelectionsMap(line: CartEntry): Record<string, true> {
    const keys: Record<string, true> = {};
    for (const child of line.children) {
      if (child.type === CartEntryType.itemOptionModifier) {
        // The parent of a modifier is its option's line, so 'mayo' beneath 'sauce' is stored as
        // 'sauce/mayo'. Quantities aren't recorded.
        keys[ProductWizardUtils.GetModifierOptionKey(line._id, child._id)] = true;
      } else {
        Object.assign(keys, ProductWizardUtils.GetCartEntryModifiersSelectionsMap(child));
      }
    }
    return keys;
  }

  /**
   * The map is written and looked up with this one method, so both sides always agree on the form
   * of the key.
   */
  static GetModifierOptionKey(optionKey: string, modifierKey: string) {
    return `${optionKey}/${modifierKey}`;
  }

  /**
   * An item or combo stands for itself. A picker without aspects gives its first option, and with
   * aspects the first that matches, or undefined if none does.
   */
  static ComputeSelectedOption(menuObject: MenuObject, aspects?: PickerSelections): Item | Combo | undefined {
    if (isItem(menuObject) || isCombo(menuObject)) return menuObject;
    if (!isPicker(menuObject)) return undefined;
    const hasValues = Object.keys(aspects ?? {}).length > 0;
    return menuObject.options?.find((option) => !hasValues || matchesSelections(option, aspects))?.option;
  }

  /**
   * An item needs a group with at least two modifiers, and a slot must be of the kind that shows
   * and have at least two options. Anything else, null included, gives false.
   */
  static IsCustomizable(object?: Item | ComboSlot | null) {
    if (isItem(object)) return Boolean(object.options?.some(({ options }) => (options?.length ?? 0) > 1));
    if (object?._type !== MenuObjectTypes.COMBO_SLOT) return false;
    return object.uiPattern === ComboSlotUiPattern.SHOW && (object.options?.length ?? 0) > 1;
  }

  static IsComboSlotLockedOrCollapsed({ uiPattern }: ComboSlot) {
    return uiPattern === ComboSlotUiPattern.COLLAPSED || uiPattern === ComboSlotUiPattern.LOCKED;
  }

  /** Makes the first modifier the default of each group that names none. */
  static ValidateAndCompleteModifiersDefaults(item: Item) {
    const modifierKeysWithoutDefaults: Record<string, true> = {};
    const options = (item.options ?? []).map((option) => {
      const [first, ...others] = option.options ?? [];
      // Groups that are empty or already have a default are returned as they are and aren't
      // recorded.
      if (!first || findDefaultModifier(option)) return option;
      modifierKeysWithoutDefaults[option._key] = true;
      // The group and its first modifier are copied, so the menu data passed in stays unchanged.
      return { ...option, options: [{ ...first, default: true }, ...others] };
    });
    return { validatedItem: { ...item, options }, modifierKeysWithoutDefaults };
  }

  /** The item options that a picker's aspects decide. */
  static GetPickerAspectExclusions(menuObject: MenuObject): ReadonlySet<string> | undefined {
    // Undefined means that the object is no picker; a picker without mappings gives an empty set.
    if (!isPicker(menuObject)) return undefined;
    const options = (menuObject.pickerAspectItemOptionMappings ?? []).flatMap(
      (mapping) => mapping.options ?? [],
    );
    return new Set(options.flatMap(({ value }) => value ?? []));
  }

  static readonly SLOT_KEY = 'slot';
}
