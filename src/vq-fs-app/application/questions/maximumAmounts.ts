/*
 * Sets the highest amounts that the financial questions accept.
 */
import { convertDollarsToCents } from '../../format/money';

/** In dollars. */
export const MAXIMUM_AMOUNTS = {
  MONTHLY_EXPENSES: 10_000,
  YEARLY_INCOME: 99_999_999,
  MONTHLY_LOAN_PAYMENTS: 10_000,
};

/**
 * Derived from the dollars, so 10_000 becomes 1_000_000.
 */
export const MAXIMUM_AMOUNTS_CENTS = {
  MONTHLY_EXPENSES: convertDollarsToCents(MAXIMUM_AMOUNTS.MONTHLY_EXPENSES),
  YEARLY_INCOME: convertDollarsToCents(MAXIMUM_AMOUNTS.YEARLY_INCOME),
};
