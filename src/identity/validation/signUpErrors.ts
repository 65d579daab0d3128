/*
 * Builds the validator of the sign-up form and can reduce its errors to plain strings. The outer
 * call fixes language, region and phone mode; the inner one checks a set of values and may run
 * many times, as it keeps nothing between calls. The checks don't stop at the first failure, so
 * several fields can report at once, and an empty object means that the form is valid.
 */
import type { IntlShape } from 'react-intl';
import { isEmailValid } from '@/core/forms/fieldChecks';
import { getPhoneNumberErrorMessage, isPhoneNumberValid } from '@/core/forms/phoneNumber';
import type { Region } from '@/core/locale/localeTables';
import type { SignUpFormValues } from '../model/signUpForm';
import { type FieldError, getDobErrors, getLegacyDobErrors } from './dateOfBirthErrors';

export type SignUpErrors = Partial<Record<keyof SignUpFormValues, FieldError>>;

interface Rules {
  formatMessage: IntlShape['formatMessage'];
  region: Region;
  /** Takes any 5 to 15 digits for a phone number. */
  simpleValidation: boolean;
}

/** Returns the form's validator. Valid fields are missing from its result. */
export const validateSignupFormError =
  ({ formatMessage, region, simpleValidation }: Rules) =>
  async (values: SignUpFormValues): Promise<SignUpErrors> => {
    const { name, email, phoneNumber, dob, country, agreesToTermsOfService } = values;
    const errors: SignUpErrors = {};

    if (!agreesToTermsOfService) {
      errors.agreesToTermsOfService = formatMessage({ id: 'agreeToTermsOfServiceError' });
    }
    // Spaces alone count as missing.
    if (!name.trim()) errors.name = formatMessage({ id: 'nameRequiredError' });
    // The required message goes first, so ' ' isn't called malformed, while 'ada@' is.
    if (!email.trim()) errors.email = formatMessage({ id: 'emailRequiredError' });
    else if (!isEmailValid(email)) errors.email = formatMessage({ id: 'notValidEmailError' });

    // The number is optional, so an empty one skips the check.
    if (phoneNumber) {
      const { valid, error } = await isPhoneNumberValid({ phoneNumber, country: region, simpleValidation });
      if (!valid) errors.phoneNumber = getPhoneNumberErrorMessage(error, formatMessage);
    }
    // The date comes as one string or as separate parts, and each form has its own reader. Both
    // return null when there is nothing to report.
    const dobError =
      typeof dob === 'string'
        ? getLegacyDobErrors(dob, formatMessage, region)
        : getDobErrors(dob, formatMessage, region);
    if (dobError) errors.dob = dobError;
    if (country === '') errors.country = formatMessage({ id: 'countryRequiredError' });
    return errors;
  };

/** The messages as plain texts, for forms and reports that can't hold links. */
export const toErrorTexts = (
  errors: Partial<Record<string, FieldError>>,
  formatMessage: IntlShape['formatMessage'],
) =>
  Object.fromEntries(
    Object.entries(errors).map(([field, error]) => [
      field,
      typeof error === 'string' ? error : formatMessage({ id: 'invalidDateOfBirthProvided' }),
    ]),
  );
