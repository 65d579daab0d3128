import type { DepositOutcome } from '../../api/table/banking/funding';
import { getCopy, interpolate } from '../../copy/copy';

export interface MadeDeposit extends DepositOutcome {
  /** True if this deposit has replaced an equal one whose outcome was unknown. */
  wasRepeat: boolean;
}

export function depositNews({ status, wasRepeat }: MadeDeposit, amount: string) {
  const { added, onItsWay, countedOnce } = getCopy().addFunds;
  const news = interpolate(status === 'succeeded' ? added : onItsWay, { amount });
  return wasRepeat ? `${news} ${countedOnce}` : news;
}
