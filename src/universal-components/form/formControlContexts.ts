import { createContext, use } from 'react';

export interface FormikFormControlState {
  readonly isInvalid: boolean;
  readonly isDisabled: boolean;
}

const NameContext = createContext('');
const StateContext = createContext<FormikFormControlState>({ isInvalid: false, isDisabled: false });

export const FormikFormControlNameContextProvider = NameContext.Provider;
export const FormikFormControlStateContextProvider = StateContext.Provider;

/** The state of the form control around a field; neither invalid nor disabled outside of one. */
export const useFormikFormControlState = () => use(StateContext);

/** A field's props with its name, which it takes from the form control around it unless it has one. */
export function usePropsWithFormikFormControlName<Props extends { name?: string }>(props: Props) {
  const nameAround = use(NameContext);
  return { ...props, name: props.name ?? nameAround };
}
