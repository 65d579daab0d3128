import { DEFAULT_RELOAD_AMOUNT } from '@/payments/model/reload';

const STEP = 500;

/** The cents to put on the KelmCard so that it can pay. A card in use gets at least the guest's usual amount. */
export function calculateReloadAmount({
  totalCents,
  currentPrepaidBalance,
  defaultReloadAmt,
}: {
  totalCents: number;
  currentPrepaidBalance: number;
  defaultReloadAmt?: number | null;
}) {
  const shortfall = totalCents - currentPrepaidBalance;
  if (shortfall <= 0) return 0;
  const usual = defaultReloadAmt ?? DEFAULT_RELOAD_AMOUNT;
  return currentPrepaidBalance > 0 && shortfall <= usual ? usual : Math.ceil(shortfall / STEP) * STEP;
}
