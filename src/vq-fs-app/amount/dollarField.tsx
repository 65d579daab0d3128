import { getLanguage, Language } from '../copy/copy';
import { decimalSeparator, validCurrencyWhileTyping } from '../format/money';
import { DollarSign } from './DollarSign';

/** The props that put a text field's dollar sign where the guest's language has it. */
export const dollarSignSide = () =>
  getLanguage() === Language.Fr
    ? ({ rightElement: <DollarSign />, textAlign: 'right' } as const)
    : { leftElement: <DollarSign /> };

/** The props of a text field for dollars that are kept with a point. */
export function dollarField(dollars: string) {
  const separator = decimalSeparator[getLanguage()];
  return { value: dollars.replace('.', separator), placeholder: `0${separator}00`, ...dollarSignSide() };
}

/** What such a field's text comes to, with a point. */
export function readDollarField(text: string) {
  if (getLanguage() === Language.Fr) return validCurrencyWhileTyping(text, Language.Fr).replace(',', '.');
  // Some keypads have a comma for the point. Before three digits it groups thousands.
  return validCurrencyWhileTyping(text.replace(/,(?=\d{0,2}$)/, '.'));
}
