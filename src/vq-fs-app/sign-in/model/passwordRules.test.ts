/*
 * Tests the password rules one by one and together, and the cleaning of typed text.
 */
import { checkPassword, cleanPassword, PasswordCheckStatus, regexAll } from './passwordRules';

it.each([
  ['abcdefg1', []],
  ['ABCDEFG&', []],
  ['abcdefgh', ['isNumberSymbolCharStatus']],
  ['abcdefg?', ['isNumberSymbolCharStatus']],
  ['12345678', ['isUpperLowerCharStatus']],
  ['éèàçéèà1', ['isUpperLowerCharStatus']],
  ['abcde1!', ['is8CharStatus']],
  ['ab1\ncdefghijk', ['is8CharStatus']],
])('finds what %j misses', (password, missed) => {
  const checks = Object.entries(checkPassword(password, PasswordCheckStatus.ERROR));
  expect(checks.filter(([, status]) => status === PasswordCheckStatus.ERROR).map(([rule]) => rule)).toEqual(
    missed,
  );
  // Holds the combined pattern to the same verdict as the three single rules.
  expect(regexAll.test(password)).toBe(missed.length === 0);
});

it('drops blanks before it cuts a password to length', () => {
  expect(cleanPassword(' ab cd ')).toBe('abcd');
  // Cut first, these 600 characters would leave 128 letters instead of 255.
  expect(cleanPassword('a '.repeat(300))).toBe('a'.repeat(255));
});
