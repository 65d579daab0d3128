/*
 * Validates the account form field by field and merges the results into one object. The validator
 * picks the checks whose fields are switched on, hands each the same form data and waits for them
 * together. A check answers with an empty object or with its own single key, so their order
 * doesn't matter and none overwrites another.
 */
import type { IntlShape } from 'react-intl';
import type { DateOfBirth } from '@/core/forms/dateOfBirth';
import { COUNTRY_BASED_ZIP_CODE_REGEX, isEmailValid, isNameInputValid } from '@/core/forms/fieldChecks';
import { getPhoneNumberErrorMessage, isPhoneNumberValid } from '@/core/forms/phoneNumber';
import type { Region } from '@/core/locale/localeTables';
import { isUserCountryUSA } from '../model/userInfoForm';
import { type FieldError, getDobErrors, getLegacyDobErrors } from './dateOfBirthErrors';
import { isRequired, validationConfig } from './fieldRequirements';

interface CheckedValues {
  email: string;
  name: string;
  phoneNumber: string;
  dob: DateOfBirth | string;
  isoCountryCode: string;
  zipcode: string;
}

type Errors = Partial<Record<keyof CheckedValues, FieldError>>;

interface Check {
  formData: CheckedValues;
  formatMessage: IntlShape['formatMessage'];
  region: Region;
  simpleValidation?: boolean;
}

/**
 * The text is trimmed only to choose the message: ' ' is reported as missing and 'a@' as
 * malformed.
 */
export function validateEmail({ formData: { email }, formatMessage }: Check): Errors {
  if (isEmailValid(email)) return {};
  return { email: formatMessage({ id: email.trim() ? 'notValidEmailError' : 'emailRequiredError' }) };
}

/**
 * A name can be present and still fail, as 'R2' does, so the two cases have separate messages.
 */
export function validateName({ formData: { name }, formatMessage }: Check): Errors {
  if (isNameInputValid(name)) return {};
  return { name: formatMessage({ id: name.trim() ? 'notValidNameError' : 'nameRequiredError' }) };
}

export async function validatePhoneNumber({
  formData: { phoneNumber },
  formatMessage,
  region,
  simpleValidation,
}: Check): Promise<Errors> {
  // An empty number passes here unless the region requires one. A number that was typed is checked
  // in either case.
  if (!phoneNumber && !isRequired(validationConfig.phoneNumber.required, region)) return {};
  const { valid, error } = await isPhoneNumberValid({ phoneNumber, country: region, simpleValidation });
  return valid ? {} : { phoneNumber: getPhoneNumberErrorMessage(error, formatMessage) };
}

export function validateDateOfBirth({ formData: { dob }, formatMessage, region }: Check): Errors {
  const error =
    typeof dob === 'string'
      ? getLegacyDobErrors(dob, formatMessage, region)
      : getDobErrors(dob, formatMessage, region);
  // A null answer becomes an empty object, so no dob key reaches the merged errors.
  return error ? { dob: error } : {};
}

export function validateZipCode({
  formData: { zipcode, isoCountryCode },
  formatMessage,
  region,
}: Check): Errors {
  // The country picks the wording: USA gives 'zipCodeInvalid', any other 'postalCodeInvalid'.
  const word = isUserCountryUSA(isoCountryCode) ? 'zipCode' : 'postalCode';
  // Whether a code is needed depends on the region, but its format depends on the country chosen
  // in the form.
  if (!zipcode) {
    return isRequired(validationConfig.zipcode.required, region)
      ? { zipcode: formatMessage({ id: `${word}RequiredError` }) }
      : {};
  }
  // Trimming and upper case come before the match, so 'h3b 1h2' is tested as 'H3B 1H2'. A country
  // without a pattern accepts any code.
  const isValid = COUNTRY_BASED_ZIP_CODE_REGEX[isoCountryCode]?.test(zipcode.trim().toUpperCase()) ?? true;
  return isValid ? {} : { zipcode: formatMessage({ id: `${word}Invalid` }) };
}

/**
 * The keys are looked up in myAccountFieldsVariations and differ from the form's names: 'phone'
 * reports under phoneNumber and 'zip' under zipcode. A key that the variations don't know turns
 * its check off without an error.
 */
export const allValidationMethods = {
  email: validateEmail,
  name: validateName,
  phone: validatePhoneNumber,
  dob: validateDateOfBirth,
  zip: validateZipCode,
};

interface Rules extends Pick<Check, 'formatMessage' | 'region'> {
  /** The fields that the form shows. */
  myAccountFieldsVariations: Partial<Record<string, boolean>>;
  simplePhoneValidation?: boolean;
}

/** Gives the validator of the account form. */
export const getFormErrors =
  ({ myAccountFieldsVariations, simplePhoneValidation, ...rules }: Rules) =>
  async (formData: CheckedValues): Promise<Errors> => {
    // A flag that is missing counts as off. The phone check gives a promise, the others plain
    // objects.
    const checks = Object.entries(allValidationMethods)
      .filter(([field]) => myAccountFieldsVariations[field])
      .map(([, validate]) => validate({ ...rules, formData, simpleValidation: simplePhoneValidation }));
    // Promise.all takes promises and plain objects alike. If the phone check rejects, the whole
    // validation rejects. With no checks the result is an empty object.
    return Object.assign({}, ...(await Promise.all(checks)));
  };
