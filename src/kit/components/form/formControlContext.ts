import { createContext, use } from 'react';
import { Platform } from 'react-native';
import { describeField } from '../../device/describeField';

export interface FormControlState {
  readonly isInvalid?: boolean;
  readonly isDisabled?: boolean;
  readonly isReadOnly?: boolean;
  readonly isRequired?: boolean;
}

interface FormControlValue extends FormControlState {
  readonly labelId?: string;
  /** The label's words. */
  readonly label?: string;
  setLabel?(label: string | undefined): void;
  readonly errorId?: string;
  /** The words of the error, while it is shown. */
  readonly error?: string;
  setError?(error: string | undefined): void;
}

export const FormControlContext = createContext<FormControlValue>({});

interface Field extends FormControlState {
  readonly accessibilityLabel?: string;
}

/** The field's states. Those that the field doesn't set itself come from the form control around it. */
export function useFieldStates(own: Field) {
  const around = use(FormControlContext);
  return {
    isInvalid: own.isInvalid ?? around.isInvalid ?? false,
    isDisabled: own.isDisabled ?? around.isDisabled ?? false,
    isReadOnly: own.isReadOnly ?? around.isReadOnly ?? false,
    isRequired: own.isRequired ?? around.isRequired ?? false,
  };
}

/** Names a field by the label in its form control. iOS doesn't support references to a label, so it gets the text. */
export function useFieldName(own: Field) {
  const { labelId, label } = use(FormControlContext);
  if (own.accessibilityLabel) return {};
  return Platform.OS === 'ios' ? { accessibilityLabel: label } : { 'aria-labelledby': labelId };
}

/** Ties a field to the error in its form control. */
export function useFieldError() {
  const { isInvalid, errorId, error } = use(FormControlContext);
  return isInvalid && errorId ? describeField(errorId, error) : undefined;
}
