import { Checkbox, type CheckboxProps } from '../checkbox/Checkbox';
import { addWithConfig } from '../config/withConfig';
import { usePropsWithFormikFormControlName } from './formControlContexts';
import { useBoundChoice } from './useBoundField';

export type FormikCheckboxProps = CheckboxProps & { checkboxProps?: CheckboxProps };

function PlainFormikCheckbox(given: FormikCheckboxProps) {
  const { name, checkboxProps, children, ...props } = usePropsWithFormikFormControlName(given);
  const { value, hasError, choose, onBlur } = useBoundChoice<boolean>(name);
  return (
    <Checkbox
      isChecked={Boolean(value)}
      value={String(value)}
      isInvalid={hasError}
      onChange={choose}
      onBlur={onBlur}
      {...props}
      {...checkboxProps}
    >
      {children}
    </Checkbox>
  );
}

export const FormikCheckbox = addWithConfig(PlainFormikCheckbox);
