/*
 * Gives the modifier controls their common props and two hooks, one to report a choice and one to
 * price an option. Each hook reads its contexts once and returns a plain function bound to the
 * group. That function can be called in handlers and inside `map`, where a hook could not be.
 */
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { ClickEventComponentNames, CustomEventNames, EventTypes } from '@/core/analytics/eventVocabulary';
import { useMenuContext } from '@/menu/menuContext';
import type { Item, ItemOption, ItemOptionModifier } from '@/menu/model/menuObject';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { toChosenModifier } from '../../model/modifiers/modifierGroups';
import type { ModifierGroupSelections } from '../../model/userSelections';

export interface ModifierControlProps {
  /** The group of modifiers. */
  modifier: ItemOption;
  selections: ModifierGroupSelections;
  /**
   * Takes the complete selections of the group, not just the entry that changed.
   */
  onSelectionsChange: (selections: ModifierGroupSelections) => void;
  selectedItem: Item;
}

/**
 * Gets the analytics object as an argument instead of from a hook, so it can be called outside of
 * rendering.
 */
export const logProductModifierCustomization = (
  modifierName: string,
  groupName: string,
  modifierKey: string,
  mParticle: Pick<ReturnType<typeof useMParticleContext>, 'logORXEvent'>,
) =>
  mParticle.logORXEvent({
    name: CustomEventNames.CLICK_EVENT,
    type: EventTypes.Other,
    attributes: {
      component: ClickEventComponentNames.PRODUCT_SELECTION_MODIFICATION,
      text: modifierName,
      headerText: groupName,
      componentId: modifierKey,
    },
  });

/**
 * A missing name is reported as empty text. The option's key is sent in any case.
 */
export function useLogChoice(group: ItemOption) {
  const mParticle = useMParticleContext();
  return (chosen: ItemOptionModifier) =>
    logProductModifierCustomization(
      chosen.name?.locale ?? '',
      group.name?.locale ?? '',
      chosen._key,
      mParticle,
    );
}

/** Gives "+$0.80" for a modifier that costs extra under this item, else the empty text. */
export function useSurcharge(item: Item, itemOption: ItemOption) {
  const { priceForItemOptionModifier } = useMenuContext();
  const { formatCurrencyForLocale } = useUIContext();
  return (modifier?: ItemOptionModifier) => {
    // Without a modifier the price is 0, which gives the empty text. A negative price does too, so
    // an option that costs less shows no reduction.
    const price = modifier
      ? priceForItemOptionModifier({ item, itemOption, modifier: toChosenModifier(modifier) })
      : 0;
    return price > 0 ? `+${formatCurrencyForLocale(price)}` : '';
  };
}
