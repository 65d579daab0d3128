/*
 * Draws one choice of an option as a pressable line with a radio mark, and beneath it a quantity
 * control once the choice is checked and the option takes several. It keeps no state: presses and
 * new quantities go to the callbacks, and the result comes back as `checked` and `quantity`. The
 * calorie hook is shared with other controls, so the flags are applied the same way there.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type { ItemOption } from '@/menu/model/menuObject';
import { formatCaloriesToJoulesFromString } from '@/menu/model/nutrition/calorieTexts';
import { useFormatJoules } from '@/menu/nutrition/energyFormatters';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import { NumberInput } from '@/ui/inputs/NumberInput';
import { HStack, Pressable, Text } from '@/universal-components';
import { incrementorStyleProps } from '../../customization/controls/incrementorStyleProps';
import { MenuLineItem, ModifierPrice, rule, useShowsOptionCalories } from './MenuLineItem';

/** Gives a calorie text as the flags want it shown on a line, or nothing. */
export function useCalorieDetails() {
  const { formatMessage } = useIntl();
  const formatJoules = useFormatJoules();
  const showsCalories = useShowsOptionCalories();
  const showsJoules = useFlag(LaunchDarklyFlag.ENABLE_EU_NUTRITION_DISPLAY);
  // The hooks run once and a plain function is returned, so callers can use it inside a loop,
  // where hooks are not allowed.
  return (calories?: string) => {
    // Undefined rather than an empty text, so the line leaves out its details altogether.
    if (!showsCalories || !calories) return undefined;
    if (!showsJoules) return calories;
    // The joules are worked out from the calorie text itself, so a caller passes one text and gets
    // both units back.
    return formatMessage(
      { id: 'euNutritionValues' },
      { calories, joules: formatCaloriesToJoulesFromString(calories, formatJoules) },
    );
  };
}

/**
 * Takes the wanted quantity, not a difference, with the former one beside it. The maximum may be
 * null or absent, so an implementation must cope with having none.
 */
export type QuantityHandler = (
  quantity: number,
  optionKey: string,
  itemId: string,
  value: string,
  previousQuantity: number,
  maxAmount?: number | null,
) => void;

interface MenuOptionSelectorProps {
  checked: boolean;
  disabled?: boolean;
  name: string;
  imageDescription?: string | null;
  /** The calorie text. */
  subtitle?: string;
  price?: number;
  quantity: number;
  itemId: string;
  itemOption: Pick<ItemOption, '_key' | 'maxAmount' | 'allowMultipleSelections'>;
  /** Names the choice in its group. */
  value: string;
  /**
   * Called on a press whether or not the choice is checked already, so the receiver decides if a
   * second press takes it away.
   */
  onPress: () => void;
  onQuantityUpdate: QuantityHandler;
  /** Of the line, and of the control around it. */
  testID?: string;
  testId?: string;
}

/** One of the choices of an option, with its quantity where the option takes several. */
export function MenuOptionSelector({
  checked,
  disabled,
  name,
  imageDescription,
  subtitle,
  price,
  quantity,
  itemId,
  itemOption,
  value,
  onPress,
  onQuantityUpdate,
  testID,
  testId,
}: MenuOptionSelectorProps) {
  const { formatMessage } = useIntl();
  const getCalorieDetails = useCalorieDetails();
  // Going from 2 to 3 calls `onQuantityUpdate` with 3, this `_key`, the item id, `value`, 2 and
  // the maximum, in that order.
  const { _key, maxAmount, allowMultipleSelections } = itemOption;
  // The quantity control stands outside the pressable line, so that using it does not also press
  // the choice. Its minimum is 1: it cannot remove the choice, which is left to `onPress`. A null
  // maximum becomes undefined, the form in which the input is told of no limit.
  return (
    <>
      <Pressable
        testID={testId}
        role={allowMultipleSelections ? 'checkbox' : 'radio'}
        aria-checked={checked}
        isDisabled={disabled}
        onPress={onPress}
      >
        <MenuLineItem
          {...{ name, imageDescription, disabled, testID }}
          selected={checked}
          details={getCalorieDetails(subtitle)}
          indicator={
            <HStack alignItems="center" space="3">
              <ModifierPrice price={price} />
              <RadioIndicator isSelected={checked} isDisabled={disabled} />
            </HStack>
          }
        />
      </Pressable>
      {checked && allowMultipleSelections && (
        <HStack width="full" alignItems="center" justifyContent="space-between" pl="4" {...rule}>
          <Text variant="copyOne">{formatMessage({ id: 'included' })}</Text>
          <NumberInput
            hideNumberInput
            value={quantity}
            displayedValue={quantity}
            min={1}
            max={maxAmount ?? undefined}
            screenReaderTextOverride={`Quantity ${quantity} of ${name}`}
            decrementAriaLabel={formatMessage({ id: 'decrementName' }, { name })}
            incrementAriaLabel={formatMessage({ id: 'incrementName' }, { name })}
            incrementorStyleProps={incrementorStyleProps}
            onChange={(wanted) => onQuantityUpdate(wanted, _key, itemId, value, quantity, maxAmount)}
          />
        </HStack>
      )}
    </>
  );
}
