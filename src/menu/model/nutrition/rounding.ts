export const RoundingType = { STANDARD: 'standard', CEILING: 'ceiling', FLOOR: 'floor' } as const;

export interface RoundingRules {
  enabled?: boolean | null;
  roundingType?: string | null;
  decimalPlaces?: number | null;
}

const MOST_DECIMALS = 100;
const RELIABLE_DIGITS = 15;

// 1.1 times 100 is a hair above 110, which would round up to 111.
const withoutNoise = (scaled: number) => Number(scaled.toPrecision(RELIABLE_DIGITS));

const ROUNDERS: Partial<Record<string, (scaled: number) => number>> = {
  [RoundingType.STANDARD]: Math.round,
  [RoundingType.CEILING]: (scaled) => Math.ceil(withoutNoise(scaled)),
  [RoundingType.FLOOR]: (scaled) => Math.floor(withoutNoise(scaled)),
};

/** Rules that are off or incomplete leave the value as it is. */
export function applyRounding({ value, roundingRules }: { value: number; roundingRules: RoundingRules }) {
  const { enabled, roundingType, decimalPlaces } = roundingRules;
  const round = ROUNDERS[roundingType ?? ''];
  if (!enabled || !round || typeof decimalPlaces !== 'number') return value;
  if (!(decimalPlaces >= 0 && decimalPlaces <= MOST_DECIMALS)) return value;
  return Number((round(value * 10 ** decimalPlaces) * 10 ** -decimalPlaces).toFixed(decimalPlaces));
}

export const roundToOneDecimalIfNecessary = (value: number) => Math.round((value + Number.EPSILON) * 10) / 10;

export const roundToOneDecimalIfNecessaryLocale = (value: number | null | undefined, locale = 'en-US') =>
  value ? value.toLocaleString(locale, { maximumFractionDigits: 1 }) : '0';
