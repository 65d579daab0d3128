/*
 * Pins down the rules for typed amounts: which keys are accepted, how the result is drawn in each
 * language, and which amounts can be sent.
 */
import { formatAmountInput, isSendableAmount, missingDigits, pressKey } from './typedAmount';

test.each([
  ['00', '0'],
  ['05', '05'],
  ['0.', '.'],
  ['05.', '5.'],
  ['12..', '12.'],
  ['12,,', '12,'],
  ['12.501', '12.50'],
  ['12.501-7', '12.57'],
  ['30001', '3000'],
  ['3000.1', '3000.'],
  ['3000,5', '3000,'],
  ['-', ''],
])('the keys %s give "%s"', (keys, amount) => {
  // Starts empty and applies one key at a time: in "12.501-7" the 1 is refused, the "-" removes
  // the 0, and the 7 makes 12.57.
  expect([...keys].reduce(pressKey, '')).toBe(amount);
});

test.each([
  ['', 'en', '(0)'],
  ['12.', 'en', '12.(00)'],
  ['1234.56', 'en', '1,234.56()'],
  ['1234,5', 'fr', '1 234,5(0)'],
])('"%s" is shown in %s as %s', (amount, language, shown) => {
  expect(`${formatAmountInput(amount, language)}(${missingDigits(amount)})`).toBe(shown);
});

test('from a cent to 3000 dollars can be sent', () => {
  const amounts = ['', '.', '0', '.00', '.01', '12,5', '3000', '3000.01'];
  expect(amounts.filter(isSendableAmount)).toEqual(['.01', '12,5', '3000']);
});
