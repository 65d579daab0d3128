/*
 * Runs the form checks against tables of accepted and refused texts, then takes a date of birth
 * through both conversions. The last test feeds a hand-made schema to the error collector, so it
 * depends on no validation library.
 */
import { dobStringToObj, formatDateObject } from './dateOfBirth';
import {
  ALL_COUNTRIES_ZIP_CODE_REGEX,
  COUNTRY_BASED_ZIP_CODE_REGEX,
  isEmailValid,
  isNameInputValid,
} from './fieldChecks';
import { getFormErrorsForStruct } from './getFormErrorsForStruct';

// Outer spaces are trimmed before the match, inner ones are refused. The domain needs at least two
// parts with a character in each, which rules out "example" and "example..com".
test.each([
  ['ada@example.com', true],
  [' ada.b+c@mail.example.co.uk ', true],
  ['ada@example', false],
  ['ada@example..com', false],
  ['ada@@example.com', false],
  ['a da@example.com', false],
  ['', false],
])('the e-mail address %j is valid: %s', (text, valid) => {
  expect(isEmailValid(text)).toBe(valid);
});

test.each([
  ['Zoë O’Neil-Tremblay Jr.', true],
  ['李小龍', true],
  ['<b>Ada</b>', false],
  ['Ada 2', false],
  ['  ', false],
])('the name %j is valid: %s', (text, valid) => {
  expect(isNameInputValid(text)).toBe(valid);
});

test.each([
  ['USA', '90210', true],
  ['USA', '90210-1234', true],
  ['USA', 'M5V 2T6', false],
  ['CAN', 'M5V 2T6', true],
  ['CAN', 'M5V2T6', true],
  ['CAN', 'D5V 2T6', false],
  ['GBR', 'SW1A 1AA', true],
  ['CHE', '8001', true],
  ['DEU', '10115', true],
])('in %s the postal code %s is valid: %s', (country, code, valid) => {
  expect(COUNTRY_BASED_ZIP_CODE_REGEX[country]?.test(code)).toBe(valid);
  // Only valid codes are tried on the joined pattern, since it accepts any country's form: "M5V
  // 2T6" fails for the USA but matches there through Canada's part.
  if (valid) expect(ALL_COUNTRIES_ZIP_CODE_REGEX.test(code)).toBe(true);
});

test('a date of birth survives the way to the server and back, a missing one stays empty', () => {
  const date = { year: '1990', month: '04', day: '09' };
  const none = { year: '', month: '', day: '' };
  // Single digits are padded, so month "4" and day "9" become "04" and "09".
  expect(formatDateObject({ ...date, month: '4', day: '9' })).toBe('1990-04-09');
  expect(dobStringToObj('1990-04-09')).toEqual(date);
  expect(formatDateObject(none)).toBe('');
  expect(dobStringToObj('0000-00-00')).toEqual(none);
});

test('the later of two failures of a field gives its message', () => {
  const failures = [
    { type: 'empty' as const, path: ['email'] },
    { type: 'odd' as const, path: ['email', 'domain'] },
    { type: 'empty' as const, path: ['name'] },
  ];
  const validate = (values: string) => (values ? undefined : { errors: failures });
  const getErrors = getFormErrorsForStruct(
    { validate },
    { empty: 'nameRequiredError', odd: 'notValidEmailError' },
  );
  // Only the first step of a path names the field, so both e-mail failures land on `email` and the
  // later entry overwrites the earlier. Without a `formatMessage` the bare message ids come back.
  expect(getErrors('')).toEqual({ email: 'notValidEmailError', name: 'nameRequiredError' });
  expect(getErrors('all fine')).toEqual({});
});
