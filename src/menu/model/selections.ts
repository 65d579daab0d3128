import type { ComboSlot, ComboSlotOption, Item, ItemOption, ItemOptionModifier } from './menuObject';

export type ChosenModifier = ItemOptionModifier & { quantity: number };

/** One chosen modifier, with what is needed of its item option. `_key` is the option's. */
export interface ModifierSelection
  extends Pick<
    ItemOption,
    | '_key'
    | '_type'
    | 'name'
    | 'componentStyle'
    | 'upsellModifier'
    | 'allowMultipleSelections'
    | 'injectDefaultSelection'
  > {
  itemId: string;
  /** Undefined for a plain item and for a combo's main item. */
  comboSlotId?: string;
  /** Set if the slot contains the same item several times: the choice to which this modifier belongs. */
  choiceKey?: string;
  /** The order in which the units were added. */
  fifoPositions: number[];
  modifier: ChosenModifier;
}

/** The choice of a modifier, before it becomes a selection. */
export interface ModifierAction {
  itemId: string;
  comboSlotId?: string;
  item?: Item;
  option: ItemOption;
  modifier: ItemOptionModifier;
}

/** The chosen identifier by the aspect's id. */
export type PickerSelections = Record<string, string>;

export interface ComboSlotChoice {
  option: ComboSlotOption;
  quantity: number;
  /** Set if the slot contains the same item several times with different modifiers. */
  choiceKey?: string;
}

export const getModifiersOfChoice = (choice: ComboSlotChoice, selections: readonly ModifierSelection[]) =>
  selections.filter(({ choiceKey }) => choiceKey === undefined || choiceKey === choice.choiceKey);

export interface ComboSlotSelection {
  data: ComboSlot;
  selections: ComboSlotChoice[];
}

/** By the slot's id. */
export type ComboSlotSelections = Record<string, ComboSlotSelection>;
