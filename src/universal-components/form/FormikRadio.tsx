import type { ComponentProps } from 'react';
import { addWithConfig, withConfig } from '../config/withConfig';
import { Radio } from '../inputs/Radio';
import { usePropsWithFormikFormControlName } from './formControlContexts';
import { useBoundField } from './useBoundField';

type RadioGroupProps = ComponentProps<typeof Radio.Group>;

export type FormikRadioGroupProps = RadioGroupProps & { radioGroupProps?: RadioGroupProps };

export function FormikRadioGroup(given: FormikRadioGroupProps) {
  const { name, radioGroupProps, ...props } = usePropsWithFormikFormControlName(given);
  const { value, setValue } = useBoundField<string>(name);
  return <Radio.Group name={name} value={value} onChange={setValue} {...radioGroupProps} {...props} />;
}

/** The library's radio button, in a group that belongs to a field. */
export const FormikRadio = Object.assign(withConfig(Radio, {}), { Group: addWithConfig(FormikRadioGroup) });
