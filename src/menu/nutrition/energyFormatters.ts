/*
 * Turns kilocalories into localized text, as calories or as kilojoules. Feature flags pick one
 * rounder for both, though a caller can pass its own for joules. Missing values give an empty
 * string, but the two formatters differ on null.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { Joule } from '../model/nutrition/calorieTexts';
import { roundToOneDecimalIfNecessary } from '../model/nutrition/rounding';
import { useFeatureNutrition } from './useFeatureNutrition';

type Rounder = (value: number) => number;

/** The editors' rules win over the flag for decimals; without either, energy is rounded down. */
function useEnergyRounder(): Rounder {
  const followsEditors = useFlag(LaunchDarklyFlag.ENABLE_FEATURE_NUTRITION_INTEGRATION);
  const showsDecimals = useFlag(LaunchDarklyFlag.ENABLE_NUTRITION_DECIMALS);
  // Called whatever the flags say, since hooks can't be conditional.
  const { roundNutritionValue } = useFeatureNutrition();
  if (followsEditors) return roundNutritionValue;
  return showsDecimals ? roundToOneDecimalIfNecessary : Math.floor;
}

/** Both take kilocalories. */
export function useEnergyFormatters() {
  const { formatMessage, formatNumber } = useIntl();
  const round = useEnergyRounder();

  const formatCalories = (
    kilocalories: number | null | undefined,
    unitId: 'cal' | 'calories' | 'none' = 'cal',
  ): string => {
    // The loose comparison catches null and undefined; zero goes on and is printed.
    if (kilocalories == null || Number.isNaN(kilocalories)) return '';
    const unit = unitId === 'none' ? '' : formatMessage({ id: unitId });
    // trim removes the space that is left when there is no unit.
    return `${formatNumber(round(kilocalories))} ${unit}`.trim();
  };

  const formatJoules = (
    kilocalories: number | null | undefined,
    unitMode?: string,
    rounder?: Rounder,
  ): string => {
    // Null passes this check and becomes 0 below, so it prints as zero kilojoules.
    if (kilocalories === undefined || Number.isNaN(kilocalories)) return '';
    // Converts before rounding. With rounding down, 99.86 kilocalories give 417 kilojoules;
    // rounding first would leave 99 and give about 414.
    const energy = (rounder ?? round)((kilocalories ?? 0) * Joule.CONVERSION);
    return `${formatNumber(energy)} ${unitMode === 'none' ? '' : Joule.UNIT}`.trim();
  };

  return { formatCalories, formatJoules };
}

export const useFormatCalories = () => useEnergyFormatters().formatCalories;

export const useFormatJoules = () => useEnergyFormatters().formatJoules;
