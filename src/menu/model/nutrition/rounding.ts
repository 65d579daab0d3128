/**
 * Rounds numbers by rules that arrive as data, and rounds or formats numbers to one decimal. The
 * rules pick a rounder by its name; the value is scaled up by the decimal places, rounded to a
 * whole number and scaled back.
 */
export const RoundingType = { STANDARD: 'standard', CEILING: 'ceiling', FLOOR: 'floor' } as const;

export interface RoundingRules {
  enabled?: boolean | null;
  roundingType?: string | null;
  decimalPlaces?: number | null;
}

/**
 * `toFixed` throws a RangeError above 100 digits.
 */
const MOST_DECIMALS = 100;
const RELIABLE_DIGITS = 15;

// 1.1 * 100 is 110.00000000000001, which `Math.ceil` would turn into 111.
const withoutNoise = (scaled: number) => Number(scaled.toPrecision(RELIABLE_DIGITS));

const ROUNDERS: Partial<Record<string, (scaled: number) => number>> = {
  [RoundingType.STANDARD]: Math.round,
  [RoundingType.CEILING]: (scaled) => Math.ceil(withoutNoise(scaled)),
  [RoundingType.FLOOR]: (scaled) => Math.floor(withoutNoise(scaled)),
};

/** Returns the value unchanged if the rules are off or incomplete. */
export function applyRounding({ value, roundingRules }: { value: number; roundingRules: RoundingRules }) {
  const { enabled, roundingType, decimalPlaces } = roundingRules;
  const round = ROUNDERS[roundingType ?? ''];
  if (!enabled || !round || typeof decimalPlaces !== 'number') return value;
  // Written as a negation so that NaN also leaves the value as it is.
  if (!(decimalPlaces >= 0 && decimalPlaces <= MOST_DECIMALS)) return value;
  // Scaling back can bring noise in again, which `toFixed` cuts off. With CEILING and 2 places,
  // 1.234 becomes about 123.4, then 124, then 1.24.
  return Number((round(value * 10 ** decimalPlaces) * 10 ** -decimalPlaces).toFixed(decimalPlaces));
}

export const roundToOneDecimalIfNecessary = (value: number) => Math.round((value + Number.EPSILON) * 10) / 10;

/**
 * Zero, null, undefined and NaN give '0'.
 */
export const roundToOneDecimalIfNecessaryLocale = (value: number | null | undefined, locale = 'en-US') =>
  value ? value.toLocaleString(locale, { maximumFractionDigits: 1 }) : '0';
