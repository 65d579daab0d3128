import type { MaskEntry, TidyMask } from './mask';

const DIGIT = /\d/;
const PLACES: MaskEntry[] = [DIGIT, DIGIT, '/', DIGIT, DIGIT];

/** A card's last month as "MM/YY". Guests also write the ninth month as 9, and phones fill in the whole year. */
export const expiryMask: TidyMask = {
  // Digits of the month that were deleted to be typed anew leave the year where it is.
  entries: (text) => (/^\d?\/\d/.test(text) ? PLACES.slice(2 - text.indexOf('/')) : PLACES),
  tidy: (text) =>
    text
      .trimStart()
      .replace(/^([2-9]|1(?=\D))/, '0$1')
      .replace(/^(\d\d\D*)20(?=\d)/, '$1'),
  unfinished: /^\d\/\d\d?$/,
};
