import { useRef, useState } from 'react';
import type { Item, ItemOption } from '@/menu/model/menuObject';
import { withGroupSelections } from '../model/modifiers/modifierGroups';
import { areSameChoices } from '../model/modifiers/userModifications';
import { ProductWizardUtils } from '../model/productWizardUtils';
import type { ModifierGroupSelections, SlotCustomization } from '../model/userSelections';

/** One slot as the guest changes it, apart from the page until it is saved. */
export function useSlotDraft(saved: SlotCustomization) {
  // `edition` is used as a key. It increases when all modifiers are replaced, which mounts their controls anew.
  const [drawn, setDrawn] = useState({ ...saved, edition: 0 });
  // A control may have its choice drawn later than it reports it. What is saved is always the newest.
  const newest = useRef(drawn);
  const change = (step: (before: typeof drawn) => typeof drawn) => {
    newest.current = step(newest.current);
    setDrawn(newest.current);
  };

  const startOver = (
    selectedItem: Item,
    modifiers = ProductWizardUtils.ComputeDefaultModifiersSelections(selectedItem),
  ) => change((before) => ({ ...before, selectedItem, modifiers, edition: before.edition + 1 }));

  return {
    drawn,
    getNewest: () => newest.current,
    hasChanges: () =>
      newest.current.selectedItem._id !== saved.selectedItem._id ||
      !areSameChoices(newest.current.modifiers, saved.modifiers),
    chooseItem: (item: Item) => {
      if (item._id !== newest.current.selectedItem._id)
        startOver(item, item._id === saved.selectedItem._id ? saved.modifiers : undefined);
    },
    chooseModifiers: (selections: ModifierGroupSelections, option: ItemOption) =>
      change((before) => ({
        ...before,
        modifiers: withGroupSelections(before.modifiers, before.selectedItem, option, selections),
      })),
    reset: () => startOver(newest.current.selectedItem),
  };
}
