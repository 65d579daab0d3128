/*
 * Draws the phone number input of the form, with one translated text as both label and
 * placeholder. The field's name is set on the surrounding control, not on the input.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { FormikFormControl, FormikInput } from '@/universal-components';
import { FieldContainer } from './signUpParts';

/** Further props are those of the input. */
type PhoneNumberFieldProps = ComponentProps<typeof FormikInput> & {
  hintMessage?: string;
  isRequired?: boolean;
};

/**
 * The remaining props are spread last on the input, so a caller can replace its defaults, such as
 * the keyboard.
 */
export function PhoneNumberField({ hintMessage, isRequired = false, ...props }: PhoneNumberFieldProps) {
  const label = useIntl().formatMessage({ id: 'phoneNumber' });
  return (
    <FieldContainer>
      <FormikFormControl name="phoneNumber" label={label} isRequired={isRequired} helper={hintMessage}>
        <FormikInput
          placeholder={label}
          autoCorrect={false}
          autoComplete="tel"
          keyboardType="phone-pad"
          testID="signup-phone-input"
          {...props}
        />
      </FormikFormControl>
    </FieldContainer>
  );
}
