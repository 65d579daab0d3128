import { type RefObject, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

type TextField = RefObject<TextInputInstance | null>;

/** The form's text fields, for moving from one to the next. */
export function useTextFields() {
  // Written inside the record, these would be lost to the compiler's memoisation.
  const name = useRef<TextInputInstance>(null);
  const email = useRef<TextInputInstance>(null);
  const phoneNumber = useRef<TextInputInstance>(null);
  const zipcode = useRef<TextInputInstance>(null);
  const fields = { name, email, phoneNumber, zipcode };
  return {
    fields,
    /** Takes the guest to the first of these fields, in the form's order. */
    focusFirst: (names: readonly string[]) =>
      Object.entries(fields)
        .find(([name]) => names.includes(name))?.[1]
        .current?.focus(),
  };
}

export type TextFields = ReturnType<typeof useTextFields>['fields'];

/** Lets the return key go on to the next field, or close the keyboard where there is none. */
export const returnTo = (next?: TextField) =>
  next
    ? ({
        enterKeyHint: 'next',
        submitBehavior: 'submit',
        onSubmitEditing: () => next.current?.focus(),
      } as const)
    : ({ enterKeyHint: 'done' } as const);
