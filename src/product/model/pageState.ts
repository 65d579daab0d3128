/*
 * Derives a page's state from its selections by comparing them with the product's defaults.
 */
import type { Product } from '@/menu/model/menuObject';
import { getUserModifications } from './modifiers/userModifications';
import { ProductWizardUtils } from './productWizardUtils';
import type { ManualModifications, UserSelections } from './userSelections';

export interface PageState {
  userSelections: UserSelections;
  manualModifications: ManualModifications;
  isDirty: boolean;
}

const untouched: ManualModifications = { pickerAspects: false, comboSlot: false, modifiers: false };

/** The state of a page with these selections. What the guest has once changed stays marked. */
export function toPageState(product: Product, userSelections: UserSelections, before = untouched): PageState {
  // The defaults are built for the picker aspects now chosen, so a change of aspect alone isn't
  // measured against another option's defaults.
  const defaults = ProductWizardUtils.SetDefaultSelections({
    menuObject: product,
    pickerSelectionOverrides: userSelections.pickerAspects,
  });
  const changed = getUserModifications(
    userSelections.comboSlot,
    userSelections.modifiers,
    defaults.comboSlot,
  );
  // `isDirty` looks at the present only, while the marks add up. After a change is undone,
  // `isDirty` is false but its mark remains true.
  return {
    userSelections,
    isDirty: changed.comboSlot || changed.modifiers,
    manualModifications: {
      pickerAspects: before.pickerAspects,
      comboSlot: before.comboSlot || changed.comboSlot,
      modifiers: before.modifiers || changed.modifiers,
    },
  };
}
