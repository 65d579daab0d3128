/*
 * Writes energy values for the menu, from a number or from a finished text, and adds kilojoules
 * when the European display is on.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { formatCaloriesToJoulesFromString } from '../model/nutrition/calorieTexts';
import { useEnergyFormatters } from './energyFormatters';

/** Energy as the region wants it: calories, or calories with their kilojoules. */
export function useMenuCalories() {
  const { formatMessage } = useIntl();
  const showsJoules = useFlag(LaunchDarklyFlag.ENABLE_EU_NUTRITION_DISPLAY);
  const { formatCalories: toCalories, formatJoules: toJoules } = useEnergyFormatters();
  const withJoules = (calories: string, joules: string) =>
    formatMessage({ id: 'euNutritionValues' }, { calories, joules });

  return {
    formatCalories: (kilocalories?: number | null) => {
      // An empty text lets callers leave the line out with a simple check. Zero is a real value
      // and is formatted.
      if (kilocalories == null) return '';
      return showsJoules
        ? withJoules(toCalories(kilocalories), toJoules(kilocalories))
        : toCalories(kilocalories);
    },
    // For calories that are already text. The text is kept as it is, and the kilojoules are worked
    // out from it with `toJoules` as the formatter.
    formatCalorieRange: (text?: string | null) => {
      if (!text) return '';
      return showsJoules ? withJoules(text, formatCaloriesToJoulesFromString(text, toJoules)) : text;
    },
  };
}
