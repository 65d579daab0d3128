/*
 * Counts the steps of a product's wizard and finds the promotions to show at one of them. A picker
 * adds its own aspects to the steps of the product its choices resolve to, so the count can change
 * while the guest is choosing.
 */
import {
  type Combo,
  ComboUIPattern,
  isCombo,
  isPicker,
  type MenuObject,
  type MenuPromotion,
  type Picker,
  type PickerOption,
} from '../menuObject';
import { computeSelectedOption, matchesSelections } from '../pickers';
import type { PickerSelections } from '../selections';

export function calculateTotalStepsForCombo(combo: Combo): number {
  if (combo.uiPattern !== ComboUIPattern.series) return 0;
  const slots = combo.options?.length ?? 0;
  // Without options on the main item there is one step fewer: three slots give 3 steps with them
  // and 2 without. Math.max keeps a combo without slots at 0.
  return combo.mainItem?.options?.length ? slots : Math.max(0, slots - 1);
}

export function calculateTotalStepsForPicker(picker: Picker, pickerSelections?: PickerSelections): number {
  const aspects = picker.pickerAspects?.length ?? 0;
  // Choices that don't resolve to a product yet add no steps.
  const ofOption = calculateTotalSteps(computeSelectedOption(pickerSelections, picker) || null);
  switch (picker.uiPattern) {
    case 'series':
      return ofOption + aspects;
    case 'parallel':
      return ofOption;
    case 'seriesWithLastAsModifier':
      // With 3 aspects and a product of 2 steps this gives 4, where 'series' gives 5.
      return ofOption + aspects - 1;
    default:
      return 0;
  }
}

export function calculateTotalSteps(
  menuObject: MenuObject | null | undefined,
  pickerSelections?: PickerSelections,
): number {
  if (isCombo(menuObject)) return calculateTotalStepsForCombo(menuObject);
  return isPicker(menuObject) ? calculateTotalStepsForPicker(menuObject, pickerSelections) : 0;
}

/**
 * The promotions that can still be reached after the earlier steps. The key is "aspect id-value" of their last
 * choice.
 */
export function createPickerPromotionMap(
  stepIndex: number,
  pickerSelections: PickerSelections,
  pickerOptions: readonly PickerOption[] | null | undefined,
): Record<string, MenuPromotion> {
  const promotions: Record<string, MenuPromotion> = {};
  for (const each of pickerOptions ?? []) {
    const last = each.pickerItemMappings?.at(-1);
    const promotion = each.option?.promotion;
    // Cuts the mappings to the first stepIndex, so choices from this step onwards can't rule an
    // option out.
    const soFar = { ...each, pickerItemMappings: each.pickerItemMappings?.slice(0, stepIndex) };
    if (last && promotion && matchesSelections(soFar, pickerSelections)) {
      // If several options share a last choice, the later one's promotion wins.
      promotions[`${last.pickerAspect._id}-${last.pickerAspectValueIdentifier}`] = promotion;
    }
  }
  return promotions;
}
