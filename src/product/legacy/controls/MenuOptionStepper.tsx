/*
 * Shows an option whose modifiers form a scale, as one line with minus and plus. The number input
 * works on the modifier's place in the list, while the guest reads a name for that place; a change
 * hands the new place to the caller, who turns it into a modifier.
 */
import { useIntl } from 'react-intl';
import type { ItemOption } from '@/menu/model/menuObject';
import { curriedModifierMultiplierNameFromIndex } from '@/menu/model/product/modifiers';
import { NumberInput } from '@/ui/inputs/NumberInput';
import { incrementorStyleProps } from '../../customization/controls/incrementorStyleProps';
import { MenuLineItem, ModifierPrice, useShowsOptionCalories } from './MenuLineItem';

interface MenuOptionStepperProps {
  name: string;
  imageDescription?: string | null;
  calories?: string;
  price?: number;
  /** The place of the chosen modifier among the option's. */
  index: number;
  /**
   * Without an option there are no names to look up, and the place itself is shown as a number.
   */
  itemOption?: ItemOption;
  max?: number;
  onChange: (index: number) => void;
}

const roomForWords = () => ({ width: '32', maxWidth: '32', mx: '0' });

export function MenuOptionStepper({
  name,
  imageDescription,
  calories,
  price,
  index,
  itemOption,
  max,
  onChange,
}: MenuOptionStepperProps) {
  const { formatMessage } = useIntl();
  const showsCalories = useShowsOptionCalories();
  const shownValue = itemOption ? curriedModifierMultiplierNameFromIndex(itemOption)(index) : index;
  // Unless `max` is given, the last place is the limit: four modifiers allow 0 to 3. An empty list
  // would give -1, which is raised to 0. The price goes below the line, and only if it isn't zero.
  return (
    <MenuLineItem
      name={name}
      testID={name}
      imageDescription={imageDescription}
      details={showsCalories ? calories : undefined}
      bottomContent={price ? <ModifierPrice price={price} /> : undefined}
      indicator={
        <NumberInput
          testID={`item-quantity-${name}`}
          hideNumberInput
          value={index}
          displayedValue={shownValue}
          max={max ?? Math.max(0, (itemOption?.options?.length ?? 0) - 1)}
          screenReaderTextOverride={`${formatMessage({ id: 'quantityOf' }, { name })}, ${shownValue}`}
          decrementAriaLabel={formatMessage({ id: 'decrementName' }, { name })}
          incrementAriaLabel={formatMessage({ id: 'incrementName' }, { name })}
          incrementorStyleProps={incrementorStyleProps}
          displayValueStyleProps={roomForWords}
          onChange={onChange}
        />
      }
    />
  );
}
