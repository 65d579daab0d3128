/*
 * Sorts an item option into a kind by its data alone, and words its modifiers to suit. The kind
 * rests on whether multiple choices are allowed, on the modifiers' multipliers and on their
 * prefixes. Headings and summary labels then follow from the kind, so a change in the order of the
 * checks also changes what is listed and how it reads.
 */
import type { IntlShape } from 'react-intl';
import type { ItemOption, ItemOptionModifier } from '@/menu/model/menuObject';
import { composeName } from '@/menu/model/product/modifiers';
import type { ChosenModifier } from '@/menu/model/selections';

/** The kind of an item option decides which control shows it. */
export const ModifierTypes = {
  NON_NUMERIC: 'NON_NUMERIC',
  NUMERIC: 'NUMERIC',
  CHECKBOX: 'CHECKBOX',
  SINGLE_CHOICE: 'SINGLE_CHOICE',
  MULTIPLE_CHOICE: 'MULTIPLE_CHOICE',
} as const;
export type ModifierTypes = keyof typeof ModifierTypes;

/**
 * Stays undefined when there is no multiplier, so that `areAmounts` can tell this from a real 0.
 */
const findMultiplier = (modifier?: ItemOptionModifier) =>
  modifier?.modifierMultiplier?.multiplier ?? modifier?.multiplier ?? undefined;

export const getModifierOptionMultiplier = (modifier?: ItemOptionModifier) => findMultiplier(modifier) ?? 0;

export const getModifierPrefix = (modifier?: ItemOptionModifier) =>
  modifier?.modifierMultiplier?.prefix?.locale ?? '';

export const getModifierOptionName = (modifier?: ItemOptionModifier) =>
  modifier?.name?.locale || composeName(modifier?.modifierMultiplier).locale || '';

/**
 * Also true for an option without modifiers.
 */
export const areAllPrefixed = ({ options }: ItemOption) =>
  (options ?? []).every((modifier) => modifier.modifierMultiplier?.prefix);

/** Whether the modifiers are amounts of one thing, rather than different things. */
function areAmounts({ options }: ItemOption) {
  // Amounts must all be present and distinct. Multipliers 0, 1, 2 pass; 1, 1, 2 fail, as the set
  // has two values for three modifiers.
  const multipliers = new Set(options?.map(findMultiplier));
  return multipliers.size > 1 && multipliers.size === options?.length && !multipliers.has(undefined);
}

/**
 * A `maxAmount` of 0 or none rules this kind out, even if multiple selections are allowed.
 */
const isMultipleChoice = (option: ItemOption) => Boolean(option.allowMultipleSelections && option.maxAmount);
/**
 * As amounts are distinct, this leaves exactly one modifier with 0 and one with 1.
 */
const isCheckbox = (option: ItemOption) =>
  areAmounts(option) &&
  Boolean(option.options?.every((modifier) => [0, 1].includes(getModifierOptionMultiplier(modifier))));
const isNonNumeric = (option: ItemOption) => areAmounts(option) && areAllPrefixed(option);
const isSingleChoice = (option: ItemOption) => (option.options?.length ?? 0) > 1;

/**
 * The order matters because the kinds overlap. A pair of 0 and 1 with prefixes also passes the two
 * checks after the checkbox, so the narrower kind must come first. Repeated or missing multipliers
 * lead to a single choice.
 */
export function getModifierType(option: ItemOption): ModifierTypes {
  if (isMultipleChoice(option)) return ModifierTypes.MULTIPLE_CHOICE;
  if (isCheckbox(option)) return ModifierTypes.CHECKBOX;
  if (isNonNumeric(option)) return ModifierTypes.NON_NUMERIC;
  if (areAmounts(option)) return ModifierTypes.NUMERIC;
  if (isSingleChoice(option)) return ModifierTypes.SINGLE_CHOICE;
  // Reached with one modifier or none, where there is nothing to choose between.
  return ModifierTypes.NON_NUMERIC;
}

/** Whether the option is shown as a row for each modifier, not as one row. */
export function isChoiceList(option: ItemOption) {
  const type = getModifierType(option);
  return type === ModifierTypes.SINGLE_CHOICE || type === ModifierTypes.MULTIPLE_CHOICE;
}

/** The heading that the option is listed under. A single row says its own name, and needs none. */
export const getModifierGroupName = (option: ItemOption) =>
  option.displayGroup?.name?.locale || (isChoiceList(option) && option.name?.locale) || '';

interface LabelInput {
  modifierType: ModifierTypes;
  /** The item option's name. */
  modifierName: string;
  modifierOption: ChosenModifier;
  formatMessage: IntlShape['formatMessage'];
}

/** What a summary says of a chosen modifier. */
export function computeModifierSelectionLabel({
  modifierType,
  modifierName,
  modifierOption,
  formatMessage,
}: LabelInput) {
  const multiplier = getModifierOptionMultiplier(modifierOption);
  switch (modifierType) {
    case ModifierTypes.CHECKBOX:
      // Multiplier 0 means that the guest goes without it, so the text speaks of removing.
      return formatMessage(
        { id: multiplier === 0 ? 'menuModifierRemoveOption' : 'menuModifierAddOption' },
        { modifierName },
      );
    case ModifierTypes.NON_NUMERIC:
      // Trimmed because a modifier may have no prefix, which would leave a leading space.
      return `${getModifierPrefix(modifierOption)} ${modifierName}`.trim();
    case ModifierTypes.NUMERIC:
      return `${multiplier} ${modifierName}`;
    case ModifierTypes.SINGLE_CHOICE:
      return getModifierOptionName(modifierOption);
    case ModifierTypes.MULTIPLE_CHOICE:
      return `${modifierOption.quantity} ${getModifierOptionName(modifierOption)}`;
    default:
      return '';
  }
}
