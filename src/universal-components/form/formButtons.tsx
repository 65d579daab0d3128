/*
 * Submit and reset buttons that act on the Formik form around them, so both must be rendered
 * inside one. Each runs the form's own action first and the caller's `onPress` after it.
 */
import { useFormikContext } from 'formik';
import type { ComponentProps } from 'react';
import { Button } from '../button/Button';
import { addWithConfig } from '../config/withConfig';

export type FormButtonProps = ComponentProps<typeof Button>;

/**
 * Without `isDisabled` the button is disabled while the form submits; an explicit false asks
 * `Button` to stay pressable even then.
 */
function SubmitButton({ isDisabled, onPress, children, ...props }: FormButtonProps) {
  const { isSubmitting, handleSubmit } = useFormikContext();
  return (
    <Button
      isLoading={isSubmitting}
      isDisabled={isDisabled ?? isSubmitting}
      isPressableWhileLoading={isDisabled === false}
      onPress={(event) => {
        handleSubmit();
        onPress?.(event);
      }}
      {...props}
    >
      {children}
    </Button>
  );
}

/**
 * A caller's `isDisabled` arrives with the spread props, after the submitting check, and so
 * replaces it.
 */
function ResetButton({ onPress, children, ...props }: FormButtonProps) {
  const { isSubmitting, resetForm } = useFormikContext();
  return (
    <Button
      isDisabled={isSubmitting}
      onPress={(event) => {
        resetForm();
        onPress?.(event);
      }}
      {...props}
    >
      {children}
    </Button>
  );
}

export const FormikSubmitButton = addWithConfig(SubmitButton);
export const FormikResetButton = addWithConfig(ResetButton);
