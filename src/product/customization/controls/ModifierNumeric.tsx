/*
 * Shows a group as one row with a stepper that moves through the multipliers of its options. The
 * stepper knows only numbers, while the selections hold options, so the code translates both ways:
 * from the chosen option to its multiplier for display, and from the new multiplier to selections
 * in `step`.
 */
import { ValueStepper } from '@/universal-components';
import {
  getModifierOptionMultipliers,
  getSingleSelectedOption,
  transformSelectedValueToSelections,
} from '../../model/modifiers/modifierGroups';
import { ModifierListItem } from './ModifierListItem';
import { type ModifierControlProps, useLogChoice } from './modifierControl';

const button = { width: '9', height: '9', _icon: { size: 'xs' } };
const label = { width: '8', height: '12', mx: '1', alignItems: 'center', justifyContent: 'center' } as const;

export function ModifierNumeric({ modifier, selections, onSelectionsChange }: ModifierControlProps) {
  const logChoice = useLogChoice(modifier);
  const modifiers = modifier.options ?? [];
  const chosen = getSingleSelectedOption(selections);
  const steps = getModifierOptionMultipliers(modifiers);
  // Relies on `steps` having one entry for each option, in the same order. Without a chosen option
  // `findIndex` gives -1, and the stepper gets no value.
  const value = steps[modifiers.findIndex(({ _key }) => _key === chosen?._key)]?.value;

  const step = (multiplier: number) => {
    const changed = transformSelectedValueToSelections(modifiers, multiplier);
    onSelectionsChange(changed);
    // The log needs an option, but the stepper gives a number, so the option is read back from the
    // new selections. If they hold none, the change is still handed up but not logged.
    const reported = getSingleSelectedOption(changed);
    if (reported) logChoice(reported);
  };

  return (
    <ModifierListItem
      content={modifier}
      selectedOption={chosen}
      controls={
        <ValueStepper
          testID="modifier-number-input"
          accessibilityLabel={modifier.name?.locale ?? ''}
          options={steps}
          value={value}
          onChangeValue={step}
          space="0"
          _decrementButton={button}
          _incrementButton={button}
          _selectedOptionLabel={label}
        />
      }
    />
  );
}
