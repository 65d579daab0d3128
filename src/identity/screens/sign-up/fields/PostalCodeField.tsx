/*
 * Draws the postal code input and adapts its label, keyboard and input properties to the country.
 * It reads the country from the form's values, so choosing another one there changes the field at
 * once.
 */
import { useFormikContext } from 'formik';
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { ISOs, postalCodeInputProperties, postalCodeStringLocaleKey } from '@/core/locale/countryCodes';
import { FormikFormControl, FormikInput } from '@/universal-components';
import type { SignUpFormValues } from '../../../model/signUpForm';
import { FieldContainer } from './signUpParts';

type PostalCodeFieldProps = ComponentProps<typeof FormikInput> & { isRequired?: boolean };

/** Asks for what the chosen country calls a postal code. */
export function PostalCodeField({ isRequired = false, ...props }: PostalCodeFieldProps) {
  const { formatMessage } = useIntl();
  const { country } = useFormikContext<SignUpFormValues>().values;
  // A country without an entry in the table falls back to the general label.
  const label = formatMessage({ id: postalCodeStringLocaleKey[country] ?? 'postalCode' });
  // The order of the input's props matters: the country's properties come first, the fixed ones
  // may replace them, and the caller's win over both.
  return (
    <FieldContainer>
      <FormikFormControl name="zipcode" label={label} isRequired={isRequired}>
        <FormikInput
          {...postalCodeInputProperties[country]}
          keyboardType={country === ISOs.USA ? 'number-pad' : 'default'}
          autoCapitalize="characters"
          autoCorrect={false}
          autoComplete="postal-code"
          testID="signup-zipcode-input"
          {...props}
        />
      </FormikFormControl>
    </FieldContainer>
  );
}
