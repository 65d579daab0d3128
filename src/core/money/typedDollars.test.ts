/*
 * Checks what a money field keeps of a text, first where either decimal mark gives the same
 * result, then where the mark decides.
 */
import { readTypedDollars } from './typedDollars';

describe.each(['.', ','])('where “%s” is the decimal mark', (decimalMark) => {
  test.each([
    ['12,5', '12.5'],
    ['12.50', '12.50'],
    ['12,', '12.'],
    ['1,234.56', '1234.56'],
    ['1.234,56', '1234.56'],
    ['1 234,56', '1234.56'],
    ['$1,234,567.8', '1234567.8'],
    ['12,50\u00a0$', '12.50'],
    ['12.3.4', '12.34'],
    ['.5', '.5'],
    ['1e3', '1'],
    ['-5', ''],
    ['abc', ''],
  ])('“%s” is “%s”', (typed, dollars) => {
    expect(readTypedDollars(typed, decimalMark)).toBe(dollars);
  });
});

// Three digits after a lone mark are thousands, unless the mark is the language's own: then the
// third is a surplus decimal.
test.each([
  ['1,234', '.', '1234'],
  ['1,234', ',', '1.23'],
  ['1.234', '.', '1.23'],
  ['1.234', ',', '1234'],
])('“%s” with “%s” as the decimal mark is “%s”', (typed, decimalMark, dollars) => {
  expect(readTypedDollars(typed, decimalMark)).toBe(dollars);
});
