/*
 * Holds the rules for changing a list of modifier selections. A selection belongs to an option of
 * an item, within a combo slot or outside one, and carries a quantity and the positions at which
 * its units came in. Adding goes through makeRoom first, which takes the oldest unit of another
 * modifier when the option is full. The functions return lists without changing the ones they get,
 * as React state requires.
 */
import type { Item, ItemOption, ItemOptionModifier } from '@/menu/model/menuObject';
import { isModifierSelected as isSwitchedOn } from '@/menu/model/product/modifiers';
import { convertModActionToSelection } from '@/menu/model/product/startingSelections';
import type { ModifierSelection } from '@/menu/model/selections';

interface OptionTarget {
  itemId: string;
  comboSlotId?: string;
  option: ItemOption;
}

interface ModifierTarget extends OptionTarget {
  modifier: ItemOptionModifier;
}

/** `fifoCounter` increases with every change, so the smallest one belongs to the oldest unit. */
export type ModifierAction =
  | ({ type: 'ADD_SELECTION'; fifoCounter: number } & ModifierTarget)
  | ({ type: 'REMOVE_SELECTION'; fifoCounter?: false } & ModifierTarget)
  | ({ type: 'MOVE_STEPPER_SELECTION' } & ModifierTarget)
  | ({ type: 'TOGGLE_BOOLEAN_SELECTION' } & OptionTarget)
  | ({ type: 'ADD_QUANTITY'; fifoCounter: number; quantity: number } & ModifierTarget)
  | ({ type: 'REMOVE_QUANTITY'; quantity: number } & ModifierTarget)
  | { type: 'CLEAR_ALL_SELECTIONS' }
  | ({ type: 'DEFAULT_SELECTION'; fifoCounter?: number } & ModifierTarget)
  | { type: 'CLEAR_INAPPLICABLE_SELECTIONS'; item?: Item | null; comboSlotId?: string }
  | { type: 'CLEAR_COMBO_SLOT_SELECTIONS'; comboSlotId?: string };

type Selections = ModifierSelection[];

/**
 * Needs item, option and slot to agree, because the same option can occur in several items of a
 * combo.
 */
export const isItemOptionSelection = (
  selection: ModifierSelection,
  { itemId, option, comboSlotId }: OptionTarget,
) => selection.itemId === itemId && selection._key === option._key && selection.comboSlotId === comboSlotId;

export const isModifierSelected = (selection: ModifierSelection, action: ModifierTarget) =>
  isItemOptionSelection(selection, action) && selection.modifier._key === action.modifier._key;

/** Whether the option is full already. */
export function selectionWillExceedMax(selections: Selections, action: OptionTarget) {
  // Counts units, not modifiers: two of a and one of b fill an option with a maxAmount of 3.
  const units = selections
    .filter((selection) => isItemOptionSelection(selection, action))
    .reduce((total, { modifier }) => total + modifier.quantity, 0);
  // Without a maxAmount the option is never full.
  return units >= (action.option.maxAmount ?? Number.POSITIVE_INFINITY);
}

const withQuantity = (selection: ModifierSelection, quantity: number): ModifierSelection => ({
  ...selection,
  modifier: { ...selection.modifier, quantity },
});

/** Infinity if there are no positions, so that the selection counts as the newest. */
const oldestPosition = ({ fifoPositions }: ModifierSelection) => Math.min(...fifoPositions);

/** Makes room for a unit by removing the oldest one of another modifier in the same option. */
export function fifoAdjustment(selections: Selections, action: ModifierTarget): Selections {
  // The action's own modifier is excluded, so adding more of it can't take away one of its own
  // units.
  const candidates = selections.filter(
    (each) => isItemOptionSelection(each, action) && !isModifierSelected(each, action),
  );
  // With nothing else to remove, the list stays as it is even though the option is full.
  if (candidates.length === 0) return selections;
  // The strict comparison keeps the earlier selection on a tie, as between two without positions.
  const oldest = candidates.reduce((found, each) =>
    oldestPosition(each) < oldestPosition(found) ? each : found,
  );
  const others = selections.filter((each) => each !== oldest);
  const { quantity } = oldest.modifier;
  // The last unit takes the whole selection with it, so that none is left at quantity 0.
  if (quantity <= 1) return others;
  // Dropping the first position relies on ascending order: {0,2} becomes {2}. The shortened
  // selection moves to the end of the list.
  return [...others, { ...withQuantity(oldest, quantity - 1), fifoPositions: oldest.fifoPositions.slice(1) }];
}

const makeRoom = (selections: Selections, action: ModifierTarget) =>
  selectionWillExceedMax(selections, action) ? fifoAdjustment(selections, action) : selections;

/**
 * For `reduce`, after another item was put into the slot: drops default modifiers and those that the new item doesn't
 * have.
 */
export const removeDefaultsAndInapplicableSelections =
  (item: Item, comboSlotId?: string) =>
  (kept: Selections, selection: ModifierSelection): Selections => {
    // Selections of other slots pass through untouched.
    if (selection.comboSlotId !== comboSlotId) return [...kept, selection];
    if (selection.modifier.default) return kept;
    // Looks for the modifier by key in all the new item's options, since it may sit under a
    // different option there.
    const option = item.options?.find(({ options }) =>
      options?.some(({ _key }) => _key === selection.modifier._key),
    );
    // The kept selection is rewritten to the new item and option; otherwise later actions on that
    // item wouldn't match it.
    return option
      ? [...kept, { ...selection, itemId: item._id, _key: option._key, name: option.name }]
      : kept;
  };

/**
 * Replacing in place keeps the list's order; old must be the very object in the list, since it is
 * found by identity.
 */
const replaceOrAppend = (
  selections: Selections,
  old: ModifierSelection | undefined,
  next: ModifierSelection,
) => (old ? selections.map((each) => (each === old ? next : each)) : [...selections, next]);

/**
 * Compares the option's key alone, without item or slot, so it finds the first match if several
 * items in the list share that option.
 */
const findByOptionKey = (selections: Selections, option: ItemOption) =>
  selections.find(({ _key }) => _key === option._key);

function toggle(selections: Selections, action: OptionTarget) {
  const [off, on] = action.option.options ?? [];
  // With fewer than two modifiers there is nothing to switch between.
  if (!on) return selections;
  const old = findByOptionKey(selections, action.option);
  // The first press, with nothing selected yet, switches on. Later ones swap the modifier and keep
  // the rest of the selection.
  const next = old
    ? { ...old, modifier: { ...(isSwitchedOn(action.option, selections) ? off : on), quantity: 1 } }
    : convertModActionToSelection({ ...action, modifier: on }, { quantityOverride: 1 });
  return replaceOrAppend(selections, old, next);
}

export function modifierSelectionsReducer(selections: Selections, action: ModifierAction): Selections {
  switch (action.type) {
    // An option with a single choice loses its earlier selection here, full or not, before the new
    // one is appended.
    case 'ADD_SELECTION': {
      const kept = makeRoom(selections, action).filter(
        (each) => action.option.allowMultipleSelections || !isItemOptionSelection(each, action),
      );
      return [...kept, convertModActionToSelection(action, { fifoPositions: [action.fifoCounter] })];
    }
    case 'REMOVE_SELECTION':
      return selections.filter((each) => !isModifierSelected(each, action));
    // A stepper has one selection per option, and each move puts the new modifier in its place
    // with quantity 1.
    case 'MOVE_STEPPER_SELECTION':
      return replaceOrAppend(
        selections,
        findByOptionKey(selections, action.option),
        convertModActionToSelection(action, { quantityOverride: 1 }),
      );
    case 'TOGGLE_BOOLEAN_SELECTION':
      return toggle(selections, action);
    // Room is made for one unit and one position is recorded, however far the quantity rises.
    case 'ADD_QUANTITY':
      return makeRoom(selections, action).map((each) =>
        isModifierSelected(each, action)
          ? {
              ...withQuantity(each, action.quantity),
              fifoPositions: [...each.fifoPositions, action.fifoCounter],
            }
          : each,
      );
    // A quantity of 0 leaves the selection in the list; REMOVE_SELECTION is what takes it out.
    case 'REMOVE_QUANTITY':
      return selections.map((each) =>
        isModifierSelected(each, action) ? withQuantity(each, action.quantity) : each,
      );
    case 'CLEAR_ALL_SELECTIONS':
      return [];
    case 'DEFAULT_SELECTION': {
      const { fifoCounter = 0, option } = action;
      // Reserves a position for each unit the option can hold: a maxAmount of 3 and a counter of 5
      // give 5, 6 and 7. Without a maxAmount there are none, and the default counts as the newest.
      const fifoPositions = Array.from({ length: option.maxAmount ?? 0 }, (_, unit) => fifoCounter + unit);
      return [...makeRoom(selections, action), convertModActionToSelection(action, { fifoPositions })];
    }
    // Without a new item nothing can still apply, so the whole list is cleared.
    case 'CLEAR_INAPPLICABLE_SELECTIONS':
      return action.item
        ? selections.reduce(removeDefaultsAndInapplicableSelections(action.item, action.comboSlotId), [])
        : [];
    // Without a slot ID the list is kept; comparing with undefined would remove the selections
    // outside slots.
    case 'CLEAR_COMBO_SLOT_SELECTIONS':
      return action.comboSlotId
        ? selections.filter(({ comboSlotId }) => comboSlotId !== action.comboSlotId)
        : selections;
    default:
      return selections;
  }
}
