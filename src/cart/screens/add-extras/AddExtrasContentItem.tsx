/*
 * Draws one extra as a product row with either a checkbox or a stepper. The section's limit
 * decides which: with a limit the guest picks a quantity, without one the extra is simply in or
 * out. Both controls report the new quantity through onChange and keep none themselves, so the row
 * changes only when the parent passes new values.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { NumberInput } from '@/ui/inputs/NumberInput';
import type { ContentImage } from '@/ui/picture/imageAsset';
import { ProductListItem } from '@/ui/product-list/ProductListItem';
import { Checkbox } from '@/universal-components';

export const AddExtraItemControlType = { NUMBER_INPUT: 0, CHECKBOX: 1 } as const;

interface AddExtrasContentItemProps {
  itemName: string;
  itemCalories?: string;
  itemPrice?: number;
  itemImage?: ContentImage | null;
  /** The quantity chosen. */
  index: number;
  /**
   * Read by the checkbox alone; the stepper goes by index.
   */
  isInCart: boolean;
  onChange: (quantity: number) => void;
  /**
   * The most this option may reach at present. Only the stepper uses it, and it can equal the
   * current quantity when the section is full.
   */
  max: number;
  /** The section's. Without one, an extra is taken once or not at all. */
  maxAmount?: number | null;
}

/**
 * Handed to the stepper as a function, so the colour of border and icon can follow whether a
 * button is disabled.
 */
function stepperLook({ disabled }: { disabled: boolean }) {
  const color = disabled ? 'token.icon-disabled' : 'token.text-active';
  return { variant: 'ghost' as const, borderColor: color, _icon: { size: 'xs', color } };
}

export function AddExtrasContentItem({
  itemName: name,
  itemCalories,
  itemPrice,
  itemImage,
  index,
  isInCart,
  onChange,
  max,
  maxAmount,
}: AddExtrasContentItemProps) {
  const { formatMessage } = useIntl();
  const hidesCalories = useFlag(LaunchDarklyFlag.HIDE_UI_CALORIES);
  // Both null and 0 lead to the checkbox.
  const controlType = maxAmount ? AddExtraItemControlType.NUMBER_INPUT : AddExtraItemControlType.CHECKBOX;
  // The image travels as a JSON string; a missing one is passed on as it is. Calories are dropped
  // when the flag hides them, whatever the caller sent.
  const productProps = {
    name,
    image: itemImage && JSON.stringify(itemImage),
    price: itemPrice,
    calories: hidesCalories ? undefined : itemCalories,
  };

  if (controlType === AddExtraItemControlType.CHECKBOX) {
    // Sends 1 or 0 outright, not a step up or down. The row's own press uses the same function, so
    // the guest can tap anywhere on it.
    const toggle = () => onChange(isInCart ? 0 : 1);
    const checkbox = (
      <Checkbox
        accessibilityLabel={name}
        isChecked={isInCart}
        name={`checkbox-${name}`}
        onChange={toggle}
        testID="extra-content-item-checkbox"
        value={`checkbox-${name}`}
      />
    );
    return (
      <ProductListItem
        controls={checkbox}
        hasOwnControl
        isClickable
        onProductClick={toggle}
        productProps={productProps}
      />
    );
  }
  const stepper = (
    <NumberInput
      ariaLabel={name}
      decrementAriaLabel={formatMessage({ id: 'decrementName' }, { name })}
      displayedValue={index}
      hideNumberInput
      incrementAriaLabel={formatMessage({ id: 'incrementName' }, { name })}
      incrementorStyleProps={stepperLook}
      max={max}
      onChange={onChange}
      testID="extra-content-item-number-input"
      value={index}
    />
  );
  return <ProductListItem controls={stepper} productProps={productProps} />;
}
