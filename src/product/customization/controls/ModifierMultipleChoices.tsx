/*
 * Lets the guest spread a limited number of units over the options of one group, with a number
 * input for each option. The selections are a record by option key, owned by the parent. A change
 * hands up a copy of that record with one entry replaced, then logs the option. What is left of
 * the group's maximum is worked out again at each render and limits the inputs together.
 */
import { useIntl } from 'react-intl';
import type { ItemOptionModifier } from '@/menu/model/menuObject';
import { NumberInput } from '@/ui/inputs/NumberInput';
import { ListItemGroup } from '@/ui/product-list/ListItemGroup';
import { toChosenModifier } from '../../model/modifiers/modifierGroups';
import { incrementorStyleProps } from './incrementorStyleProps';
import { ModifierListItem } from './ModifierListItem';
import { type ModifierControlProps, useLogChoice } from './modifierControl';

export function ModifierMultipleChoices({ modifier, selections, onSelectionsChange }: ModifierControlProps) {
  const { formatMessage } = useIntl();
  const logChoice = useLogChoice(modifier);
  const amount = modifier.maxAmount ?? 0;
  // With an amount of 6 and quantities of 2 and 1, this leaves 3. A group without a maximum starts
  // from 0, so its inputs cannot go up.
  const remaining = Object.values(selections).reduce((left, { quantity }) => left - quantity, amount);

  const setQuantity = (option: ItemOptionModifier, quantity: number) => {
    // A quantity of 0 is handed up under its key like any other. No entry is taken out here.
    onSelectionsChange({ ...selections, [option._key]: toChosenModifier(option, quantity) });
    logChoice(option);
  };

  const toRow = (option: ItemOptionModifier) => {
    // The own quantity is already subtracted from `remaining`, so it is added back for the input's
    // maximum. With 2 of its own and 3 remaining, an option can go up to 5. Once nothing remains,
    // each input can only go down.
    const own = selections[option._key]?.quantity ?? 0;
    const name = option.name?.locale;
    return (
      <ModifierListItem
        key={option._key}
        content={option}
        controls={
          <NumberInput
            testID="modifier-number-input"
            value={own}
            max={own + remaining}
            isReadOnly
            onChange={(quantity) => setQuantity(option, quantity)}
            ariaLabel={formatMessage({ id: 'modifierQuantity' }, { name })}
            decrementAriaLabel={formatMessage({ id: 'modifierDecrement' }, { name })}
            incrementAriaLabel={formatMessage({ id: 'modifierIncrement' }, { name })}
            incrementorStyleProps={incrementorStyleProps}
          />
        }
      />
    );
  };

  return (
    <ListItemGroup
      testID="modifier-multiple-choices"
      subHeader={formatMessage(
        { id: 'chooseItemAmount' },
        { amount, itemName: modifier.name?.locale, remaining, isExact: modifier.minAmount === amount },
      )}
      items={modifier.options?.map(toRow)}
    />
  );
}
