import {
  type Combo,
  type Item,
  isCombo,
  isItem,
  isPicker,
  type MenuObject,
  type Picker,
  type PickerOption,
} from './menuObject';
import type { PickerSelections } from './selections';

export const matchesSelections = (option: PickerOption, selections: Record<string, unknown> = {}) =>
  (option.pickerItemMappings ?? []).every(
    (mapping) => selections[mapping.pickerAspect._id] === mapping.pickerAspectValueIdentifier,
  );

/** The item or combo that the guest has chosen in a picker. False if the choice isn't complete. */
export function computeSelectedOption(
  pickerSelections: PickerSelections | null | undefined,
  menuObject: MenuObject | null | undefined,
): Item | Combo | false {
  if (isItem(menuObject) || isCombo(menuObject)) return menuObject;
  if (!isPicker(menuObject)) return false;
  const match = menuObject.options?.find((option) => matchesSelections(option, pickerSelections ?? {}));
  return match?.option ?? false;
}

/** The choices of the picker's first option. The menu's tile shows its price. */
export const defaultPickerAspect = (picker: Picker): PickerSelections =>
  Object.fromEntries(
    (picker.options?.[0]?.pickerItemMappings ?? []).map((mapping) => [
      mapping.pickerAspect._id,
      mapping.pickerAspectValueIdentifier,
    ]),
  );

export const getDefaultPickerOption = (picker: Picker) =>
  computeSelectedOption(defaultPickerAspect(picker), picker);

/** True if an option of the picker has all these values. What isn't chosen yet leaves every option open. */
export const pickerAspectOptHasResolution = (
  chosen: PickerSelections,
  pickerOptions: readonly PickerOption[] | null | undefined,
) =>
  (pickerOptions ?? []).some(({ pickerItemMappings }) =>
    pickerItemMappings?.every(({ pickerAspect: { _id }, pickerAspectValueIdentifier }) =>
      [undefined, '', pickerAspectValueIdentifier].includes(chosen[_id]),
    ),
  );

/** A picker has the promotion of its first option that has one. */
export const findPromotion = (entry: MenuObject) =>
  (isPicker(entry) ? entry.options?.find(({ option }) => option?.promotion)?.option : entry)?.promotion ??
  undefined;
