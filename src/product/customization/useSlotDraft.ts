import { useState } from 'react';
import type { Item, ItemOption } from '@/menu/model/menuObject';
import { withGroupSelections } from '../model/modifiers/modifierGroups';
import { areSameChoices } from '../model/modifiers/userModifications';
import { ProductWizardUtils } from '../model/productWizardUtils';
import type { ModifierGroupSelections, SlotCustomization } from '../model/userSelections';

/** One slot as the guest changes it, apart from the page until it is saved. */
export function useSlotDraft(saved: SlotCustomization) {
  // `edition` is used as a key. It increases when all modifiers are replaced, which mounts their controls anew.
  const [{ edition, ...draft }, setDraft] = useState({ ...saved, edition: 0 });

  const startOver = (
    selectedItem: Item,
    modifiers = ProductWizardUtils.ComputeDefaultModifiersSelections(selectedItem),
  ) => setDraft((before) => ({ ...before, selectedItem, modifiers, edition: before.edition + 1 }));

  return {
    draft,
    edition,
    hasChanges:
      draft.selectedItem._id !== saved.selectedItem._id || !areSameChoices(draft.modifiers, saved.modifiers),
    chooseItem: (item: Item) => {
      if (item._id !== draft.selectedItem._id)
        startOver(item, item._id === saved.selectedItem._id ? saved.modifiers : undefined);
    },
    chooseModifiers: (selections: ModifierGroupSelections, option: ItemOption) =>
      setDraft((before) => ({
        ...before,
        modifiers: withGroupSelections(before.modifiers, before.selectedItem, option, selections),
      })),
    reset: () => startOver(draft.selectedItem),
  };
}
