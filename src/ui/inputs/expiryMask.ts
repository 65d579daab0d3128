import type { Mask } from './mask';

/** A card's last month as "MM/YY". Guests also write the ninth month as 9, and phones fill in the whole year. */
export const expiryMask: Mask = {
  entries: [/\d/, /\d/, '/', /\d/, /\d/],
  tidy: (text) =>
    text
      .trimStart()
      .replace(/^([2-9]|1(?=\D))/, '0$1')
      .replace(/^(\d\d\D*)20(?=\d)/, '$1'),
};
