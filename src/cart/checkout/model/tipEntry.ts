import { TipAmounts } from '../../model/tips';

/** The dollars of a tip as typed, with a point or a comma; nothing when it is no amount that can be given. */
export function parseTip(text: string): number | undefined {
  const amount = text.trim().replace(',', '.');
  if (!/^\d*(\.\d{0,2})?$/.test(amount)) return undefined;
  const dollars = Number(`0${amount}`);
  return dollars * 100 <= TipAmounts.MAX_AMOUNT ? dollars : undefined;
}
