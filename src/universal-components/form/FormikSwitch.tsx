import type { ComponentProps } from 'react';
import { addWithConfig } from '../config/withConfig';
import { Switch } from '../inputs/Switch';
import { usePropsWithFormikFormControlName } from './formControlContexts';
import { useBoundField } from './useBoundField';

type SwitchProps = ComponentProps<typeof Switch>;

export type FormikSwitchProps = SwitchProps & { name?: string; switchProps?: SwitchProps };

function PlainFormikSwitch(given: FormikSwitchProps) {
  const { name, switchProps, ...props } = usePropsWithFormikFormControlName(given);
  const { value, isInvalid, touchAndSetValue } = useBoundField<boolean | undefined>(name);
  return (
    <Switch
      isChecked={Boolean(value)}
      aria-invalid={isInvalid}
      onToggle={() => touchAndSetValue(!value)}
      {...props}
      {...switchProps}
    />
  );
}

export const FormikSwitch = addWithConfig(PlainFormikSwitch);
