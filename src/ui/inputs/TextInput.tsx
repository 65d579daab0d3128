import type { ComponentProps, ReactNode, Ref } from 'react';
import type { HostInstance } from 'react-native';
import { addWithConfig, Box, FormControl, Input } from '@/universal-components';
import { getRequiredLabel } from './requiredLabel';

export type TextInputProps = ComponentProps<typeof Input> & {
  label?: string;
  /** Marks the label. */
  required?: boolean;
  /** Shown while there is no error. */
  hintMessage?: string;
  errorMessage?: ReactNode;
  /** Lies over the field's right end. */
  endIcon?: ReactNode;
  labelProps?: ComponentProps<typeof FormControl.Label>;
  /** The box around the field, to scroll to. */
  wrapperRef?: Ref<HostInstance>;
};

function PlainTextInput({
  label,
  required,
  hintMessage,
  errorMessage,
  endIcon,
  labelProps,
  wrapperRef,
  ...props
}: TextInputProps) {
  const hint = errorMessage ? '' : hintMessage;
  const labelText = label && getRequiredLabel(label, required);
  return (
    <FormControl isInvalid={Boolean(errorMessage)} m="0">
      {labelText ? <FormControl.Label {...labelProps}>{labelText}</FormControl.Label> : null}
      <Box ref={wrapperRef} position="relative" mb={hint ? '1' : '0'}>
        <Input accessibilityLabel={labelText} {...props} />
        {endIcon && (
          <Box position="absolute" right="$3" height="100%" justifyContent="center" pointerEvents="box-none">
            {endIcon}
          </Box>
        )}
      </Box>
      {hint ? (
        <FormControl.HelperText m="0" p="0">
          {hint}
        </FormControl.HelperText>
      ) : null}
      <FormControl.ErrorMessage m="0" p="0">
        {errorMessage}
      </FormControl.ErrorMessage>
    </FormControl>
  );
}

/** A field of one line with its label, and a hint or an error below it. */
export const TextInput = addWithConfig(PlainTextInput);
