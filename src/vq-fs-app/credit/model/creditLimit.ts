import { clamp } from '@/core/utils/general';
import { getCopy } from '../../copy/copy';

/** Both in dollars. */
export const LIMIT_STEP = 50;
export const HIGHEST_LIMIT = 10_000;

/** What is wrong with a limit in whole dollars; the empty text when nothing is. */
export function validateInput(amount?: number, currentLimit?: number) {
  const { multipleOf50, moreThan10k, lowerThanCurrentLimit } = getCopy().CreditLimitFunding.errorMessages;
  if (amount === undefined) return '';
  if (amount === 0) return multipleOf50;
  if (amount > HIGHEST_LIMIT) return moreThan10k;
  if (amount % LIMIT_STEP !== 0) return multipleOf50;
  if (currentLimit && amount < currentLimit) return lowerThanCurrentLimit;
  return '';
}

/** The next allowed limit above or below an amount, which may be one that was typed and isn't allowed. */
export function stepLimit(amount: number, direction: 1 | -1, lowest: number) {
  const steps = amount / LIMIT_STEP;
  const next = (direction > 0 ? Math.floor(steps) + 1 : Math.ceil(steps) - 1) * LIMIT_STEP;
  return clamp(next, lowest, HIGHEST_LIMIT);
}
