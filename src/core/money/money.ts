// Amounts are whole cents.

export interface CurrencyFormat {
  language: string;
  currency: string;
  currencyDisplay: 'symbol' | 'narrowSymbol' | 'code' | 'name';
  amount: number;
}

const defaultFormat: CurrencyFormat = {
  language: 'en-CA',
  currency: 'CAD',
  currencyDisplay: 'symbol',
  amount: 0,
};

const formatters = new Map<string, Intl.NumberFormat>();

/** Building a formatter is slow on phones, and a list of prices needs the same one in every row. */
function getFormatter({ language, currency, currencyDisplay }: CurrencyFormat) {
  const key = `${language} ${currency} ${currencyDisplay}`;
  const known = formatters.get(key);
  if (known) return known;
  const made = new Intl.NumberFormat(language, { style: 'currency', currency, currencyDisplay });
  formatters.set(key, made);
  return made;
}

export const centsToDollars = (cents: number) => cents / 100;

export const centsToDollarString = (cents: number, decimalPlaces = 2) =>
  centsToDollars(cents).toFixed(decimalPlaces);

/** Rounds away what binary fractions add: 19.99 is 1999 cents. */
export const dollarsToCents = (dollars: number) => Math.round(Number((dollars * 100).toPrecision(15)));

export const centsToDollarsAndCentsArray = (cents: number) => centsToDollarString(cents).split('.');

export function formatCurrency(format: number | Partial<CurrencyFormat>) {
  const complete = { ...defaultFormat, ...(typeof format === 'number' ? { amount: format } : format) };
  return getFormatter(complete).format(centsToDollars(complete.amount));
}
