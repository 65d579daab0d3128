import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

type TextField = 'name' | 'email' | 'phoneNumber' | 'zipcode';

/** The form's text fields, for moving from one to the next. */
export function useTextFields() {
  // Declared one by one, because the React Compiler can't memoise `useRef` calls inside an object.
  const name = useRef<TextInputInstance>(null);
  const email = useRef<TextInputInstance>(null);
  const phoneNumber = useRef<TextInputInstance>(null);
  const zipcode = useRef<TextInputInstance>(null);
  const fields = { name, email, phoneNumber, zipcode };
  return {
    /** The props with which the return key goes on to the next field, or closes the keyboard after the last. */
    textField: (field: TextField, next?: TextField) => ({
      ref: fields[field],
      enterKeyHint: next ? ('next' as const) : ('done' as const),
      submitBehavior: next && ('submit' as const),
      onSubmitEditing: next && (() => fields[next].current?.focus()),
    }),
    /** Takes the guest to the first of these fields, in the form's order. */
    focusFirst: (names: readonly string[]) =>
      Object.entries(fields)
        .find(([name]) => names.includes(name))?.[1]
        .current?.focus(),
  };
}
