/*
 * Asks for the date of birth in one of two ways, chosen by the type of the form's `dob` value: a
 * string gets a single masked text input, an object gets three separate parts. Both read and write
 * the same Formik field and take their legal hint from `useLoyaltyContent`. The form's own error
 * only decides whether there is something to show, while the message itself is built again from
 * the value.
 */
import { useField, useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import type { DateOfBirth } from '@/core/forms/dateOfBirth';
import { useLocale } from '@/core/locale/intlContext';
import { TextInputMask } from '@/ui/inputs/TextInputMask';
import type { SignUpFormValues } from '../../../model/signUpForm';
import { getDobErrors, getLegacyDobErrors } from '../../../validation/dateOfBirthErrors';
import { FormikBirthdayInput } from './FormikBirthdayInput';
import { FieldContainer } from './signUpParts';
import { useLoyaltyContent } from './useLoyaltyContent';

const DIGIT = /\d/;
/**
 * Ten places, eight digits and two fixed slashes, as in 01/31/2000.
 */
const MASK = [DIGIT, DIGIT, '/', DIGIT, DIGIT, '/', DIGIT, DIGIT, DIGIT, DIGIT];

interface BirthdayFieldProps {
  isRequired?: boolean;
}

/** The older form: one text of month, day and year. */
function SingleBirthdayField({ isRequired }: BirthdayFieldProps) {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  const { birthdayLegalText } = useLoyaltyContent();
  // Typing the field as a string holds only because `BirthdayField` renders this component after
  // checking the type of `dob`.
  const [{ value }, { error, touched }, { setValue, setTouched }] = useField<string>('dob');
  return (
    <TextInputMask
      label={formatMessage({ id: 'dateOfBirth' })}
      required={isRequired}
      placeholder={formatMessage({ id: 'dateOfBirthFormat' })}
      mask={MASK}
      value={value}
      onChangeText={setValue}
      onBlur={() => setTouched(true)}
      hintMessage={birthdayLegalText}
      // Computed anew, because the form keeps errors as plain texts and this one may contain links.
      errorMessage={(touched && error && getLegacyDobErrors(value, formatMessage, region)) || undefined}
      keyboardType="number-pad"
      autoComplete="birthdate-full"
      testID="dateOfBirth"
    />
  );
}

function BirthdayInParts({ dob, isRequired }: BirthdayFieldProps & { dob: DateOfBirth }) {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  const { birthdayLegalText } = useLoyaltyContent();
  const { errors, touched, isSubmitting, setFieldValue, setFieldTouched } =
    useFormikContext<SignUpFormValues>();
  // Formik reads the dot in a name as a path, so typing a month changes `dob.month` and leaves the
  // other parts alone. The value stays an object, and `BirthdayField` keeps choosing this form.
  // `touched` is passed on rather than checked here, because `FormikBirthdayInput` holds the error
  // back itself.
  return (
    <FormikBirthdayInput
      {...dob}
      onChange={(part, text) => setFieldValue(`dob.${part}`, text)}
      onBlur={(part) => setFieldTouched(`dob.${part}`)}
      dobTouched={touched.dob}
      // Computed anew, because the form keeps errors as plain texts and this one may contain links.
      dobErrors={(errors.dob && getDobErrors(dob, formatMessage, region)) || undefined}
      disabled={isSubmitting}
      hintMessage={birthdayLegalText}
      isRequired={isRequired}
    />
  );
}

export function BirthdayField(props: BirthdayFieldProps) {
  const { dob } = useFormikContext<SignUpFormValues>().values;
  return (
    <FieldContainer>
      {typeof dob === 'string' ? (
        <SingleBirthdayField {...props} />
      ) : (
        <BirthdayInParts dob={dob} {...props} />
      )}
    </FieldContainer>
  );
}
