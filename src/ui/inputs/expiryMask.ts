import type { MaskEntry, TidyMask } from './mask';

const DIGIT = /\d/;
const YEAR: MaskEntry[] = ['/', DIGIT, DIGIT];

/** A card's last month as "MM/YY". Guests also write the ninth month as 9, and phones fill in the whole year. */
export const expiryMask: TidyMask = {
  // The month may have been deleted to be typed anew.
  entries: (text) => (/^\/\d/.test(text) ? YEAR : [DIGIT, DIGIT, ...YEAR]),
  tidy: (text, isLeft) =>
    text
      .trimStart()
      .replace(isLeft ? /^[1-9](?!\d)/ : /^([2-9]|1(?=\D))/, '0$&')
      .replace(/^(\d\d\D*)20(?=\d)/, '$1'),
  unfinished: /^\d\/\d\d?$/,
};
