/*
 * Turns the credit account into display texts and a share for the usage bar, so that the overview
 * and the details show the same figures. While the accounts load, placeholder data stands in.
 */
import { clamp } from '@/core/utils/general';
import { useSkeleton } from '@/vq-design-system/src';
import { useAccounts, useCreditAccount } from '../../accounts/accountSelectors';
import { getLanguage } from '../../copy/copy';
import { formatBalance, formatPercent, monetaryValueFromNumber } from '../../format/money';
import { creditAccountStubOpen, dummyBalance } from '../model/placeholders';

/** The open credit account's figures as texts, with the skeleton in which to draw them. */
export function useCreditFigures() {
  const account = useCreditAccount();
  const { isLoading } = useAccounts();
  const { data, SkeletonArea, connector } = useSkeleton({
    realData: account,
    placeHolderData: creditAccountStubOpen,
    // Loading is judged by the accounts query, not by whether an account was found.
    isLoadingPredicate: () => isLoading,
  });
  const language = getLanguage();
  const available = data?.balances.available ?? dummyBalance;
  // A missing limit becomes 0, and usedShare then skips the division. With a limit of 50000 cents
  // and 12500 available it is 1 - 0.25 = 0.75; a negative available amount would exceed 1 and is
  // clamped to 1.
  const limitCents = data?.creditLimitCents ?? 0;

  return {
    SkeletonArea,
    connector,
    owing: formatBalance(data?.balances.owing ?? dummyBalance, language),
    available: formatBalance(available, language),
    limit: formatBalance(monetaryValueFromNumber(limitCents), language),
    /** From 0 to 1. */
    usedShare: limitCents > 0 ? clamp(1 - available.valueCents / limitCents, 0, 1) : 0,
    purchaseRate: formatPercent(data?.annualInterestRate ?? 0, language),
    cashAdvanceRate: formatPercent(data?.annualCashAdvanceInterestRate ?? 0, language),
  };
}
