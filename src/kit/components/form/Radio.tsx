/*
 * Provides radio buttons and the group that holds their one chosen value. The group shares the
 * value and its setter through a context, and each radio compares its own value with it. Choosing
 * one therefore turns the others off without any message between them.
 */
import { createContext, use } from 'react';
import type { ViewProps } from 'react-native';
import type { WithKit } from '../../bindKit';
import type { Styled } from '../../kitCore';
import { useControllableState } from '../../useControllableState';
import { Choice, type ChoiceProps } from './Choice';
import { useFieldStates } from './formControlContext';

interface Group {
  readonly value: string;
  setValue(value: string): void;
}

const RadioGroupContext = createContext<Group | null>(null);

export type RadioProps = ChoiceProps & { value: string };

/** One of the choices of a radio group. */
export function Radio({ kit, value, icon, ...props }: WithKit<RadioProps>) {
  // Null outside a group: the radio then stays off, and a press does nothing.
  const group = use(RadioGroupContext);
  const { isInvalid, isDisabled } = useFieldStates(props);
  return (
    <Choice
      {...props}
      kit={kit}
      name="Radio"
      icon={icon ?? <kit.Box size="50%" rounded="full" bg="kit.accent" />}
      isChecked={group?.value === value}
      isInvalid={isInvalid}
      isDisabled={isDisabled}
      onPress={() => group?.setValue(value)}
    />
  );
}

export type RadioGroupProps = Styled<ViewProps> & {
  name?: string;
  value?: string;
  defaultValue?: string;
  onChange?: (value: string) => void;
};

export function RadioGroup({
  kit,
  name,
  value,
  defaultValue = '',
  onChange,
  ...props
}: WithKit<RadioGroupProps>) {
  // A press can change the choice but not clear it, as a radio only ever sets its own value.
  const [chosen, setValue] = useControllableState({ value, defaultValue, handleValueChange: onChange });
  return (
    <RadioGroupContext value={{ value: chosen, setValue }}>
      <kit.VStack accessibilityRole="radiogroup" {...props} />
    </RadioGroupContext>
  );
}
