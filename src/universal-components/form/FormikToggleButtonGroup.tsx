import { addWithConfig } from '../config/withConfig';
import { ToggleButtonGroup, type ToggleButtonGroupProps } from '../inputs/ToggleButtonGroup';
import { useFormikFormControlState, usePropsWithFormikFormControlName } from './formControlContexts';
import { useBoundField } from './useBoundField';

export type FormikToggleButtonGroupProps = ToggleButtonGroupProps & {
  name?: string;
  toggleButtonGroupProps?: Partial<ToggleButtonGroupProps>;
};

function PlainFormikToggleButtonGroup(given: FormikToggleButtonGroupProps) {
  const { name, toggleButtonGroupProps = {}, ...props } = usePropsWithFormikFormControlName(given);
  const { value, isInvalid, setValue } = useBoundField<string>(name);
  const around = useFormikFormControlState();
  return (
    <ToggleButtonGroup
      value={value}
      isDisabled={around.isDisabled}
      isInvalid={isInvalid || around.isInvalid}
      onChangeValue={setValue}
      {...toggleButtonGroupProps}
      {...props}
    />
  );
}

export const FormikToggleButtonGroup = addWithConfig(PlainFormikToggleButtonGroup);
