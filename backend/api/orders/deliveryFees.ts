/*
 * Works out the fees of a delivery from the price tier that the subtotal falls in. Amounts are in
 * cents, and the discount is reported beside the total, not taken off it.
 */
import type { TieredDeliveryFees } from '../../../src/core/flags/flagValues.ts';
import { sum } from '../../world/numbers.ts';

export interface DeliveryFees {
  feeCents: number;
  feeDiscountCents: number;
  baseDeliveryFeeCents: number;
  deliverySurchargeFeeCents: number;
  geographicalFeeCents: number;
  serviceFeeCents: number;
  smallCartFeeCents: number;
}

/** The tier with the highest threshold that the subtotal reaches. */
function findTier(tiers: TieredDeliveryFees, subTotalCents: number) {
  // Object keys are strings, so they become numbers before comparing. With tiers at 0, 1500 and
  // 3000, a subtotal of 2000 picks 1500. Below the lowest tier there is none, and the tier's fees
  // count as 0.
  const threshold = Object.keys(tiers)
    .map(Number)
    .filter((limit) => limit <= subTotalCents)
    .sort((a, b) => b - a)[0];
  return threshold === undefined ? undefined : tiers[threshold]?.app;
}

/** `feeCents` is everything together, before the discount. */
export function deliveryFeesFor(
  subTotalCents: number,
  tiers: TieredDeliveryFees,
  { surchargeCents = 0 }: { surchargeCents?: number } = {},
): DeliveryFees {
  const tier = findTier(tiers, subTotalCents);
  // Everything in this object is summed into feeCents, so only fees belong in it. The service fee
  // is rounded to whole cents: 10 percent of 1999 gives 200.
  const parts = {
    baseDeliveryFeeCents: tier?.fee ?? 0,
    deliverySurchargeFeeCents: surchargeCents,
    geographicalFeeCents: 0,
    serviceFeeCents: Math.round((subTotalCents * (tier?.serviceFeePercent ?? 0)) / 100),
    smallCartFeeCents: tier?.smallCartFee ?? 0,
  };
  const feeCents = sum(Object.values(parts));
  // The cap keeps fees less discount from going below zero: a discount of 500 on fees of 399
  // counts as 399.
  return { ...parts, feeCents, feeDiscountCents: Math.min(tier?.discount ?? 0, feeCents) };
}
