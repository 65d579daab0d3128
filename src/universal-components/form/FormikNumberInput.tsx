import { addWithConfig } from '../config/withConfig';
import { NumberInput, type NumberInputProps } from '../inputs/NumberInput';
import { useFormikFormControlState, usePropsWithFormikFormControlName } from './formControlContexts';
import { useBoundField } from './useBoundField';

export type FormikNumberInputProps = NumberInputProps & {
  name?: string;
  /** `isDisabled` must be set here; elsewhere it has no effect. */
  numberInputProps?: NumberInputProps;
};

function PlainFormikNumberInput(given: FormikNumberInputProps) {
  const { name, numberInputProps = {}, ...props } = usePropsWithFormikFormControlName(given);
  const { value, isInvalid, touchAndSetValue } = useBoundField<number>(name);
  const around = useFormikFormControlState();
  return (
    <NumberInput
      value={value}
      {...numberInputProps}
      {...props}
      isDisabled={numberInputProps.isDisabled ?? around.isDisabled}
      isInvalid={isInvalid || around.isInvalid}
      onChangeValue={touchAndSetValue}
    />
  );
}

export const FormikNumberInput = addWithConfig(PlainFormikNumberInput);
