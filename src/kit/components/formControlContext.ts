import { createContext, use } from 'react';

export interface FormControlState {
  readonly isInvalid?: boolean;
  readonly isDisabled?: boolean;
  readonly isReadOnly?: boolean;
  readonly isRequired?: boolean;
  /** Ties the label to its field for screen readers. */
  readonly labelId?: string;
}

export const FormControlContext = createContext<FormControlState>({});

/** A field's own states; what it isn't told it takes from the form control around it. */
export function useFieldStates(own: FormControlState) {
  const around = use(FormControlContext);
  return {
    isInvalid: own.isInvalid ?? around.isInvalid ?? false,
    isDisabled: own.isDisabled ?? around.isDisabled ?? false,
    isReadOnly: own.isReadOnly ?? around.isReadOnly ?? false,
    isRequired: own.isRequired ?? around.isRequired ?? false,
    labelId: around.labelId,
  };
}
