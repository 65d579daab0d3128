/*
 * Provides a checkbox that works alone or in a group. Alone, it goes by its own props. In a group,
 * the list of chosen values is shared through a context, and a checkbox is on while its `value` is
 * in that list. The drawing and the press are left to `Choice`.
 */
import { createContext, use } from 'react';
import type { ViewProps } from 'react-native';
import type { WithKit } from '../../bindKit';
import { type Styled, useColor } from '../../kitCore';
import { useControllableState } from '../../useControllableState';
import { Glyph } from '../Glyph';
import { Choice, type ChoiceProps } from './Choice';
import { useFieldError, useFieldStates } from './formControlContext';

export type CheckboxProps = ChoiceProps & {
  /** Names the checkbox in its group. */
  value?: string;
  name?: string;
  isChecked?: boolean;
  defaultIsChecked?: boolean;
  onChange?: (isChecked: boolean) => void;
};

interface Group {
  readonly values: readonly string[];
  setValues(values: string[]): void;
}

const CheckboxGroupContext = createContext<Group | null>(null);

export function Checkbox({
  kit,
  value = '',
  isChecked,
  defaultIsChecked,
  onChange,
  icon,
  ...props
}: WithKit<CheckboxProps>) {
  const group = use(CheckboxGroupContext);
  // Inside a group `isChecked` isn't read; the list alone decides.
  const [isOn, setIsOn] = useControllableState({
    value: group ? group.values.includes(value) : isChecked,
    defaultValue: defaultIsChecked ?? false,
    handleValueChange: onChange,
  });
  const { isInvalid, isDisabled, isReadOnly } = useFieldStates(props);
  const fieldError = useFieldError();
  const markColor = useColor(kit, 'kit.onAccent');
  const toggle = () => {
    // A read-only checkbox still takes the press, so the press has to be dropped here.
    if (isReadOnly) return;
    setIsOn(!isOn);
    // `isOn` is still the state from before the press. With `['a', 'b']`, pressing `a` gives
    // `['b']`, and pressing it again gives `['b', 'a']`: the order is that of choosing. A new
    // array is built each time, and the group's own is left as it was.
    group?.setValues(isOn ? group.values.filter((other) => other !== value) : [...group.values, value]);
  };
  return (
    <Choice
      {...fieldError}
      {...props}
      kit={kit}
      name="Checkbox"
      icon={icon ?? <Glyph name="check" color={markColor} />}
      isChecked={isOn}
      isInvalid={isInvalid}
      isDisabled={isDisabled}
      onPress={toggle}
    />
  );
}

export type CheckboxGroupProps = Styled<ViewProps> & {
  value?: string[];
  defaultValue?: string[];
  onChange?: (values: string[]) => void;
};

export function CheckboxGroup({
  kit,
  value,
  defaultValue = [],
  onChange,
  ...props
}: WithKit<CheckboxGroupProps>) {
  const [values, setValues] = useControllableState({ value, defaultValue, handleValueChange: onChange });
  return (
    <CheckboxGroupContext value={{ values, setValues }}>
      <kit.VStack role="group" {...props} />
    </CheckboxGroupContext>
  );
}
