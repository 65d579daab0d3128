/*
 * Ties one text input to one field of a Formik form. What is typed passes through the mask into
 * the form, then to the caller's `onChangeText`, and a check follows once typing has paused. The
 * input shows the form's value, so characters the mask refuses never stay in it.
 */
import type { FormikProps } from 'formik';
import { memo, useEffect, useMemo } from 'react';
import { debounce } from '@/core/utils/general';
import { applyMask, type Mask } from '@/ui/inputs/mask';
import { TextInput, type TextInputProps } from '@/vq-design-system/src/components/inputs/TextInput';

type ControlledTextInputProps = TextInputProps & {
  control: Pick<
    FormikProps<unknown>,
    'getFieldProps' | 'setFieldValue' | 'registerField' | 'unregisterField'
  >;
  name: string;
  /** The field's own check, which gives its error. */
  rules?: (text: string) => string | undefined;
  /** Checks the named fields again, once typing has paused. */
  trigger?: (names: string[]) => void;
  additionallyValidate?: readonly string[];
  triggerDebounce?: number;
  mask?: Mask;
};

export const ControlledTextInput = memo(function ControlledTextInput({
  control: { getFieldProps, setFieldValue, registerField, unregisterField },
  name,
  rules,
  trigger,
  additionallyValidate = [],
  triggerDebounce = 300,
  mask,
  onChangeText,
  ...props
}: ControlledTextInputProps) {
  const checkSoon = useMemo(() => trigger && debounce(trigger, triggerDebounce), [trigger, triggerDebounce]);
  // The cleanup drops a waiting check when the input goes away or the debounced function is
  // replaced.
  useEffect(() => checkSoon?.cancel, [checkSoon]);
  // Registers again whenever `rules` changes, so a stable function saves work.
  useEffect(() => {
    registerField(name, { validate: rules });
    return () => unregisterField(name);
  }, [name, rules, registerField, unregisterField]);

  const change = (typed: string) => {
    const text = mask ? applyMask(typed, mask) : typed;
    // `false` keeps Formik from validating at each keystroke; `checkSoon` does it later.
    setFieldValue(name, text, false);
    onChangeText?.(text);
    checkSoon?.([name, ...additionallyValidate]);
  };
  return <TextInput {...props} value={String(getFieldProps(name).value ?? '')} onChangeText={change} />;
});
