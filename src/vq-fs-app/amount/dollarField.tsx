import { readTypedDollars } from '@/core/money/typedDollars';
import { getLanguage, Language } from '../copy/copy';
import { decimalSeparator } from '../format/money';
import { DollarSign } from './DollarSign';

/** The props that put a text field's dollar sign where the guest's language has it. */
export const dollarSignSide = () =>
  getLanguage() === Language.Fr
    ? ({ rightElement: <DollarSign />, textAlign: 'right' } as const)
    : { leftElement: <DollarSign /> };

/** Props for a field that shows an amount in the guest's language. `dollars` always has a decimal point. */
export function dollarField(dollars: string) {
  const separator = decimalSeparator[getLanguage()];
  return { value: dollars.replace('.', separator), placeholder: `0${separator}00`, ...dollarSignSide() };
}

/** Turns the field's text back into an amount with a decimal point. */
export const readDollarField = (text: string) => readTypedDollars(text, decimalSeparator[getLanguage()]);
