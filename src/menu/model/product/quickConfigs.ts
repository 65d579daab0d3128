/*
 * Relates quick configs, whose rules pair option keys with a modifier, to an item and to the
 * guest's selections. The summary text leaves out a default modifier unless a rule names its
 * option while no config is fully selected. The same option test also resolves rules to the item's
 * own options and modifiers, dropping rules that no longer fit.
 */
import {
  type ItemOption,
  type ItemOptionModifier,
  isItem,
  type MenuObject,
  type QuickConfig,
  type QuickConfigRule,
} from '../menuObject';
import type { ModifierSelection } from '../selections';

type QuickConfigs = readonly QuickConfig[] | null | undefined;

const namesOption = (rule: QuickConfigRule, optionKey: string) =>
  Boolean(rule.itemOptions?.some(({ value }) => value === optionKey));

/**
 * Compares modifier keys alone, not the option a selection belongs to. A config without rules
 * counts as active, because every() holds for an empty list.
 */
const isQuickConfigActive = ({ rules }: QuickConfig, selections: readonly ModifierSelection[]) =>
  (rules ?? []).every((rule) => selections.some(({ modifier }) => modifier._key === rule.modifier?.value));

export function isSelectionGovernedByConfigRules(
  selection: ModifierSelection,
  selections: readonly ModifierSelection[],
  quickConfigs: QuickConfigs,
): boolean {
  // One active config settles it for every selection: if all of A's modifiers are chosen, an
  // option that only B names isn't governed either.
  if (!quickConfigs || quickConfigs.some((config) => isQuickConfigActive(config, selections))) return false;
  return quickConfigs.some(({ rules }) => rules?.some((rule) => namesOption(rule, selection._key)));
}

/** The rules whose option and modifier the item has. */
export function rulesForItem(
  rules: readonly QuickConfigRule[] | null | undefined,
  item: MenuObject | null | undefined,
): { itemOption: ItemOption; modifier: ItemOptionModifier }[] {
  if (!isItem(item)) return [];
  return (rules ?? []).flatMap((rule) => {
    const itemOption = item.options?.find(({ _key }) => namesOption(rule, _key));
    const modifier = itemOption?.options?.find(({ _key }) => _key === rule.modifier?.value);
    return itemOption && modifier ? { itemOption, modifier } : [];
  });
}

/** "Oat milk, Extra shot": what the guest has changed, in the order of the options. */
export const getModifierSelectionsText = (
  itemOptions: readonly ItemOption[] | null | undefined,
  selections: readonly ModifierSelection[],
  quickConfigs?: QuickConfigs,
) =>
  (itemOptions ?? [])
    .flatMap((option) => selections.find(({ _key }) => _key === option._key) ?? [])
    .filter(
      (each) => !each.modifier.default || isSelectionGovernedByConfigRules(each, selections, quickConfigs),
    )
    .map(({ modifier }) => modifier.name?.locale)
    .filter(Boolean)
    .join(', ');
