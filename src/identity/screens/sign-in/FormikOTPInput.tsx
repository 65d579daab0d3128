import type { FieldInputProps } from 'formik';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { TextInput, type TextInputProps } from '@/ui/inputs/TextInput';

const StyledInput = TextInput.withConfig({
  height: '50px',
  width: 'full',
  textAlign: 'center',
  fontWeight: 'bold',
  fontSize: 'xl',
  letterSpacing: 4,
  placeholderTextColor: 'transparent',
  _disabled: { opacity: 0.5 },
});

export interface FormikOTPInputProps extends TextInputProps {
  field: Pick<FieldInputProps<string>, 'name' | 'value'>;
  form: { isSubmitting: boolean; submitForm: () => Promise<unknown> };
  setFieldValue: (name: string, value: string) => Promise<unknown>;
  /** Sends the form with the last digit. */
  submitOnFill: boolean;
  otpCodeLength: number;
}

/** The field of a one-time code. What can't be a part of it is dropped. */
export function FormikOTPInput({
  field: { name, value },
  form: { isSubmitting, submitForm },
  setFieldValue,
  submitOnFill,
  otpCodeLength,
  ...props
}: FormikOTPInputProps) {
  const { formatMessage } = useIntl();

  // The form sends the values that it last drew, so the typed code is sent only once it is among them.
  const [codeToSend, setCodeToSend] = useState<string>();
  const canSend = codeToSend !== undefined && codeToSend === value;
  const send = useEffectEvent(() => {
    setCodeToSend(undefined);
    submitForm();
  });
  useEffect(() => {
    if (canSend) send();
  }, [canSend]);

  const handleChange = (text: string) => {
    if (text.length > otpCodeLength || /[^0-9]/.test(text)) return;
    setFieldValue(name, text);
    setCodeToSend(submitOnFill && !isSubmitting && text.length === otpCodeLength ? text : undefined);
  };
  return (
    <StyledInput
      label={formatMessage({ id: 'validationCode' })}
      required
      value={value}
      onChangeText={handleChange}
      keyboardType="number-pad"
      // Phones offer the code from the message above the keyboard.
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
      testID="OTP-code-input"
      {...props}
    />
  );
}
