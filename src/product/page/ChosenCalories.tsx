/*
 * Shows the calories it is given as a centred line of label and amount; the caller works out the
 * total.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { Calories } from '@/menu/components/PriceAndCalories';
import { useMenuCalories } from '@/menu/nutrition/useMenuCalories';
import { Text } from '@/universal-components';

/** The line above the main button that follows each of the guest's choices. */
export function ChosenCalories({
  calories,
  hideCalories,
}: {
  calories: number;
  hideCalories?: boolean | null;
}) {
  const { formatMessage } = useIntl();
  const { formatCalories } = useMenuCalories();
  // The line is hidden if the product hides its calories or if the flag is off. A flag without a
  // value counts as off.
  const hasCalories = useFlag(LaunchDarklyFlag.ENABLE_CALORIES_CALCULATOR);
  return (
    <Calories hideCalories={hideCalories || !hasCalories}>
      <Text variant="copyTwo" textAlign="center" mb="1.5" testID="chosen-calories">
        {`${formatMessage({ id: 'caloriesAsChosen' })} • ${formatCalories(calories)}`}
      </Text>
    </Calories>
  );
}
