import { BALANCE_LIMIT, DEFAULT_RELOAD_AMOUNT } from '@/payments/model/reload';

const STEP = 500;

/** The KelmCard can't pay for such an order, however much is put on it. */
export const exceedsKelmCard = (totalCents: number, currentPrepaidBalance: number) =>
  totalCents > Math.max(BALANCE_LIMIT, currentPrepaidBalance);

/**
 * The cents to put on the KelmCard so that it can pay: none if it can't hold enough. A card in use gets at least the
 * guest's usual amount, where that fits on it.
 */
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
  if (shortfall <= 0 || exceedsKelmCard(totalCents, currentPrepaidBalance)) return 0;
  const usual = defaultReloadAmt ?? DEFAULT_RELOAD_AMOUNT;
  const wanted = currentPrepaidBalance > 0 && shortfall <= usual ? usual : Math.ceil(shortfall / STEP) * STEP;
  return Math.min(wanted, BALANCE_LIMIT - currentPrepaidBalance);
}
