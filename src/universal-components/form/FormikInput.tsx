import { addWithConfig } from '../config/withConfig';
import { Input, type InputProps } from '../inputs/Input';
import { usePropsWithFormikFormControlName } from './formControlContexts';
import { useBoundField } from './useBoundField';

export type FormikInputProps = InputProps & { name?: string; inputProps?: InputProps };

function PlainFormikInput(given: FormikInputProps) {
  const { name, inputProps, ...props } = usePropsWithFormikFormControlName(given);
  const { value, isInvalid, setValue, touch } = useBoundField<string>(name);
  return (
    <Input
      value={value}
      isInvalid={isInvalid}
      {...inputProps}
      {...props}
      onChangeText={setValue}
      onBlur={touch}
    />
  );
}

export const FormikInput = addWithConfig(PlainFormikInput);
