/** More dollars than this would no longer be exact as cents. */
const MOST_DIGITS = 12;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * What a field for money keeps of a typed or pasted text: digits, a point and at most two decimals. `decimalMark` is the
 * language's own, but many keypads and other apps have the other one. So any mark begins the cents, unless more than two
 * digits follow as after thousands. The language's own still does if it is the last: the guest has typed a third decimal.
 */
export function readTypedDollars(typed: string, decimalMark: string) {
  const amount = typed.replace(/[\s$]/g, '').replace(/[^\d.,].*/, '');
  const marks = [...amount.matchAll(/[.,](\d*)/g)];
  const beginsCents = ([part, digits]: RegExpExecArray, index: number) =>
    digits.length <= 2 || (part.startsWith(decimalMark) && index === marks.length - 1);
  const centsAt = marks.find(beginsCents)?.index;
  const dollars = digitsOf(amount.slice(0, centsAt)).slice(0, MOST_DIGITS);
  return centsAt === undefined ? dollars : `${dollars}.${digitsOf(amount.slice(centsAt)).slice(0, 2)}`;
}
