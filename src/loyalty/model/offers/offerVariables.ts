/*
 * Converts an offer's variables, which arrive as texts with a type, into typed values, and those
 * into the texts that fill its content. The end date is also read on its own, for the offer's
 * expiry.
 */
import type { OfferVariable } from './evaluatedOffer';
import { parseEnd } from './offerDates';

export type CurrencyFormatter = (cents: number) => string;

interface Variables {
  variables?: readonly OfferVariable[] | null;
  currencyFormatter?: CurrencyFormatter;
}

function toTypedValue({ type, value }: OfferVariable, currencyFormatter?: CurrencyFormatter) {
  const text = value ?? '';
  switch (type) {
    case 'number':
      return Number.parseFloat(text);
    case 'int':
      return Number.parseInt(text, 10);
    case 'datetime':
      return parseEnd(text);
    case 'currency':
      // The whole part decides: "0.5" gives the empty text, like "0" or text that isn't a number.
      // "250" reaches the formatter as 250 cents, and without a formatter the result is empty too.
      return Number.parseInt(text, 10) ? (currencyFormatter?.(Number.parseFloat(text)) ?? '') : '';
    default:
      return text;
  }
}

export const templateKeyValuePairToObject = ({ variables, currencyFormatter }: Variables) =>
  Object.fromEntries(
    (variables ?? []).map((variable) => [variable.key, toTypedValue(variable, currencyFormatter)]),
  );

/** As they are written into an offer's texts. Zero gives the empty text. */
export const variablesAsTexts = (input: Variables): Record<string, string> =>
  Object.fromEntries(
    Object.entries(templateKeyValuePairToObject(input)).map(([key, value]) => [
      key,
      value ? String(value) : '',
    ]),
  );

/** The offer's own end, where its variables name one. */
export function getEndDateVariable(variables: Variables['variables']) {
  // The last entry wins, as it does in templateKeyValuePairToObject when a key occurs twice.
  const text = variables?.findLast(({ key }) => key === 'endDate')?.value;
  return text ? parseEnd(text) : undefined;
}
