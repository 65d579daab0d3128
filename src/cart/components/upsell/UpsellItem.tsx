/*
 * Shows one suggestion as a card with its picture, name, price and energy, and adds the item when
 * pressed. A single price, worked out with the default modifiers, serves the visible text, the
 * accessibility text and the display event. The card doesn't hold the added state itself: it calls
 * addToCard, and the parent answers through isAdded, which changes the icon and blocks further
 * taps.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { logFailure } from '@/core/logging/logFailure';
import { centsToDollars } from '@/core/money/money';
import { Calories } from '@/menu/components/PriceAndCalories';
import { useHasConnectorHours } from '@/menu/hooks/menuSwitches';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import type { Item } from '@/menu/model/menuObject';
import { convertModActionsToSelections, getItemModifiers } from '@/menu/model/product/startingSelections';
import { useEnergyFormatters } from '@/menu/nutrition/energyFormatters';
import { vibrateHeavily } from '@/platform/device/vibration';
import Picture from '@/ui/picture/Picture';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box, HStack, Icon, Pressable, Text } from '@/universal-components';

const Card = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  gap: '3',
  width: 268,
  p: '3',
  bg: 'token.background-pattern',
  borderRadius: 12,
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  _pressed: { bg: 'token.background-hover' },
});

/**
 * Gives the calories alone, or calories and joules in one message when the nutrition flag is on.
 */
function useEnergyText(
  calories: number | null | undefined,
  { formatCalories, formatJoules }: ReturnType<typeof useEnergyFormatters>,
) {
  const { formatMessage } = useIntl();
  const calorieText = formatCalories(calories, 'calories');
  const hasConnectorHours = useHasConnectorHours();
  const showsJoules = useFlag(LaunchDarklyFlag.ENABLE_EU_NUTRITION_DISPLAY);
  // An empty calorie text is returned as it is, which lets the card hide the energy together with
  // the dot before it.
  if (!showsJoules || !calorieText) return calorieText;
  // With connector hours, a calorie count of 0 is treated like a missing one and gives no joules.
  // Without them, formatJoules gets whatever value there is.
  const joules = hasConnectorHours && !calories ? undefined : formatJoules(calories);
  return formatMessage({ id: 'euNutritionValues' }, { calories: calorieText, joules });
}

interface UpsellItemProps {
  item: Item;
  /** It has just been taken, and leaves the row in a moment. */
  isAdded: boolean;
  addToCard: (item: Item) => void;
}

export function UpsellItem({ item, isAdded, addToCard }: UpsellItemProps) {
  const { formatMessage } = useIntl();
  const { logORXEvent } = useMParticleContext();
  const { formatCurrencyForLocale } = useUIContext();
  const { pricingFunction } = useMenuOptionsContext();
  const formatters = useEnergyFormatters();
  const { _id: id } = item;
  // Falls back to an empty string, because the messages, the picture's alt text and the event all
  // use the name.
  const itemName = item.name?.locale ?? '';
  // With the defaults, some of which cost extra.
  const cents = pricingFunction(item, 1, convertModActionsToSelections(getItemModifiers(item)));
  const price = formatCurrencyForLocale(cents);
  const calories = item.nutrition?.calories;
  const energy = useEnergyText(calories, formatters);
  // Formats the calories anew and doesn't reuse the energy text, so joules stay out of the
  // accessibility text even where the card shows them.
  const details = formatMessage(
    { id: 'upsellItemLabel' },
    { itemName, calories: formatters.formatCalories(calories), price },
  );

  // An effect event reads the values of the latest render, so the effect that calls it needn't
  // list name, ID or price as dependencies. The price is logged in dollars, while the card works
  // in cents.
  const logDisplay = useEffectEvent(() =>
    logORXEvent({
      name: CustomEventNames.UPSELL_DISPLAYED,
      type: EventTypes.Other,
      attributes: { name: itemName, sanityId: id, price: centsToDollars(cents) },
    }),
  );
  // The empty list ties the event to mounting: a later change of price or name doesn't log the
  // same card again.
  useEffect(() => logDisplay(), []);

  const add = () => {
    // The card stays on screen for a moment after it was taken, and a second tap in that time
    // would add the item twice.
    if (isAdded) return;
    // Not awaited, so the item is added without delay, and a phone that can't vibrate leaves only
    // a warning in the log.
    vibrateHeavily().catch(logFailure('The phone could not vibrate', 'warn'));
    addToCard(item);
  };

  return (
    <Card
      accessibilityHint={details}
      accessibilityLabel={formatMessage({ id: 'addItemLabel' }, { itemName })}
      onPress={add}
      role="button"
      testID="upsell-add-to-order-btn"
    >
      <Picture alt={itemName} height={60} image={item.image} objectFitContain width={60} />
      <Box accessibilityLabel={details} flex={1} role="group">
        <Text fontWeight="bold" numberOfLines={2} testID={`upsell-name-${id}`} variant="copyOne">
          {itemName}
        </Text>
        <HStack flexWrap="wrap" testID={`upsell-price-${id}`}>
          <Text testID={`upsell-price-text-${id}`} variant="copyTwo">
            {price}
          </Text>
          <Calories hideCalories={item.hideCalories || !energy}>
            <Text variant="copyTwo">{' • '}</Text>
            <Text testID={`upsell-calories-${id}`} variant="copyTwo">
              {energy}
            </Text>
          </Calories>
        </HStack>
      </Box>
      <Icon color="token.text-active" size="6" variant={isAdded ? 'check' : 'add'} />
    </Card>
  );
}
