import type { ComponentProps } from 'react';
import { addWithConfig } from '../config/withConfig';
import { TextArea } from '../inputs/TextArea';
import { usePropsWithFormikFormControlName } from './formControlContexts';
import { useBoundField } from './useBoundField';

type TextAreaProps = ComponentProps<typeof TextArea>;

export type FormikTextAreaProps = TextAreaProps & { name?: string; textAreaProps?: TextAreaProps };

function PlainFormikTextArea(given: FormikTextAreaProps) {
  const { name, textAreaProps, ...props } = usePropsWithFormikFormControlName(given);
  const { value, isInvalid, setValue, touch } = useBoundField<string>(name);
  return (
    <TextArea
      value={value}
      isInvalid={isInvalid}
      {...textAreaProps}
      {...props}
      onChangeText={setValue}
      onBlur={touch}
    />
  );
}

export const FormikTextArea = addWithConfig(PlainFormikTextArea);
