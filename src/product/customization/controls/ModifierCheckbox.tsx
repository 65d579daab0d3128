/*
 * Draws a modifier as a checkbox whose two states are options with the multipliers 1 and 0.
 * Ticking or clearing it swaps the selected option for the other one.
 */
import { Checkbox } from '@/universal-components';
import {
  getSingleSelectedOption,
  transformSelectedOptionToSelections,
} from '../../model/modifiers/modifierGroups';
import { getModifierOptionMultiplier } from '../../model/modifiers/modifierKinds';
import { ModifierListItem } from './ModifierListItem';
import { type ModifierControlProps, useLogChoice, useSurcharge } from './modifierControl';

export function ModifierCheckbox({
  modifier,
  selections,
  onSelectionsChange,
  selectedItem,
}: ModifierControlProps) {
  const logChoice = useLogChoice(modifier);
  // Asked below for the option with multiplier 1, so the surcharge of ticking the box shows even
  // while it is clear.
  const getSurcharge = useSurcharge(selectedItem, modifier);
  const chosen = getSingleSelectedOption(selections);
  const isChecked = getModifierOptionMultiplier(chosen) === 1;
  // Gives undefined when the modifier has no option with that multiplier.
  const findByMultiplier = (multiplier: number) =>
    modifier.options?.find((each) => getModifierOptionMultiplier(each) === multiplier);

  // Shared by the row and the box. A ticked box looks for multiplier 0 and a clear one for 1.
  const toggle = () => {
    const target = findByMultiplier(isChecked ? 0 : 1);
    // Without a matching option, nothing is changed or logged.
    if (!target) return;
    // The new selections are built from the target alone, not merged into the old ones.
    onSelectionsChange(transformSelectedOptionToSelections(target));
    logChoice(target);
  };

  const name = `checkbox-${modifier.name?.locale}`;
  return (
    <ModifierListItem
      content={modifier}
      selectedOption={chosen}
      surcharge={getSurcharge(findByMultiplier(1))}
      isListItemClickable
      hasOwnControl
      onListItemClick={toggle}
      controls={
        <Checkbox
          testID="modifier-checkbox-control"
          isChecked={isChecked}
          onChange={toggle}
          value={name}
          accessibilityLabel={name}
        />
      }
    />
  );
}
