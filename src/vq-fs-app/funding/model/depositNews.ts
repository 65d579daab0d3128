/*
 * Puts together the message after a deposit: the amount, then the expected day if there is one,
 * then the note that a repeated payment counts once.
 */
import type { DepositOutcome } from '../../api/table/banking/funding';
import { getCopy, getLanguage, interpolate } from '../../copy/copy';
import { formatDate } from '../../format/dates';

export interface MadeDeposit extends DepositOutcome {
  /** True if this deposit has replaced an equal one whose outcome was unknown. */
  wasRepeat: boolean;
}

/**
 * Any status other than 'succeeded' is told as money on its way.
 */
export function depositNews({ status, expectedAt, wasRepeat }: MadeDeposit, amount: string) {
  const { added, onItsWay, expected, countedOnce } = getCopy().addFunds;
  return [
    interpolate(status === 'succeeded' ? added : onItsWay, { amount }),
    ...(expectedAt ? [interpolate(expected, { day: formatDate(expectedAt, getLanguage()) })] : []),
    ...(wasRepeat ? [countedOnce] : []),
  ].join(' ');
}
