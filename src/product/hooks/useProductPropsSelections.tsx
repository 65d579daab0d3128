/*
 * Builds the short list of changes shown with a product. A plain function does the work and gets
 * its formatters and pricing as input, so it can run outside a component; the hook below it
 * gathers these from the contexts and returns a builder. The builder takes the selections as an
 * argument, so one hook call can serve several products or slots.
 */
import { type IntlShape, useIntl } from 'react-intl';
import { useMenuContext } from '@/menu/menuContext';
import type { ModifierPricingFunction } from '@/menu/model/pricing/prices';
import { useMenuCalories } from '@/menu/nutrition/useMenuCalories';
import type { SelectionLine } from '@/ui/product-list/SelectionsList';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Text } from '@/universal-components';
import { computeModifierSelectionLabel, getModifierType } from '../model/modifiers/modifierKinds';
import { getModifiersActions, type ModifierSelectionsMap } from '../model/userSelections';

interface SelectionsInput {
  formatCalories: (calories: number) => string;
  formatCurrencyForLocale: (cents: number) => string;
  formatMessage: IntlShape['formatMessage'];
  modifierSelections?: ModifierSelectionsMap;
  priceForItemOptionModifier: ModifierPricingFunction;
}

/**
 * Stands before the calories and before the price, and is left out together with them.
 */
const GAP = '   ';

/** A line for each modifier that is worth mentioning: its label, its calories, and what it costs. */
export function getProductPropsSelections(input: SelectionsInput): SelectionLine[] {
  const { formatCalories, formatCurrencyForLocale, formatMessage, priceForItemOptionModifier } = input;
  // The content's default selections are dropped, and so is whatever has a quantity of 0: only
  // what differs from the standard product is listed.
  return getModifiersActions(input.modifierSelections)
    .filter(({ isSanityDefaultSelection, modifier }) => !isSanityDefaultSelection && modifier.quantity > 0)
    .map(({ item, option, modifier }) => {
      const label = computeModifierSelectionLabel({
        modifierType: getModifierType(option),
        modifierOption: modifier,
        modifierName: option.name?.locale ?? '',
        formatMessage,
      });
      // The sign is lost: a modifier of -90 calories reads as 90. Missing nutrition counts as 0,
      // and 0 gives an empty text instead of a zero.
      const difference = Math.abs(modifier.nutrition?.calories ?? 0);
      const calories = difference ? formatCalories(difference) : '';
      // Shown only above zero, with a plus sign. A modifier that is free or lowers the price gets
      // no amount.
      const price = priceForItemOptionModifier({ item, itemOption: option, modifier });
      // Both keys are joined, so that lines stay apart if two options hold a modifier with the
      // same key. With one of them alone, such lines would share an id.
      return {
        id: `${option._key}-${modifier._key}`,
        element: (
          <Text variant="copyTwo">
            {label}
            <Text color="token.text-disabled">{calories && GAP + calories}</Text>
            {price > 0 && <Text bold>{`${GAP}+${formatCurrencyForLocale(price)}`}</Text>}
          </Text>
        ),
      };
    });
}

/**
 * The formatters and the pricing are those of the current render, and the returned builder is a
 * new function each time. Listing it as an effect's dependency would run that effect on every
 * render.
 */
export function useProductPropsSelections() {
  const { formatCalories } = useMenuCalories();
  const { formatCurrencyForLocale } = useUIContext();
  const { formatMessage } = useIntl();
  const { priceForItemOptionModifier } = useMenuContext();
  const buildProductPropsSelections = (modifierSelections?: ModifierSelectionsMap) =>
    getProductPropsSelections({
      formatCalories,
      formatCurrencyForLocale,
      formatMessage,
      modifierSelections,
      priceForItemOptionModifier,
    });
  return { buildProductPropsSelections };
}
