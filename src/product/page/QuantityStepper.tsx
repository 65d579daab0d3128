/*
 * Shows a plus and minus control for the quantity, with a caption under items labelled per person.
 * It keeps no state: the caller passes the quantity and receives changes through onChange, so the
 * caller must pass the new number back for it to be shown.
 */
import { useIntl } from 'react-intl';
import { MIN_CART_QUANTITY } from '@/cart/model/cartQuantity';
import { type Combo, type Item, isItem } from '@/menu/model/menuObject';
import { NumberInput } from '@/ui/inputs/NumberInput';
import { Box, Text } from '@/universal-components';
import { incrementorStyleProps } from '../customization/controls/incrementorStyleProps';

const NumberInputWrapper = Box.withConfig({ flexShrink: 0 });

export const displayValueStyleProps = () => ({
  bg: 'transparent',
  height: '8',
  width: '8',
  minWidth: '8',
  mx: '0',
});

interface QuantityStepperProps {
  product: Item | Combo;
  quantity: number;
  /**
   * The caller's upper limit; the lower one is fixed at MIN_CART_QUANTITY.
   */
  max: number;
  onChange: (quantity: number) => void;
}

/** How many of the product go into the cart. */
export function QuantityStepper({ product, quantity, max, onChange }: QuantityStepperProps) {
  const { formatMessage } = useIntl();
  // The isItem test narrows the union before labelAsPerPerson is read, so combos get no caption.
  return (
    <NumberInputWrapper>
      <NumberInput
        testID="product-quantity"
        value={quantity}
        displayedValue={quantity}
        hideNumberInput
        min={MIN_CART_QUANTITY}
        max={max}
        onChange={onChange}
        decrementAriaLabel={formatMessage({ id: 'decreaseQuantity' })}
        incrementAriaLabel={formatMessage({ id: 'increaseQuantity' })}
        incrementorStyleProps={incrementorStyleProps}
        displayValueStyleProps={displayValueStyleProps}
      />
      {isItem(product) && product.labelAsPerPerson && (
        <Text variant="copyTwo" textAlign="center">
          {formatMessage({ id: 'people' })}
        </Text>
      )}
    </NumberInputWrapper>
  );
}
