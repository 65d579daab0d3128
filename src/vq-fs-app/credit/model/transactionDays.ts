import { format } from '@/core/time/dateTexts';
import type { CreditTransaction } from '../../api/table/banking/creditTransactions';

export interface DayGroup {
  /** Local midnight of the day. */
  title: string;
  data: CreditTransaction[];
}

export const sortNewestFirst = (transactions: readonly CreditTransaction[]) =>
  [...transactions].sort(
    (a, b) => Number(a.authorizedAt < b.authorizedAt) - Number(a.authorizedAt > b.authorizedAt),
  );

/** Reuses the copy made for a transaction, so that its row isn't redrawn when more transactions load. */
const datedCopies = new WeakMap<CreditTransaction, CreditTransaction>();

/** By the calendar day on the guest's own device, in the order given. */
export function groupByDay(transactions: readonly CreditTransaction[]): DayGroup[] {
  const days = new Map<string, DayGroup>();
  for (const transaction of transactions) {
    const title = `${format(new Date(transaction.authorizedAt), 'yyyy-MM-dd')}T00:00:00`;
    const known = datedCopies.get(transaction);
    const copy = known?.authorizedAt === title ? known : { ...transaction, authorizedAt: title };
    datedCopies.set(transaction, copy);
    const day = days.get(title) ?? { title, data: [] };
    day.data.push(copy);
    days.set(title, day);
  }
  return [...days.values()];
}
