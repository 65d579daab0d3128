import { useField, useFormikContext } from 'formik';
import { type ComponentProps, type ReactNode, useMemo } from 'react';
import { FormControl } from '../components';
import { addWithConfig } from '../config/withConfig';
import {
  FormikFormControlNameContextProvider,
  FormikFormControlStateContextProvider,
} from './formControlContexts';

export type FormikFormControlProps = ComponentProps<typeof FormControl> & {
  /** The form's field that this is about. */
  name: string;
  label?: ReactNode;
  helper?: ReactNode;
};

/** A field of a form with its label and messages. The controls inside it need no name of their own. */
function PlainFormikFormControl({
  name,
  label,
  helper,
  isDisabled: isSwitchedOff = false,
  children,
  ...props
}: FormikFormControlProps) {
  const [, { error, touched }] = useField(name);
  const { isSubmitting } = useFormikContext();
  const isInvalid = Boolean(touched && error);
  const isDisabled = isSubmitting || isSwitchedOff;
  // The controls inside are drawn again only when their state changes.
  const state = useMemo(() => ({ isInvalid, isDisabled }), [isInvalid, isDisabled]);
  return (
    <FormControl isInvalid={isInvalid} isDisabled={isDisabled} {...props}>
      <FormikFormControlNameContextProvider value={name}>
        <FormikFormControlStateContextProvider value={state}>
          {label && <FormControl.Label>{label}</FormControl.Label>}
          {children}
          {helper && <FormControl.HelperText>{helper}</FormControl.HelperText>}
          {isInvalid && <FormControl.ErrorMessage>{error}</FormControl.ErrorMessage>}
        </FormikFormControlStateContextProvider>
      </FormikFormControlNameContextProvider>
    </FormControl>
  );
}

export const FormikFormControl = addWithConfig(PlainFormikFormControl);
