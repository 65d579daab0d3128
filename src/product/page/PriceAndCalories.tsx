/*
 * Shows the price and calories under the product's name, without the guest's modifications or the
 * quantity. On a static menu the price is left out, and with it the bullet that separates the two.
 */
import { useEffect } from 'react';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { Calories } from '@/menu/components/PriceAndCalories';
import { useMenuCalories } from '@/menu/nutrition/useMenuCalories';
import { Header, Text } from '@/universal-components';
import { useProductPrice } from '../hooks/useProductPrice';
import { useShowStaticMenu } from '../hooks/useShowStaticMenu';
import { computeProductCalories } from '../model/facts/productCalories';
import { useProductWizardContext } from '../productWizardContext';

const PriceAndCaloriesText = Header.withConfig({
  variant: 'headerTwo',
  width: 'full',
  color: 'token.text-default',
  textAlign: 'center',
  textTransform: 'capitalize',
  marginBottom: '1',
});

/** Of one unit as it usually comes. What the guest's choices make of both stands at the foot of the page. */
export function PriceAndCalories() {
  const { selectedProduct } = useProductWizardContext();
  const showStaticMenu = useShowStaticMenu();
  const hasCalories = useFlag(LaunchDarklyFlag.ENABLE_CALORIES_CALCULATOR);
  const { formatCalories } = useMenuCalories();
  const { formattedProductPrice } = useProductPrice();
  // Computed from the product alone and not from the user's selections. With the flag off or
  // calories hidden, 0 is formatted, as hooks below still need a value.
  const calories = formatCalories(
    hasCalories && !selectedProduct.hideCalories ? computeProductCalories(selectedProduct) : 0,
  );

  // Runs after the first render and again when the formatted text changes, such as after a change
  // of product. An empty text sends no event.
  useEffect(() => {
    if (calories) emitEvent(AppEventName.MENU_ITEM_CALORIES_LOADED);
  }, [calories]);

  return (
    <PriceAndCaloriesText>
      {!showStaticMenu && (
        <Text variant="copyOne" bold testID="product-total-price">
          {formattedProductPrice}
        </Text>
      )}
      {hasCalories && (
        <Calories hideCalories={selectedProduct.hideCalories}>
          <Text variant="copyOne" testID="product-total-calories">
            {showStaticMenu ? calories : ` • ${calories}`}
          </Text>
        </Calories>
      )}
    </PriceAndCaloriesText>
  );
}
