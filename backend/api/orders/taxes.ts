/** What the province or state and the town take together, in per cent. */
const RATES: Record<string, number> = { ON: 13, QC: 14.975, NY: 8.75, MI: 6, OH: 8 };

export const taxOn = (cents: number, stateProvince: string): number =>
  Math.round((cents * (RATES[stateProvince] ?? 0)) / 100);
