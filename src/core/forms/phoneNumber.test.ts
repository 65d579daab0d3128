/*
 * Runs the phone number helpers with the real parser, which they load on first use; hence nearly
 * every test is asynchronous. Only the logger is replaced, because the parser's wrappers log each
 * failure before they pass it on or give undefined.
 */
import { defaultLogger } from '../logging/defaultLogger';
import { getPhoneNumberErrorMessage, isPhoneNumberValid, sanitizePhoneNumber } from './phoneNumber';
import { format, parsePhoneNumberFromString } from './phoneNumberParser';

// Forgets the calls of earlier tests, on which the exact count of logged errors further down
// depends.
beforeEach(() => {
  jest.spyOn(defaultLogger, 'error').mockReset();
});

// "416 555" can be parsed but isn't valid, so it bears no error. Undefined makes `trim` throw
// something other than a `ParseError`, which becomes "UNKNOWN". The simple check takes 15 digits
// but not 16 or 4, and it tests the text untrimmed, so a leading space fails.
test.each([
  [{ phoneNumber: '(416) 555-0134', country: 'CA' as const }, { valid: true }],
  [{ phoneNumber: '416 555', country: 'CA' as const }, { valid: false }],
  [{ phoneNumber: '   ' }, { valid: false, error: 'EMPTY' }],
  [{ phoneNumber: '4' }, { valid: false, error: 'TOO_SHORT' }],
  [{ phoneNumber: '416555013441655501344165550134' }, { valid: false, error: 'TOO_LONG' }],
  [{ phoneNumber: 'call me' }, { valid: false, error: 'NOT_A_NUMBER' }],
  [{ phoneNumber: undefined as unknown as string }, { valid: false, error: 'UNKNOWN' }],
  [{ phoneNumber: '+123456789012345', simpleValidation: true }, { valid: true }],
  [{ phoneNumber: '1234567890123456', simpleValidation: true }, { valid: false }],
  [{ phoneNumber: ' 12345', simpleValidation: true }, { valid: false }],
  [{ phoneNumber: '1234', simpleValidation: true }, { valid: false }],
])('the check of %j', async (question, result) => {
  expect(await isPhoneNumberValid(question)).toEqual(result);
});

// The last text can't be parsed, so the fallback keeps digits and pluses, "+12+3", and then drops
// each plus that isn't first: "+123".
test.each([
  ['', 'CAN', ''],
  ['416 555 0134', 'CAN', '+14165550134'],
  ['044 668 18 00', 'CHE', '+41446681800'],
  ['+41 44 668 18 00', undefined, '+41446681800'],
  ['+(1) 2+3 x', 'USA', '+123'],
])('%j of %s is stored as %j', async (text, country, stored) => {
  expect(await sanitizePhoneNumber(text, country)).toBe(stored);
});

test('an unknown failure of the parser asks the guest to look again', () => {
  const lookUp = jest.fn();
  getPhoneNumberErrorMessage('NOT_A_NUMBER', lookUp);
  expect(lookUp).toHaveBeenCalledWith({ id: 'notValidPhoneNumberError' });
});

test('what is no number has no other form, and that is logged', async () => {
  expect(await format('+14165550134', 'NATIONAL')).toBe('(416) 555-0134');
  expect(await format('none', 'NATIONAL')).toBeUndefined();
  // The first call succeeds, so the single entry comes from "none". `format` uses the inner
  // `parse`; going through `parsePhoneNumber` would log the same failure twice.
  expect(defaultLogger.error).toHaveBeenCalledTimes(1);
});

test('a number with its calling code needs no country', async () => {
  expect(await parsePhoneNumberFromString('+1 416 555 0123')).toMatchObject({ country: 'CA' });
});
