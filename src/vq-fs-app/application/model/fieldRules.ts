import { CANADIAN_POSTAL_CODE } from '@/core/forms/fieldChecks';
import { now } from '@/core/time/clock';
import { getCopy, interpolate } from '../../copy/copy';
import { CANADA, type KycAddress, mapKycApplicationDataToKycAddress } from './kycAddress';

export interface ValidationResult {
  isValid: boolean;
  validationError?: string;
}

export interface InputTextState extends ValidationResult {
  value: string;
}

/** Valid, so that no error shows before the applicant has typed. */
export const initialInputTextState: InputTextState = { value: '', isValid: true };

const VALID: ValidationResult = { isValid: true, validationError: undefined };
const invalid = (validationError?: string): ValidationResult => ({ isValid: false, validationError });

const LONGEST_NAME = 60;
const ADULT_AGE = 18;
const EARLIEST_YEAR = 1900;
/** Nine digits and two hyphens. */
export const SIN_LENGTH = 11;

export const nonNumRegExp = /\D/;
const forbiddenAddressCharactersRegExp = /[!$%^*=<>]/;
export const forbiddenNameCharactersRegExp = /[\^!?.,`~#$&@%*=+”_/\\<>:;|(){}[\]"0123456789]/;

const listCharacters = ({ source }: RegExp) => source.replace(/[\\[\]]/g, '');
export const forbiddenAddressCharacters = listCharacters(forbiddenAddressCharactersRegExp);
export const forbiddenNameCharacters = listCharacters(forbiddenNameCharactersRegExp);

const LETTERS = 'A-Za-zÀ-ÖØ-öø-ÿū';
// Each repetition starts with a separator. That avoids catastrophic backtracking on long names.
const namePattern = new RegExp(`^[${LETTERS}][${LETTERS}'\`]*(?:[ -][${LETTERS}'\`]+)*$`);

export const validateNumber = (text: string, minimum: number, maximum: number) =>
  text !== '' && !nonNumRegExp.test(text) && Number(text) >= minimum && Number(text) <= maximum;

export const isValidName = (text: string) => namePattern.test(text);
export const validateNameForbiddenCharacters = isValidName;

/** `companion` is the other name: the two share one limit. */
export function validateName(value: string, companion = '') {
  const copy = getCopy().validation;
  if (value.length < 2) return invalid(copy.characterMinCountError);
  if (!isValidName(value)) return invalid(copy.nameTextError);
  return (value + companion).length > LONGEST_NAME ? invalid(copy.characterMaximumCountError) : VALID;
}

export const validateEmployerName = (name: string) =>
  name.length > LONGEST_NAME ? invalid(getCopy().validation.employerNameMaxChar) : VALID;

const calendarDate = (year: string, month: string, day: string) =>
  new Date(Number(year), Number(month) - 1, Number(day));

export const validateFullDate = (date: Date) => !Number.isNaN(date.getTime());

export const validateMonth = (month: string) =>
  validateNumber(month, 1, 12) ? VALID : invalid(getCopy().dateOfBirth.monthTextError);

export function validateYear(year: string, day: string, month: string, today = now()) {
  const comesOfAge = calendarDate(String(Number(year) + ADULT_AGE), month, day);
  const isAdult =
    validateFullDate(comesOfAge) &&
    validateNumber(year, EARLIEST_YEAR, today.getFullYear() - ADULT_AGE) &&
    comesOfAge <= today;
  return isAdult ? VALID : invalid(getCopy().dateOfBirth.yearTextError);
}

export const validateDOBDate = (day: string, month: string, year: string) =>
  calendarDate(year, month, day).getDate() === Number(day)
    ? VALID
    : invalid(getCopy().dateOfBirth.dateTextError);

/** The field's next state, with the digits grouped in threes as they are typed. */
export function validateSin(text: string): InputTextState {
  if (Number.isNaN(Number.parseInt(text, 10))) return initialInputTextState;
  if (text.length <= 9) return { value: text.match(/\d{3}(?=\d{2,3})|\d+/g)?.join('-') ?? '', isValid: true };
  const value = text.slice(0, SIN_LENGTH);
  return value.length === SIN_LENGTH
    ? { value, isValid: true }
    : { value, ...invalid(getCopy().SignupDebitTaxInformationScreen.invalidSin) };
}

/** True when the text holds none. */
export const validateAddressForbiddenCharacters = (text: string) =>
  !forbiddenAddressCharactersRegExp.test(text);

export const isPOBox = (text: string) => /\b(p.o. box|po box|rte|route|case postale|cp)\b/i.test(text);

function validateAddressText(text: string, isWellFormed = true) {
  const copy = getCopy().addressInput;
  if (!isWellFormed || !validateAddressForbiddenCharacters(text)) return invalid(copy.invalidFormatError);
  return isPOBox(text) ? invalid(copy.POboxesError) : VALID;
}

const required = () => invalid(getCopy().addressInput.requiredFieldError);

/** What ends the building's number. In Québec that is a comma: "1488, boul. de l'Assomption". */
export const NUMBER_END = / ?, ?| /;

export function validateAddressLine1(line: string) {
  const [buildingNumber, street] = line.split(NUMBER_END);
  return line ? validateAddressText(line, Boolean(buildingNumber && street)) : required();
}

export const validateAddressLine2 = (line: string) => validateAddressText(line);

export const validateCity = (city: string) => (city ? validateAddressText(city) : required());

export function validateProvince(province: string) {
  if (!province) return invalid();
  return validateAddressForbiddenCharacters(province)
    ? VALID
    : invalid(
        interpolate(getCopy().addressInput.provinceCharactersError, {
          characters: forbiddenAddressCharacters,
        }),
      );
}

export function validatePostalCode(code: string, country: string) {
  if (!code) return required();
  return validateAddressText(code, country === CANADA ? CANADIAN_POSTAL_CODE.test(code) : code.length >= 3);
}

export const validateCountry = (code: string) => (code ? VALID : invalid());

const REQUIRED_FIELDS = ['buildingNumber', 'city', 'country', 'postalCode', 'province', 'street'] as const;

export const validateAddress = (address?: Partial<KycAddress>): address is KycAddress =>
  REQUIRED_FIELDS.every((field) => address?.[field]);

/** Unlike `validateAddress`, accepts missing fields. Only empty ones are errors. */
export const validateAddressIsValid = (address: Partial<KycAddress>) =>
  REQUIRED_FIELDS.every((field) => address[field] !== '');

export const isAddressDataValid = (address?: Partial<KycAddress>): address is KycAddress =>
  validateAddress(address) &&
  validateAddressForbiddenCharacters(Object.values(mapKycApplicationDataToKycAddress(address)).join(','));
