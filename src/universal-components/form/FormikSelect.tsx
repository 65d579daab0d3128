import { addWithConfig } from '../config/withConfig';
import { Select, type SelectProps } from '../inputs/Select';
import { usePropsWithFormikFormControlName } from './formControlContexts';
import { useBoundChoice } from './useBoundField';

export type FormikSelectProps = SelectProps & { name?: string; selectProps?: SelectProps };

function PlainFormikSelect(given: FormikSelectProps) {
  const { name, selectProps, children, ...props } = usePropsWithFormikFormControlName(given);
  const { value, isInvalid, choose, onBlur } = useBoundChoice<string>(name);
  return (
    <Select
      selectedValue={value}
      isInvalid={isInvalid}
      onValueChange={choose}
      onBlur={onBlur}
      {...selectProps}
      {...props}
    >
      {children}
    </Select>
  );
}

export const FormikSelect = Object.assign(addWithConfig(PlainFormikSelect), { Item: Select.Item });
