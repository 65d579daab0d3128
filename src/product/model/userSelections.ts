import type { ComboSlot, Item, ItemOption } from '@/menu/model/menuObject';
import type { ChosenModifier, PickerSelections } from '@/menu/model/selections';

/** A virtual item represents a single option group of the real item. */
export type SlotItem = Item & { isVirtualItem?: boolean };

/** One row of the product's summary. */
export interface SlotSelection {
  /** Null for the main item. */
  comboSlot: ComboSlot | null;
  /** Null for a locked or collapsed slot, which is shown as the slot itself. */
  selectedItem: SlotItem | null;
}

export interface ModifierSelectionAction {
  itemId: string;
  item: Item;
  option: ItemOption;
  comboSlotId?: string;
  modifier: ChosenModifier;
  /** The menu's own default, which summaries leave out. */
  isSanityDefaultSelection?: boolean;
}

/** By the item option's key, then by the modifier's. */
export type ModifierSelectionsMap = Record<string, Record<string, ModifierSelectionAction>>;

/** The chosen modifiers of one item option, by their keys. */
export type ModifierGroupSelections = Record<string, ChosenModifier>;

/** By slot key, in the order in which they are shown. */
export type SlotSelections = ReadonlyMap<string, SlotSelection>;

/** Everything that the guest has chosen on a product page. */
export interface UserSelections {
  pickerAspects?: PickerSelections;
  comboSlot?: SlotSelections;
  /** By slot key. */
  modifiers?: Record<string, ModifierSelectionsMap>;
}

export interface SlotCustomization {
  slotKey: string;
  selectedItem: SlotItem;
  modifiers: ModifierSelectionsMap;
}

export interface ManualModifications {
  pickerAspects: boolean;
  comboSlot: boolean;
  modifiers: boolean;
}

export const getModifiersActions = (map?: ModifierSelectionsMap | null) =>
  Object.values(map ?? {}).flatMap((group) => Object.values(group));

/** The selections with another item and other modifiers in one slot. */
export function withCustomization(
  selections: UserSelections,
  { slotKey, selectedItem, modifiers }: SlotCustomization,
): UserSelections {
  const comboSlot = selections.comboSlot?.get(slotKey)?.comboSlot ?? null;
  return {
    ...selections,
    comboSlot: new Map(selections.comboSlot).set(slotKey, { comboSlot, selectedItem }),
    modifiers: { ...selections.modifiers, [slotKey]: modifiers },
  };
}
