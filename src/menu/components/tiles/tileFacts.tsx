/*
 * Works out the price and calorie texts of a menu entry. Both look the entry up in the store's
 * menu, though calories come from the main menu context while the connector's hours are off. The
 * price is a component that reads its own hooks; the calories are a plain function, so a list
 * calls the hook once and then the function for each tile.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Text } from '@/vq-design-system/src';
import { useHasConnectorHours } from '../../hooks/menuSwitches';
import { useStoreMenuReader } from '../../hooks/useStoreMenuReader';
import { useMainMenuContext } from '../../mainMenuContext';
import { isItem, isPicker, type MenuObject } from '../../model/menuObject';
import { type EnergyFormatter, formatCalorieRange } from '../../model/nutrition/calorieTexts';
import { useEnergyFormatters } from '../../nutrition/energyFormatters';

/** Shows the lowest price of an entry that comes in several sizes. */
export function FormatMenuPrice({ menuItem }: { menuItem?: MenuObject | null }) {
  const { findEntry } = useStoreMenuReader();
  const { formatCurrencyForLocale } = useUIContext();
  const price = menuItem && findEntry(menuItem)?.price;
  // The default price wins and the minimum stands in for it. `||` also passes over a zero: a
  // default of 0 with a minimum of 450 shows 450, and with neither nothing is drawn.
  const cents = price?.default || price?.min;
  if (!cents) return null;
  return (
    <Text variant="labelS" numberOfLines={1} mr="2">
      {formatCurrencyForLocale(cents)}
    </Text>
  );
}

export type CalorieFunction = (entry: MenuObject) => string;

/** The calories that the store's menu gives for an entry, as text. */
export function useCalories(): CalorieFunction {
  const { formatMessage } = useIntl();
  const { formatCalories, formatJoules } = useEnergyFormatters();
  const { getCalories } = useMainMenuContext();
  const { findEntry } = useStoreMenuReader();
  const hasConnectorHours = useHasConnectorHours();
  const showsDefaults = useFlag(LaunchDarklyFlag.ENABLE_FORMATTED_CALORIES_FOR_DEFAULT);
  const showsItemDefaults = useFlag(LaunchDarklyFlag.DISPLAY_NUTRITION_WITH_MODIFIERS_FROM_SANITY);
  const showsJoules = useFlag(LaunchDarklyFlag.ENABLE_EU_NUTRITION_DISPLAY);

  return (entry) => {
    const amounts = hasConnectorHours ? findEntry(entry)?.calories : getCalories(entry);
    if (!amounts) return '';
    // Items show one number if either flag is on, pickers only with the first flag. Other kinds,
    // such as combos, show a range from minimum to maximum.
    const isOneNumber = isItem(entry) ? showsDefaults || showsItemDefaults : isPicker(entry) && showsDefaults;
    // Used for both units, so that joules take the same form, one number or a range, as the
    // calories beside them.
    const print = (formatFn: EnergyFormatter) =>
      isOneNumber
        ? formatFn(amounts.default)
        : formatCalorieRange({ min: Number(amounts.min), max: Number(amounts.max), formatFn });
    const calories = print(formatCalories);
    if (!showsJoules || !calories) return calories;
    return formatMessage({ id: 'euNutritionValues' }, { calories, joules: print(formatJoules) });
  };
}

export const getCaloriesAndPrice = (
  entry: MenuObject,
  calorieFunction: CalorieFunction,
): { calories: string; price: ReactNode } => ({
  calories: calorieFunction(entry),
  price: <FormatMenuPrice menuItem={entry} />,
});
