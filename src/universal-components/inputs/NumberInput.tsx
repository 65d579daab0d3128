import { type ComponentProps, useState } from 'react';
import { HStack } from '../components';
import { addWithConfig } from '../config/withConfig';
import { IconButton } from './IconButton';
import { Input } from './Input';
import { useBoundedNumberState } from './useBoundedNumberState';
import { useMeasure0ChWidth } from './useMeasure0ChWidth';

export type NumberInputProps = Omit<
  ComponentProps<typeof Input>,
  'value' | 'defaultValue' | 'onChangeText' | 'onChange'
> & {
  value?: number;
  defaultValue?: number;
  onChangeValue?: (value: number) => void;
  min?: number;
  max?: number;
  /** What one press of a button adds or takes away. */
  step?: number;
};

/** Room for the digits, the padding and the caret. */
const fieldWidth = (digits: number, digitWidth: number) => Math.max(digits, 2) * digitWidth + 44;

/** A whole number that is typed, or changed by the buttons beside it. */
function PlainNumberInput({
  value,
  defaultValue = 0,
  onChangeValue,
  min = 0,
  max = Number.MAX_SAFE_INTEGER,
  step = 1,
  onBlur,
  ...props
}: NumberInputProps) {
  const [number, setNumber] = useBoundedNumberState({ value, defaultValue, onChangeValue, min, max });
  // What stands in the field while the guest types, which may not be a number within the bounds yet.
  const [draft, setDraft] = useState<string>();
  const [digitWidth, measure] = useMeasure0ChWidth();
  const text = draft ?? String(number);
  const isLocked = props.isDisabled || props.isReadOnly;
  const type = (typed: string) => {
    const digits = typed.replace(/\D/g, '');
    setDraft(digits);
    if (digits) setNumber(Number(digits));
  };
  const change = (by: number) => {
    setDraft(undefined);
    setNumber(number + by);
  };
  return (
    <HStack alignItems="center" space="2">
      {measure}
      <IconButton
        variant="outline"
        iconName="remove"
        aria-hidden
        focusable={false}
        isDisabled={isLocked || number <= min}
        onPress={() => change(-step)}
      />
      <Input
        inputMode="numeric"
        textAlign="center"
        fontVariant={['tabular-nums']}
        px="2"
        width={fieldWidth(text.length, digitWidth)}
        {...props}
        value={text}
        onChangeText={type}
        onBlur={(event) => {
          setDraft(undefined);
          onBlur?.(event);
        }}
      />
      <IconButton
        variant="outline"
        iconName="add"
        aria-hidden
        focusable={false}
        isDisabled={isLocked || number >= max}
        onPress={() => change(step)}
      />
    </HStack>
  );
}

export const NumberInput = addWithConfig(PlainNumberInput);
