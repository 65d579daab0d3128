/*
 * Checks the sign-up validator together with the birthday, word list and region rules it builds
 * on, using the real English messages. The birthday rules compare with today, so the clock is
 * frozen before each test. The brand is shared, mutable state, which is why it is put back after
 * each test.
 */
import { createIntl } from 'react-intl';
import { settings } from '@/core/config/settings';
import messages from '@/core/locale/messages/en';
import type { SignUpFormValues } from '../model/signUpForm';
import { AgeLimitMessage } from './AgeLimitMessage';
import { getDobErrors, getLegacyDobErrors } from './dateOfBirthErrors';
import { isFieldRequired, validationConfig } from './fieldRequirements';
import { formatListOfWords, JoinType } from './listOfWords';
import { toErrorTexts, validateSignupFormError } from './signUpErrors';

const { formatMessage } = createIntl({ locale: 'en', messages });
const noDate = { year: '', month: '', day: '' };
/**
 * Parts stay as typed, without padding: '2000-2-29' gives month '2'. A part that is absent becomes
 * an empty string.
 */
const dateOf = (text: string) => {
  const [year = '', month = '', day = ''] = text.split('-');
  return { year, month, day };
};

// Months count from zero, so this is noon on 15 June 2026, the day that the birthday cases are
// measured against.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) }));
afterEach(() => {
  jest.useRealTimers();
  settings.brand = 'vq';
});

/**
 * A form that passes as it stands. Each case overrides a few values, so an error can only come
 * from those.
 */
const complete: SignUpFormValues = {
  email: 'ada@example.com',
  name: 'Ada',
  phoneNumber: '',
  zipcode: '',
  dob: noDate,
  country: 'CAN',
  agreesToTermsOfService: true,
  wantsPromotionalEmails: false,
};

// Each row holds the changed values, the exact errors and, optionally, the phone mode. The match
// is exact, so one extra error fails the row. An empty string as dob takes the legacy path and
// passes like the empty parts.
it.each<[Partial<SignUpFormValues>, object, { simpleValidation?: boolean }?]>([
  [{}, {}],
  [{}, {}, { simpleValidation: true }],
  [
    { agreesToTermsOfService: false, name: '  ', email: ' ', country: '' },
    {
      agreesToTermsOfService: messages.agreeToTermsOfServiceError,
      name: messages.nameRequiredError,
      email: messages.emailRequiredError,
      country: messages.countryRequiredError,
    },
  ],
  [{ email: 'ada@' }, { email: messages.notValidEmailError }],
  [{ phoneNumber: '416 555 0134' }, {}],
  [{ phoneNumber: '1' }, { phoneNumber: messages.phoneNumberTooShortError }],
  [{ phoneNumber: '12345' }, {}, { simpleValidation: true }],
  [{ dob: '' }, {}],
  [{ dob: '02/30/1990' }, { dob: messages.invalidDateOfBirthProvided }],
])('finds in the form with %j the errors %j', async (values, errors, { simpleValidation = false } = {}) => {
  // The validator awaits its phone check, so it runs on the real clock. No row depends on today:
  // 30 February is invalid in any year.
  jest.useRealTimers();
  const validate = validateSignupFormError({ formatMessage, region: 'CA', simpleValidation });
  expect(await validate({ ...complete, ...values })).toEqual(errors);
});

// Someone born on 2012-06-15 turns 14 on the frozen day and passes. Born on 1903-06-16 one is
// still 122, but a day earlier makes 123, which is refused. 2000 was a leap year and 2001 wasn't.
it.each([
  ['1990-04-31', 'invalidDateOfBirthProvided'],
  ['2001-02-29', 'invalidDateOfBirthProvided'],
  ['2000-2-29', null],
  ['2012-06-15', null],
  ['2026-06-16', 'futureDateOfBirthProvided'],
  ['1903-06-16', null],
  ['1903-06-15', 'invalidDateOfBirthProvided'],
  ['90-04-01', 'invalidDateOfBirthProvided'],
] as const)('answers a birthday on %s with %s', (text, id) => {
  const { year, month, day } = dateOf(text);
  // A null id stays null, which is also what both functions return for an accepted birthday.
  const expected = id && messages[id];
  expect(getDobErrors({ year, month, day }, formatMessage, 'CA')).toBe(expected);
  expect(getLegacyDobErrors(`${month}/${day}/${year}`, formatMessage, 'CA')).toBe(expected);
});

it('shows the rules to guests who are too young, but for one brand in Switzerland', () => {
  // One day short of 14 on the frozen date.
  const birthday = dateOf('2012-06-16');
  // The answer is a React element here and not a string, so its type is compared.
  expect(getDobErrors(birthday, formatMessage, 'CH')).toMatchObject({ type: AgeLimitMessage });
  settings.brand = 'zmr';
  expect(getDobErrors(birthday, formatMessage, 'CA')).toMatchObject({ type: AgeLimitMessage });
  // Brand and region must both match before the plain message replaces the rules.
  expect(getDobErrors(birthday, formatMessage, 'CH')).toBe(messages.invalidDateOfBirthProvided);
  // The fallback is for the type alone, as the result may be null. Here it is an element, which
  // toErrorTexts swaps for the general text while the string passes through.
  const errors = { dob: getDobErrors(birthday, formatMessage, 'CA') ?? '', name: 'No name.' };
  expect(toErrorTexts(errors, formatMessage)).toEqual({
    dob: messages.invalidDateOfBirthProvided,
    name: 'No name.',
  });
});

it('names the missing parts of a date', () => {
  expect(getDobErrors({ ...noDate, month: '4' }, formatMessage, 'CA')).toBe(
    'Your date of birth is incomplete: year and day are missing',
  );
  // No date at all counts as nothing entered, not as three missing parts.
  expect(getDobErrors(undefined, formatMessage, 'CA')).toBeNull();
});

it('joins words and finds the fields that a region requires', () => {
  const join = (list: string[], joinType: JoinType) => formatListOfWords({ formatMessage, list, joinType });
  expect(join(['tea'], JoinType.CONJUCTION)).toBe('tea');
  expect(join(['tea', 'milk', 'ice'], JoinType.CONJUCTION)).toBe('tea, milk and ice');
  expect(join(['tea', 'milk'], JoinType.DISJUNCTION)).toBe('tea or milk');

  // The spread makes a copy, so the shared config still requires no zipcode.
  const config = { ...validationConfig, zipcode: { required: { locales: ['CA'] as const } } };
  expect((['CA', 'US'] as const).map((region) => isFieldRequired(region, config, 'zipcode'))).toEqual([
    true,
    false,
  ]);
});
