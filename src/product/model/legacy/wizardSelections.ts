import type { CartEntry } from '@/cart/model/cartEntry';
import {
  type ComboSlot,
  type ComboSlotOption,
  type Item,
  isCombo,
  isItem,
  type Product,
} from '@/menu/model/menuObject';
import { computeSelectedOption } from '@/menu/model/pickers';
import {
  convertModActionToSelection,
  getItemModifiers,
  getSelectionsFromMenuData,
} from '@/menu/model/product/startingSelections';
import type {
  ComboSlotSelections,
  ModifierAction as ModifierChoice,
  ModifierSelection,
  PickerSelections,
} from '@/menu/model/selections';
import { toChosenModifier } from '../modifiers/modifierGroups';
import { getRequirementsErrors } from '../requirements';
import {
  isItemOptionSelection,
  type ModifierAction,
  modifierSelectionsReducer,
} from './modifierSelectionsReducer';
import { getSelectionsBasedOnMaxAmount, getSlotsOfStep } from './wizardUtils';

/** Everything that the guest has chosen in the older wizard. */
export interface WizardSelections {
  pickerSelections: PickerSelections;
  comboSlotSelections: ComboSlotSelections;
  modifierSelections: ModifierSelection[];
}

/** Default modifiers use positions from 0 up. The guest's own start above these. */
export const FIRST_FIFO_COUNTER = 1000;

/** Default modifiers count as the oldest, so they are replaced first. */
function addChoice(selections: ModifierSelection[], choice: ModifierChoice) {
  const action = { ...choice, modifier: toChosenModifier(choice.modifier, choice.modifier.quantity) };
  return action.modifier.default && action.modifier.quantity === action.option.maxAmount
    ? modifierSelectionsReducer(selections, { type: 'DEFAULT_SELECTION', ...action })
    : [...selections, convertModActionToSelection(action)];
}

export function getStartingSelections(
  product: Product,
  line?: CartEntry | null,
  aspects?: PickerSelections,
): WizardSelections {
  const start = getSelectionsFromMenuData({
    data: product,
    selectionsEntry: line,
    pickerSelectionOverrides: aspects,
  });
  return {
    pickerSelections: start.pickerSelections ?? {},
    comboSlotSelections: start.comboSlotSelections ?? {},
    modifierSelections: (start.modifierSelections ?? []).reduce(addChoice, []),
  };
}

/** The item's defaults for those of its options in which nothing is chosen. */
const withMissingDefaults = (selections: ModifierSelection[], item: Item, comboSlotId?: string) =>
  getItemModifiers(item, undefined, comboSlotId)
    .filter((choice) => !selections.some((selection) => isItemOptionSelection(selection, choice)))
    .reduce(addChoice, selections);

/**
 * The reducer finds steppers and switches by the option's key alone, which several items may share. So it gets the
 * selections of one item only.
 */
export function applyModifierAction(
  state: WizardSelections,
  action: Extract<ModifierAction, { itemId: string }>,
) {
  const isOwn = ({ itemId, comboSlotId }: ModifierSelection) =>
    itemId === action.itemId && comboSlotId === action.comboSlotId;
  const own = modifierSelectionsReducer(state.modifierSelections.filter(isOwn), action);
  return {
    ...state,
    modifierSelections: [...state.modifierSelections.filter((each) => !isOwn(each)), ...own],
  };
}

/** The guest's own modifiers go along to another size of the same drink. */
export function choosePickerAspect(
  state: WizardSelections,
  picker: Product,
  aspectId: string,
  identifier: string,
) {
  const pickerSelections = { ...state.pickerSelections, [aspectId]: identifier };
  const item = computeSelectedOption(pickerSelections, picker);
  if (!isItem(item)) return getStartingSelections(picker, null, pickerSelections);
  const onMainItem = state.modifierSelections.filter(({ comboSlotId }) => !comboSlotId);
  const kept = modifierSelectionsReducer(onMainItem, { type: 'CLEAR_INAPPLICABLE_SELECTIONS', item });
  return { pickerSelections, comboSlotSelections: {}, modifierSelections: withMissingDefaults(kept, item) };
}

/** Sets how many of an option fill a slot. An item that leaves takes its modifiers along; a new one brings its defaults. */
export function chooseSlotOption(
  state: WizardSelections,
  slot: ComboSlot,
  option: ComboSlotOption,
  quantity: number,
) {
  const before = state.comboSlotSelections[slot._id]?.selections ?? [];
  const isNew = !before.some((entry) => entry.option.option._id === option.option._id);
  const selections = getSelectionsBasedOnMaxAmount(
    isNew ? [...before, { option, quantity }] : before,
    option.option,
    slot.maxAmount ?? Number.POSITIVE_INFINITY,
    quantity,
  ).filter((entry) => entry.quantity > 0);

  const kept = state.modifierSelections.filter(
    ({ comboSlotId, itemId }) =>
      comboSlotId !== slot._id || selections.some((entry) => entry.option.option._id === itemId),
  );
  return {
    ...state,
    comboSlotSelections: { ...state.comboSlotSelections, [slot._id]: { data: slot, selections } },
    modifierSelections: isNew ? withMissingDefaults(kept, option.option, slot._id) : kept,
  };
}

/** The first missing choice that belongs to this step. The guest can't go back, so each step must be complete. */
export function findUnmetRequirement(product: Product, selections: WizardSelections, step: number) {
  const chosen = computeSelectedOption(selections.pickerSelections, product);
  if (!chosen) return undefined;
  const shown = isCombo(product) ? { ...product, options: getSlotsOfStep(product, step) } : chosen;
  return getRequirementsErrors(shown, selections.modifierSelections, selections.comboSlotSelections)[0];
}
