import type { InputTextState, ValidationResult } from '../../model/fieldRules';

export interface AddressFieldState extends InputTextState {
  isTouched: boolean;
}

export type Validator = (value: string) => ValidationResult;

export const createInitialInitialInputState = (
  value = '',
  { validator, optional = false }: { validator?: Validator; optional?: boolean } = {},
): AddressFieldState => ({
  ...(validator?.(value) ?? { isValid: true }),
  isTouched: value !== '' || optional,
  value,
});

/** Sets the value without marking the field as touched, so that no error shows yet. */
export const updateInput = (
  field: AddressFieldState,
  value: string,
  validator?: Validator,
): AddressFieldState => ({
  ...field,
  ...validator?.(value),
  value,
});

export const changeInput = (
  field: AddressFieldState,
  value: string,
  validator?: Validator,
): AddressFieldState => ({
  ...updateInput(field, value, validator),
  isTouched: true,
});

/** Whether the field is shown as valid. */
export const isValid = (field: AddressFieldState) => !field.isTouched || field.isValid;
