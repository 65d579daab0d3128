interface FeeTier {
  discount?: number;
  fee?: number;
  serviceFeePercent?: number;
  smallCartFee?: number;
}

/** By the subtotal in cents from which a tier holds, then by platform. */
export type FeeTiers = Record<string, Partial<Record<string, FeeTier>> | null | undefined>;

const noTier: { smallCartFeeThreshold: number; tier: FeeTier } = {
  smallCartFeeThreshold: 0,
  tier: { discount: 0, fee: 0, serviceFeePercent: 0, smallCartFee: 0 },
};

/** The tier of a subtotal, and the subtotal from which no small-cart fee is charged. */
export function findFeeTier(table: FeeTiers | null | undefined, platform: string, subTotalCents: number) {
  if (!table) return noTier;
  const thresholds = Object.keys(table)
    .map(Number)
    .filter(Number.isInteger)
    .sort((a, b) => a - b);
  const reached = thresholds.findLast(
    (cents) => cents <= subTotalCents && (table[cents]?.[platform] || table[cents]?.web),
  );
  const tier = table[reached ?? 0]?.[platform];
  if (!tier) return noTier;
  const firstWithoutFee = thresholds.find((cents) => cents > 0 && !table[cents]?.[platform]?.smallCartFee);
  return { smallCartFeeThreshold: firstWithoutFee ?? 0, tier };
}
