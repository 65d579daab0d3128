import type { ComponentProps, ReactNode } from 'react';
import { FormControl } from '@/universal-components';
import { InputMessage } from './InputMessage';
import { useIdCounter } from './useIdCounter';

export type FieldSetProps = Omit<ComponentProps<typeof FormControl>, 'children'> & {
  label?: ReactNode;
  children?: ReactNode;
  disabled?: boolean;
  /** Shown while there is no error. */
  hintMessage?: string;
  /** Marks the group; the text itself is the caller's to show. */
  errorMessage?: string;
  messageId?: string;
  /** Of the message line. */
  testID?: string;
};

/** Several inputs under one label, with one message line below them. */
export function FieldSet({
  label,
  children,
  disabled,
  hintMessage,
  errorMessage,
  messageId,
  testID,
  ...props
}: FieldSetProps) {
  const ownId = useIdCounter('fieldset-message');
  const id = messageId ?? ownId;
  const description = { 'aria-describedby': id };
  return (
    <FormControl width="100%" p="0" m="0" role="group" accessibilityLabel="group" {...description} {...props}>
      <FormControl.Label color={disabled ? 'token.text-disabled' : undefined}>{label}</FormControl.Label>
      {children}
      <InputMessage id={id} disabled={disabled} hasError={Boolean(errorMessage)} testID={testID}>
        {errorMessage ? undefined : hintMessage}
      </InputMessage>
    </FormControl>
  );
}
