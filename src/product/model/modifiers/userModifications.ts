/*
 * Compares what is chosen with an item's defaults, and one set of choices with another. Both rest
 * on keys made from the option and the modifier, with a quantity for each. `getUserModifications`
 * applies this to each filled slot and reports items and modifiers apart.
 */
import type { Item } from '@/menu/model/menuObject';
import { findDefaultModifier } from '@/menu/model/product/modifiers';
import { ProductWizardUtils } from '../productWizardUtils';
import {
  getModifiersActions,
  type ModifierSelectionAction,
  type ModifierSelectionsMap,
  type SlotSelections,
  type UserSelections,
} from '../userSelections';

/** Default quantities by `GetModifierOptionKey`. */
export type ModifierDefaults = Record<string, number>;

export const getModifiersDefaultOptions = (item: Item): ModifierDefaults =>
  Object.fromEntries(
    (item.options ?? []).flatMap((option) => {
      // Where no modifier is marked as default, the first one counts as it.
      const modifier = findDefaultModifier(option) ?? option.options?.[0];
      return modifier
        ? [[ProductWizardUtils.GetModifierOptionKey(option._key, modifier._key), option.maxAmount ?? 1]]
        : [];
    }),
  );

export const getModifierDefaultOptionKey = ({ option, modifier }: ModifierSelectionAction) =>
  ProductWizardUtils.GetModifierOptionKey(option._key, modifier._key);

/**
 * A modifier that isn't a default is expected at 0. So with a default quantity of 3, choosing 2
 * differs, while another modifier at 0 doesn't.
 */
export const isDefaultSelectionAction = (defaults: ModifierDefaults, action: ModifierSelectionAction) =>
  action.modifier.quantity === (defaults[getModifierDefaultOptionKey(action)] ?? 0);

export const differsFromDefaults = (defaults: ModifierDefaults, map?: ModifierSelectionsMap) =>
  getModifiersActions(map).some((action) => !isDefaultSelectionAction(defaults, action));

/** Which kinds of selection are no longer the defaults. */
export function getUserModifications(
  slots: SlotSelections | undefined,
  modifiers: UserSelections['modifiers'],
  defaultSlots: SlotSelections | undefined,
) {
  const changed = { comboSlot: false, modifiers: false };
  for (const [slotKey, { selectedItem }] of slots ?? []) {
    if (!selectedItem) continue;
    // `||=` keeps a change found in an earlier slot, so a later unchanged slot can't reset it.
    changed.comboSlot ||= defaultSlots?.get(slotKey)?.selectedItem?._id !== selectedItem._id;
    changed.modifiers ||= differsFromDefaults(getModifiersDefaultOptions(selectedItem), modifiers?.[slotKey]);
  }
  return changed;
}

/**
 * Sorting and leaving out zero quantities make the text independent of the order of choosing, and
 * of modifiers set back to 0.
 */
const describeChoices = (map?: ModifierSelectionsMap) =>
  getModifiersActions(map)
    .filter(({ modifier }) => modifier.quantity > 0)
    .map((action) => `${getModifierDefaultOptionKey(action)}:${action.modifier.quantity}`)
    .sort()
    .join();

export const areSameChoices = (a?: ModifierSelectionsMap, b?: ModifierSelectionsMap) =>
  describeChoices(a) === describeChoices(b);
